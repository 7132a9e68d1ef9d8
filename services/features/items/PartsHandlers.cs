/*
 * Trades pieces of one fragment for the goods of its exchange group, times the count: 5 pieces at
 * 20 coins each bring 100.
 */
namespace Korvane.Services;

/// <summary>Swapping the parts of props for something else.</summary>
static class PartsHandlers
{
    public static EquipmentFragmentChangeResponse Convert(EquipmentFragmentChangeRequest request, Call call)
    {
        var (parts, count) = (Tables.EquipmentFragment.Row(request.equipment_fragment_id), PriceBands.Positive(request.change_quantity));
        // Without an exchange group the request is refused before anything is paid.
        var proceeds = parts.ExchangeGroup ?? throw Refusal.Impossible("Nobody takes those parts.");
        call.Ledger.Pay(new Goods(ItemType.equipment_fragment, parts.Id, count));
        call.Ledger.Give(new Goods(proceeds.ItemType, proceeds.ItemId, proceeds.Quantity).Times(count));
        return new();
    }
}
