/*
 * Loads the main state of a battle group, sending the last known log markers; OnFinishResponse
 * passes the reply to MultiPvpEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpTopRequest : ApiRequest<MultiPvpTopRequest, MultiPvpTopResponse>
{
    public string last_log_display_at = "";
    public long last_log_id;
    public long multi_pvp_battle_group_id;

    public override string GetPath => "/api/multi_pvp/top";
}

public sealed partial class MultiPvpTopResponse : ApiResponse<MultiPvpTopRequest, MultiPvpTopResponse>
{
    public MultiPvpTopInfo result = new();
}
