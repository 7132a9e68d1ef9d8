/*
 * Blocks a player, named by id and world together. The response repeats both, and the player
 * entity is updated from that copy.
 */
namespace Korvane.Network.Apis;

public sealed partial class FriendBlockRequest : ApiRequest<FriendBlockRequest, FriendBlockResponse>
{
    public string target_player_id = "";
    public int target_player_world_id;

    public override string GetPath => "/api/friend/block";
}

public sealed partial class FriendBlockResponse : ApiResponse<FriendBlockRequest, FriendBlockResponse>
{
    public string target_player_id = "";
    public int target_player_world_id;
}
