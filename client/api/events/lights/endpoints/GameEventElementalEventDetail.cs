/*
 * Asks for the areas of one elemental event; the answer does not repeat the id, so its finishing
 * step reads elemental_event_id back from the request.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventDetailRequest
    : ApiRequest<GameEventElementalEventDetailRequest, GameEventElementalEventDetailResponse>
{
    public int elemental_event_id;

    public override string GetPath => "/api/game_event/elemental_event/detail";
}

public sealed partial class GameEventElementalEventDetailResponse
    : ApiResponse<GameEventElementalEventDetailRequest, GameEventElementalEventDetailResponse>
{
    public GameEventElementalEventArea[] areas = [];
}
