/*
 * Lifts the block on a player named by id and world. The response repeats both for the player
 * entity and adds the friend record.
 */
namespace Korvane.Network.Apis;

public sealed partial class FriendUnblockRequest : ApiRequest<FriendUnblockRequest, FriendUnblockResponse>
{
    public string target_player_id = "";
    public int target_player_world_id;

    public override string GetPath => "/api/friend/unblock";
}

public sealed partial class FriendUnblockResponse : ApiResponse<FriendUnblockRequest, FriendUnblockResponse>
{
    public FriendFriend friend = new();
    public string target_player_id = "";
    public int target_player_world_id;
}
