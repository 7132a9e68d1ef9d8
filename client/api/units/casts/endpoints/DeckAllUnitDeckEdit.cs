/*
 * Sends an all-unit deck, which ToRequestDiff can reduce to the newly joined members; the answer
 * returns achieved missions but not the deck.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckAllUnitDeckEditRequest : ApiRequest<DeckAllUnitDeckEditRequest, DeckAllUnitDeckEditResponse>
{
    public DeckAllUnitDeckPlayerDeckInfo update_deck = new();

    public override string GetPath => "/api/deck/all_unit_deck/edit";
}

public sealed partial class DeckAllUnitDeckEditResponse : ApiResponse<DeckAllUnitDeckEditRequest, DeckAllUnitDeckEditResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
}
