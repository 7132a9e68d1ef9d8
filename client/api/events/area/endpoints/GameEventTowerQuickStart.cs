/*
 * Fights one tower stage through the quick start endpoint; the fields of the answer come from the
 * shared battle answer.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventTowerQuickStartRequest : ApiRequest<GameEventTowerQuickStartRequest, GameEventTowerQuickStartResponse>
{
    public int stage_id;

    public override string GetPath => "/api/game_event/tower/quick_start";
}

public sealed partial class GameEventTowerQuickStartResponse
    : GameEventBattleResponse<GameEventTowerQuickStartRequest, GameEventTowerQuickStartResponse>;
