/*
 * Fetches a past encore event battle for playback by history id. The log and resources come from
 * the replay base, which makes the reply an IBattleResult.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventHistoryReplayRequest
    : ApiRequest<GameEventEncoreEventHistoryReplayRequest, GameEventEncoreEventHistoryReplayResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/encore_event/history/replay";
}

public sealed partial class GameEventEncoreEventHistoryReplayResponse
    : GameEventReplayResponse<GameEventEncoreEventHistoryReplayRequest, GameEventEncoreEventHistoryReplayResponse>;
