/*
 * Sends the chosen sub units to a site and passes the last known log markers along. The reply
 * therefore has the same shape as a map difference reply, and OnFinishResponse feeds it to
 * MultiPvpEntity in the same way.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteEntryRequest : ApiRequest<MultiPvpSiteEntryRequest, MultiPvpSiteEntryResponse>
{
    public string last_log_display_at = "";
    public long last_log_id;
    public long multi_pvp_battle_group_id;
    public long[] player_sub_unit_ids = [];
    public int site_id;

    public override string GetPath => "/api/multi_pvp/site_entry";
}

public sealed partial class MultiPvpSiteEntryResponse : ApiResponse<MultiPvpSiteEntryRequest, MultiPvpSiteEntryResponse>
{
    public MultiPvpMapDifference difference_map_info = new();
    public string last_log_display_at = "";
    public long last_log_id;
    public MultiPvpMultiPvpTopLog[] multi_pvp_logs = [];
}
