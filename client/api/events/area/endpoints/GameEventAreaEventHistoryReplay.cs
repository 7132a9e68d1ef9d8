/*
 * Fetches the replay of one past area event battle by history_id; the answer adds nothing to the
 * shared replay answer.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventAreaEventHistoryReplayRequest
    : ApiRequest<GameEventAreaEventHistoryReplayRequest, GameEventAreaEventHistoryReplayResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/area_event/history/replay";
}

public sealed partial class GameEventAreaEventHistoryReplayResponse
    : GameEventReplayResponse<GameEventAreaEventHistoryReplayRequest, GameEventAreaEventHistoryReplayResponse>;
