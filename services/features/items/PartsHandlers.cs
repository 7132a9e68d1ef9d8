namespace Korvane.Services;

/// <summary>Swapping for the parts of props, and parts for something else.</summary>
static class PartsHandlers
{
    /// <summary>The articles that a Maker's Mark buys.</summary>
    public static ShopBuyResponse Buy(ShopBuyRequest request, Call call)
    {
        var (rate, count) = (Tables.ShopEquipmentFragmentExchangeRate.Row(request.article_id), PriceBands.Positive(request.quantity));
        call.Ledger.Pay(new Goods(rate.PaymentItemType, rate.PaymentItemId, rate.PaymentItemQuantity).Times(count));
        call.Ledger.Give(new Goods(rate.RewardItemType, rate.RewardItemId, rate.RewardItemQuantity).Times(count));
        return new() { article_id = rate.Id, quantity = count };
    }

    public static EquipmentFragmentChangeResponse Convert(EquipmentFragmentChangeRequest request, Call call)
    {
        var (parts, count) = (Tables.EquipmentFragment.Row(request.equipment_fragment_id), PriceBands.Positive(request.change_quantity));
        var proceeds = parts.ExchangeGroup ?? throw Refusal.Impossible("Nobody takes those parts.");
        call.Ledger.Pay(new Goods(ItemType.equipment_fragment, parts.Id, count));
        call.Ledger.Give(new Goods(proceeds.ItemType, proceeds.ItemId, proceeds.Quantity).Times(count));
        return new();
    }
}
