/*
 * Lists past battles for one quest of an encore event. Each record's history_id is the key that
 * the detail and replay requests take.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventHistoryListRequest
    : ApiRequest<GameEventEncoreEventHistoryListRequest, GameEventEncoreEventHistoryListResponse>
{
    public int encore_event_id;
    public int quest_id;

    public override string GetPath => "/api/game_event/encore_event/history/list";
}

public sealed partial class GameEventEncoreEventHistoryListResponse
    : ApiResponse<GameEventEncoreEventHistoryListRequest, GameEventEncoreEventHistoryListResponse>
{
    public GameEventEncoreEventHistory[] histories = [];
}
