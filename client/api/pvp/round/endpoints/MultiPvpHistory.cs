/*
 * Requests a battle group's logs, with previous_log_display_at as the time reference;
 * OnFinishResponse passes the reply to MultiPvpEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpHistoryRequest : ApiRequest<MultiPvpHistoryRequest, MultiPvpHistoryResponse>
{
    public long multi_pvp_battle_group_id;
    public string previous_log_display_at = "";

    public override string GetPath => "/api/multi_pvp/history";
}

public sealed partial class MultiPvpHistoryResponse : ApiResponse<MultiPvpHistoryRequest, MultiPvpHistoryResponse>
{
    public MultiPvpMultiPvpTopLog[] multi_pvp_logs = [];
}
