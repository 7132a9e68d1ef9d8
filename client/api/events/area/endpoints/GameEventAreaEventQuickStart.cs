/*
 * Fights an area event quest through the quick start endpoint and returns the shared battle answer
 * plus the event's progress.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventAreaEventQuickStartRequest
    : ApiRequest<GameEventAreaEventQuickStartRequest, GameEventAreaEventQuickStartResponse>
{
    public int quest_id;

    public override string GetPath => "/api/game_event/area_event/quick_start";
}

public sealed partial class GameEventAreaEventQuickStartResponse
    : GameEventBattleResponse<GameEventAreaEventQuickStartRequest, GameEventAreaEventQuickStartResponse>
{
    public int[] cleared_quest_ids = [];
    public int total_point;
    /// <summary>
    /// Booked as items by this answer's Book step, not merely shown.
    /// </summary>
    public ItemUpdatedItem[] total_point_rewards = [];
}
