/*
 * Fetches default units for all-unit decks as full unit records, not ids. The request has no
 * fields, so it cannot be narrowed to one deck type.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckAllUnitDeckDefaultSubUnitsRequest
    : ApiRequest<DeckAllUnitDeckDefaultSubUnitsRequest, DeckAllUnitDeckDefaultSubUnitsResponse>
{
    public override string GetPath => "/api/deck/all_unit_deck/default_sub_units";
}

public sealed partial class DeckAllUnitDeckDefaultSubUnitsResponse
    : ApiResponse<DeckAllUnitDeckDefaultSubUnitsRequest, DeckAllUnitDeckDefaultSubUnitsResponse>
{
    public UnitPlayerSubUnit[] default_sub_units = [];
}
