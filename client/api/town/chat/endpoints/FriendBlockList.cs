/*
 * Lists blocked players from an offset, which starts at 0. The request has no page size, so the
 * caller can't choose one.
 */
namespace Korvane.Network.Apis;

public sealed partial class FriendBlockListRequest : ApiRequest<FriendBlockListRequest, FriendBlockListResponse>
{
    public int offset;

    public override string GetPath => "/api/friend/block_list";
}

public sealed partial class FriendBlockListResponse : ApiResponse<FriendBlockListRequest, FriendBlockListResponse>
{
    public int block_count;
    public FriendFriend[] block_list = [];
}
