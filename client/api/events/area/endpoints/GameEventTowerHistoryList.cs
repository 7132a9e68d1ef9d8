/*
 * Fetches the past battles of one tower, chosen by tower_id.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventTowerHistoryListRequest
    : ApiRequest<GameEventTowerHistoryListRequest, GameEventTowerHistoryListResponse>
{
    public int tower_id;

    public override string GetPath => "/api/game_event/tower/history/list";
}

public sealed partial class GameEventTowerHistoryListResponse
    : ApiResponse<GameEventTowerHistoryListRequest, GameEventTowerHistoryListResponse>
{
    /// <summary>
    /// Each entry's history_id leads on to its detail and replay.
    /// </summary>
    public GameEventTowerHistory[] histories = [];
}
