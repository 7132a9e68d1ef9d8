/*
 * Calls /api/stress/friend/get_my_friend_id without fields of its own and receives the friend id
 * as a long, like player_friend_id in DebugPlayerRegisterResponse.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressFriendGetMyFriendIdRequest
    : ApiRequest<StressFriendGetMyFriendIdRequest, StressFriendGetMyFriendIdResponse>
{
    public override string GetPath => "/api/stress/friend/get_my_friend_id";
}

public sealed partial class StressFriendGetMyFriendIdResponse
    : ApiResponse<StressFriendGetMyFriendIdRequest, StressFriendGetMyFriendIdResponse>
{
    public long friend_id;
}
