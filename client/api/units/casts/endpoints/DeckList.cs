/*
 * Fetches the player's numbered decks; finishing the response passes them to DeckEntity, if one is
 * stored.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckListRequest : ApiRequest<DeckListRequest, DeckListResponse>
{
    public override string GetPath => "/api/deck/list";
}

public sealed partial class DeckListResponse : ApiResponse<DeckListRequest, DeckListResponse>
{
    public DeckPlayerDeck[] player_decks = [];
}
