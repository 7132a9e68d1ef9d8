/*
 * Asks by history_id for the replay of one elemental battle; the answer builds on
 * GameEventReplayResponse and is played through IBattleResult.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventHistoryReplayRequest
    : ApiRequest<GameEventElementalEventHistoryReplayRequest, GameEventElementalEventHistoryReplayResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/elemental_event/history/replay";
}

public sealed partial class GameEventElementalEventHistoryReplayResponse
    : GameEventReplayResponse<GameEventElementalEventHistoryReplayRequest, GameEventElementalEventHistoryReplayResponse>;
