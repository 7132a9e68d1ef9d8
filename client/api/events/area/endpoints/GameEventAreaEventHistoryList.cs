/*
 * Fetches the past battles of one area event, chosen by area_event_id.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventAreaEventHistoryListRequest
    : ApiRequest<GameEventAreaEventHistoryListRequest, GameEventAreaEventHistoryListResponse>
{
    public int area_event_id;

    public override string GetPath => "/api/game_event/area_event/history/list";
}

public sealed partial class GameEventAreaEventHistoryListResponse
    : ApiResponse<GameEventAreaEventHistoryListRequest, GameEventAreaEventHistoryListResponse>
{
    /// <summary>
    /// Each entry's history_id is what the detail and replay requests ask for.
    /// </summary>
    public GameEventAreaEventHistory[] histories = [];
}
