/*
 * Fetches one logged fight by battle group and log id; the nested detail supplies the result and
 * resource that the response exposes through IBattleResult.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteHistoryDetailRequest
    : ApiRequest<MultiPvpSiteHistoryDetailRequest, MultiPvpSiteHistoryDetailResponse>
{
    public long multi_pvp_battle_group_id;
    public long multi_pvp_battle_log_id;

    public override string GetPath => "/api/multi_pvp/site_history/detail";
}

public sealed partial class MultiPvpSiteHistoryDetailResponse
    : ApiResponse<MultiPvpSiteHistoryDetailRequest, MultiPvpSiteHistoryDetailResponse>
{
    public MultiPvpSiteHistoryDetail site_history_detail = new();
}
