/*
 * Receives the gifts whose ids are sent, and answers with the gift list and its count, what was
 * received, and the items and missions that changed as a result.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildGiftReceiveRequest : ApiRequest<GuildGiftReceiveRequest, GuildGiftReceiveResponse>
{
    public int[] target_receive_gift_ids = [];

    public override string GetPath => "/api/guild/gift/receive";
}

public sealed partial class GuildGiftReceiveResponse : ApiResponse<GuildGiftReceiveRequest, GuildGiftReceiveResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GuildGuildGift[] receive_gifts = [];
    public int receive_gifts_count;
    public GuildReceiveGuildGift[] received_guild_gifts = [];
    public ItemUpdatedItem[] updated_items = [];
}
