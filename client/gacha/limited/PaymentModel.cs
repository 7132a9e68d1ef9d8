namespace Pellox.Town.LimitedGacha;

/// <summary>One button of a tombola: what it is paid with, and how many draws that makes.</summary>
public sealed class PaymentModel
{
    readonly LimitedGachaPaymentUnit unit;
    readonly int leftCount;

    public PaymentModel(LimitedGachaPaymentUnit paymentUnit, int leftCount)
    {
        (unit, this.leftCount) = (paymentUnit, leftCount);
        UpdatePaymentModel();
    }

    public LimitedGachaRedeemingItem RedeemingItem { get; private set; } = new();

    /// <summary>Never more than the button allows, the player can pay or the tub holds, and never less than 1.</summary>
    public int ExecuteCount { get; private set; }

    public int PaymentUnitId => unit.payment_unit_id;
    public ItemType ItemType => RedeemingItem.ItemType;
    public int ItemId => RedeemingItem.item_id;

    /// <summary>The price of one draw.</summary>
    public int Quantity => RedeemingItem.item_quantity;

    public int TotalPrice => Quantity * ExecuteCount;
    public bool CanExecute => CanPay(RedeemingItem);

    /// <summary>Follows what the player holds now.</summary>
    public void UpdatePaymentModel()
    {
        LimitedGachaRedeemingItem[] byPriority = [.. unit.redeeming_items.OrderByDescending(item => item.priority)];
        if (byPriority is not [.., var last])
            return;
        RedeemingItem = byPriority.FirstOrDefault(CanPay, last);
        var affordable = ItemType.ToPossession(ItemId) / Math.Max(1, Quantity);
        ExecuteCount = (int)Math.Max(1, Math.Min(affordable, Math.Min(unit.max_execute_count, leftCount)));
    }

    public GachaPaymentItemInfo ToPaymentInfo() => new() { item_type = (int)ItemType, item_id = ItemId, item_quantity = TotalPrice };

    public ItemEntity ToPossessionItemInfo() => new() { type = (int)ItemType, id = ItemId, quantity = ItemType.ToPossession(ItemId) };

    static bool CanPay(LimitedGachaRedeemingItem item) => item.ItemType.ToPossession(item.item_id) >= item.item_quantity;
}
