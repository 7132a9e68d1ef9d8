/*
 * Fetches one past fight for replay, picked by history_id and pvp_ex_group_id, both of which a
 * PvpExBattleHistory row carries; the reply splits it into log and resource.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExHistoryPlaybackRequest : ApiRequest<PvpExHistoryPlaybackRequest, PvpExHistoryPlaybackResponse>
{
    public int history_id;
    public int pvp_ex_group_id;

    public override string GetPath => "/api/pvp_ex/history/playback";
}

public sealed partial class PvpExHistoryPlaybackResponse : ApiResponse<PvpExHistoryPlaybackRequest, PvpExHistoryPlaybackResponse>
{
    public BattleBattleResult battle_log = new();
    public BattleBattleResource battle_resource = new();
}
