/*
 * Fetches received gifts starting from an offset. The count comes separately from the array, so
 * don't take one for the other.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildGiftReceiveListRequest : ApiRequest<GuildGiftReceiveListRequest, GuildGiftReceiveListResponse>
{
    public int offset;

    public override string GetPath => "/api/guild/gift/receive/list";
}

public sealed partial class GuildGiftReceiveListResponse : ApiResponse<GuildGiftReceiveListRequest, GuildGiftReceiveListResponse>
{
    public GuildGuildGift[] receive_gifts = [];
    public int receive_gifts_count;
}
