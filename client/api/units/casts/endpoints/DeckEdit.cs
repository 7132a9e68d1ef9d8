/*
 * Sends a whole numbered deck but gets back only its number and name, which NotifyUpdate can
 * apply.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckEditRequest : ApiRequest<DeckEditRequest, DeckEditResponse>
{
    public DeckPlayerDeck update_deck = new();

    public override string GetPath => "/api/deck/edit";
}

public sealed partial class DeckEditResponse : ApiResponse<DeckEditRequest, DeckEditResponse>
{
    public DeckUpdatedDeckName updated_deck_name = new();
}
