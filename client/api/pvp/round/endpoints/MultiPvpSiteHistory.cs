/*
 * Requests the logs of one site, with previous_log_display_at as the time reference;
 * exists_previous_log tells the caller whether there are earlier logs left to ask for.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteHistoryRequest : ApiRequest<MultiPvpSiteHistoryRequest, MultiPvpSiteHistoryResponse>
{
    public long multi_pvp_battle_group_id;
    public string previous_log_display_at = "";
    public int site_id;

    public override string GetPath => "/api/multi_pvp/site_history";
}

public sealed partial class MultiPvpSiteHistoryResponse : ApiResponse<MultiPvpSiteHistoryRequest, MultiPvpSiteHistoryResponse>
{
    public bool exists_previous_log;
    public MultiPvpSiteHistory[] multi_pvp_logs = [];
}
