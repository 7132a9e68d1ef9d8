namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventHistoryReplayRequest
    : ApiRequest<GameEventEncoreEventHistoryReplayRequest, GameEventEncoreEventHistoryReplayResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/encore_event/history/replay";
}

public sealed partial class GameEventEncoreEventHistoryReplayResponse
    : ApiResponse<GameEventEncoreEventHistoryReplayRequest, GameEventEncoreEventHistoryReplayResponse>
{
    public BattleBattleResult battle_log = new();
    public BattleBattleResource battle_resource = new();
}
