/*
 * Requests the replay of one duel by the battle_details_id found on its PvpBattleHistory row; the
 * reply holds the battle records.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpHistoryPlaybackRequest : ApiRequest<PvpHistoryPlaybackRequest, PvpHistoryPlaybackResponse>
{
    public int battle_details_id;

    public override string GetPath => "/api/pvp/history/playback";
}

public sealed partial class PvpHistoryPlaybackResponse : ApiResponse<PvpHistoryPlaybackRequest, PvpHistoryPlaybackResponse>
{
    public PvpBattleResult battle_result = new();
}
