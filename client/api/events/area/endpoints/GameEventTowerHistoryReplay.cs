/*
 * Fetches the replay of one past tower battle by history_id, using the shared replay answer
 * without additions.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventTowerHistoryReplayRequest
    : ApiRequest<GameEventTowerHistoryReplayRequest, GameEventTowerHistoryReplayResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/tower/history/replay";
}

public sealed partial class GameEventTowerHistoryReplayResponse
    : GameEventReplayResponse<GameEventTowerHistoryReplayRequest, GameEventTowerHistoryReplayResponse>;
