/*
 * Sends one whole deck, condition id and units together, as the update; the answer declares no
 * data fields, so the deck does not come back in it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventDeckUpdateRequest
    : ApiRequest<GameEventElementalEventDeckUpdateRequest, GameEventElementalEventDeckUpdateResponse>
{
    public GameEventElementalEventPlayerDeck update_deck = new();

    public override string GetPath => "/api/game_event/elemental_event/deck/update";
}

public sealed partial class GameEventElementalEventDeckUpdateResponse
    : ApiResponse<GameEventElementalEventDeckUpdateRequest, GameEventElementalEventDeckUpdateResponse>;
