/*
 * Sends a multi PvP deck and receives a deck of the same type back, unlike DeckEdit, whose answer
 * carries only the name.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckMultiPvpDeckEditRequest : ApiRequest<DeckMultiPvpDeckEditRequest, DeckMultiPvpDeckEditResponse>
{
    public DeckPlayerMultiPvpDeck update_deck = new();

    public override string GetPath => "/api/deck/multi_pvp_deck/edit";
}

public sealed partial class DeckMultiPvpDeckEditResponse : ApiResponse<DeckMultiPvpDeckEditRequest, DeckMultiPvpDeckEditResponse>
{
    public DeckPlayerMultiPvpDeck multi_pvp_deck = new();
}
