/*
 * Asks for map changes relative to the log given by last_log_id and last_log_display_at. The reply
 * carries the changes, logs and a new pair of the same markers, all of which OnFinishResponse
 * hands to MultiPvpEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifferenceRequest : ApiRequest<MultiPvpMapDifferenceRequest, MultiPvpMapDifferenceResponse>
{
    public string last_log_display_at = "";
    public long last_log_id;
    public long multi_pvp_battle_group_id;

    public override string GetPath => "/api/multi_pvp/map_difference";
}

public sealed partial class MultiPvpMapDifferenceResponse : ApiResponse<MultiPvpMapDifferenceRequest, MultiPvpMapDifferenceResponse>
{
    public MultiPvpMapDifference difference_map_info = new();
    public string last_log_display_at = "";
    public long last_log_id;
    public MultiPvpMultiPvpTopLog[] multi_pvp_logs = [];
}
