/*
 * Asks for the past battles of one elemental event; the history_id of a listed battle is what the
 * detail and replay requests then take.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventHistoryListRequest
    : ApiRequest<GameEventElementalEventHistoryListRequest, GameEventElementalEventHistoryListResponse>
{
    public int elemental_event_id;

    public override string GetPath => "/api/game_event/elemental_event/history/list";
}

public sealed partial class GameEventElementalEventHistoryListResponse
    : ApiResponse<GameEventElementalEventHistoryListRequest, GameEventElementalEventHistoryListResponse>
{
    public GameEventElementalEventHistory[] histories = [];
}
