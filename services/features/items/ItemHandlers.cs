/*
 * Turns consumable items into other goods: boxes are opened, recipes composed and unwanted items
 * redeemed. Each handler takes a request and a Call, pays through call.Ledger and then gives the
 * proceeds. Both box handlers go through Open, which spends the box by way of Use, charges its
 * keys and reports the effect type. Other handlers can spend an item through Use as well, with
 * ItemFor to find one by its effect.
 */
namespace Korvane.Services;

static class ItemHandlers
{
    /// <summary>For a box that needs keys, the request counts the keys.</summary>
    public static ItemOpenBoxResponse OpenBox(ItemOpenBoxRequest request, Call call)
    {
        var id = request.item_id;
        // Without a condition row a box counts as one key, so the quantity is then the number of
        // boxes. At 3 keys a box, 6 keys open 2 boxes, while 7 leave 1 over and are refused.
        var keysEach = Tables.TreasureBoxConditions.FirstWith(row => row.BoxItemId, id)?.Quantity ?? 1;
        var (count, oddKeys) = Math.DivRem(request.quantity, keysEach);
        if (oddKeys != 0)
            throw Refusal.Impossible("That many keys open no whole number of boxes.");
        var kind = Open(id, count, call);
        if (kind is not (ConsumableItemEffectType.lottery_box or ConsumableItemEffectType.fixed_box or ConsumableItemEffectType.hybrid_box))
            throw Refusal.Impossible($"Item {id} is no such box.");
        // Fixed contents and lottery are both looked up for all three kinds of box; one without
        // rows in a table gets nothing from it.
        call.Ledger.Give(Tables.TreasureBoxSelect.AllWith(row => row.BoxItemId, id).Select(row => Contents(row).Times(count)));
        // One lot is drawn for each group and each box, so 2 groups and 3 boxes make 6 separate
        // draws.
        call.Ledger.Give(
            from lots in Tables.TreasureBoxLottery.AllWith(row => row.BoxItemId, id).GroupBy(row => row.GroupNumber)
            from box in Enumerable.Range(0, count)
            let lot = call.Dice.Draw([.. lots], row => row.Weight)
            select new Goods(lot.ItemType, lot.ItemId, lot.Quantity));
        return new();
    }

    public static ItemOpenSelectBoxResponse OpenSelectBox(ItemOpenSelectBoxRequest request, Call call)
    {
        var choice = Tables.TreasureBoxSelect.Row(request.select_item_id);
        // The chosen row must belong to the box that is spent, or one box could yield the contents
        // of another.
        if (Open(request.box_item_id, request.quantity, call) != ConsumableItemEffectType.select_box
            || choice.BoxItemId != request.box_item_id)
            throw Refusal.Impossible("The box does not offer that.");
        call.Ledger.Give(Contents(choice).Times(request.quantity));
        return new();
    }

    public static ItemComposeResponse Compose(ItemComposeRequest request, Call call)
    {
        var count = PriceBands.Positive(request.quantity);
        if (Tables.ComposeItem.AllWith(row => row.TargetItemId, request.composing_item_id) is not { Length: > 0 } recipe)
            throw Refusal.Impossible("There is no recipe for that.");
        call.Ledger.Pay(recipe.Select(row => new Goods(row.ItemType, row.ResourceItemId, row.Quantity).Times(count)));
        call.Ledger.Give(Goods.Item(request.composing_item_id, count));
        return new();
    }

    public static ItemDisposeResponse Dispose(ItemDisposeRequest request, Call call)
    {
        var count = PriceBands.Positive(request.quantity);
        if (Tables.RedeemItem.AllWith(row => row.ConsumableItemId, request.item_id) is not { Length: > 0 } proceeds)
            throw Refusal.Impossible("Nobody buys that.");
        call.Ledger.Pay(Goods.Item(request.item_id, count));
        call.Ledger.Give(proceeds.Select(row => new Goods(row.ItemType, row.ItemId, row.Quantity).Times(count)));
        return new();
    }

    /// <summary>Spends an item that must not have expired.</summary>
    public static void Use(ConsumableItemData item, int count, Call call)
    {
        if (!call.Now.IsWithin(item.StartAt, item.EndAt))
            throw new Refusal("Korvane.Item.ItemNotWithinValidPeriodError");
        call.Ledger.Pay(Goods.Item(item.Id, PriceBands.Positive(count)));
    }

    public static ConsumableItemData ItemFor(ConsumableItemEffectType effect) =>
        Tables.ConsumableItem.FirstWith(item => item.EffectType, effect) ?? throw Refusal.Impossible($"No item does {effect}.");

    static ConsumableItemEffectType Open(int boxId, int count, Call call)
    {
        var box = Tables.ConsumableItem.Row(boxId);
        Use(box, count, call);
        // Each condition row is charged, times the number of boxes; a box without rows costs no
        // keys.
        var keys = Tables.TreasureBoxConditions.AllWith(row => row.BoxItemId, boxId);
        call.Ledger.Pay(keys.Select(key => new Goods(key.ItemType, key.ItemId, key.Quantity).Times(count)));
        return box.EffectType;
    }

    static Goods Contents(TreasureBoxSelectData row) => new(row.ItemType, row.ItemId, row.Quantity);
}
