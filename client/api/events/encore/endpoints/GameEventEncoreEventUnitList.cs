/*
 * Fetches the units of an encore event run. OnFinishResponse passes them to EncoreEvent if one
 * exists, and otherwise leaves them in the reply alone.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventUnitListRequest
    : ApiRequest<GameEventEncoreEventUnitListRequest, GameEventEncoreEventUnitListResponse>
{
    public int encore_event_id;

    public override string GetPath => "/api/game_event/encore_event/unit_list";
}

public sealed partial class GameEventEncoreEventUnitListResponse
    : ApiResponse<GameEventEncoreEventUnitListRequest, GameEventEncoreEventUnitListResponse>
{
    public GameEventEncoreEventUnit[] units = [];
}
