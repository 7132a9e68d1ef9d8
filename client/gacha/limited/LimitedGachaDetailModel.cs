/*
 * Wraps the server's record of a tombola and derives from it what the screens ask: payments, top
 * prizes, what is left and whether a reset is possible. The model is mutable: Update swaps in a
 * new record after a draw or reset, and holders of the same instance see the new tub. Emptied
 * therefore builds a separate copy for showing the old one.
 */
namespace Pellox.Town.LimitedGacha;

/// <summary>One tombola, and what is left in its present tub.</summary>
public sealed class LimitedGachaDetailModel
{
    LimitedGachaDetail detail = new();

    public LimitedGachaDetailModel(LimitedGachaDetail record) => Update(record);

    public int GachaId => detail.limited_gacha_id;
    public string Name => detail.limited_gacha_name;
    public DateTimeOffset EndAt => detail.EndAt;
    public bool HasEndAt => detail.HasEndAt;
    public string BodyTextId => detail.body_text_id;
    public string ImagePath => ResourcePaths.Format(PathType.LimitedGachaBackground, GachaId, detail.background_resource_name);
    public int LineupId => detail.lineup_id;
    public int TotalAppearCount => detail.total_appear_count;

    /// <summary>0 for none.</summary>
    public int ExchangeMenuId => detail.linked_exchange_menu_id;

    public ResetConditionType ResetConditionType => detail.ResetConditionType;
    public PaymentModel[] PaymentModels { get; private set; } = [];
    public PickupModel[] PickupItems { get; private set; } = [];
    public int LeftCount { get; private set; }

    /// <summary>The notes, once they have been fetched.</summary>
    public string DetailHtml { get; set; } = "";

    public bool HasPickup => PickupItems is [_, ..];
    public bool IsReceivedAll => LeftCount == 0;
    /// <summary>
    /// Also true for a tub without top prizes, because All holds for an empty array; pair it with
    /// HasPickup where that matters.
    /// </summary>
    public bool IsReceivedAllPickupItem => PickupItems.All(item => item.IsReceivedAll);
    /// <summary>
    /// With the top prizes gone and 40 lots left this is true; with 0 left it is false, as it is
    /// while a top prize remains.
    /// </summary>
    public bool CanReset => HasPickup && IsReceivedAllPickupItem && !IsReceivedAll;

    /// <summary>
    /// Replaces the whole state and clears the fetched notes, which have to be fetched again.
    /// LeftCount is assigned before the payments are built, since each PaymentModel receives it.
    /// </summary>
    public void Update(LimitedGachaDetail record)
    {
        (detail, LeftCount, DetailHtml) = (record, record.item_left_count, "");
        PaymentModels = [.. record.payment_units.Select(unit => new PaymentModel(unit, LeftCount))];
        PickupItems = [.. record.pickup_items.Select(item => new PickupModel(item))];
    }

    /// <summary>
    /// Reads the lineup, payment and possession at the moment of the call, so build it before
    /// Update moves the model on to another record.
    /// </summary>
    public LimitedGachaExecuteRequest GetRequest(PaymentModel payment, bool isStopEmptyPickup) => new()
    {
        limited_gacha_id = GachaId,
        lineup_id = LineupId,
        payment_unit_id = payment.PaymentUnitId,
        redeeming_item_id = payment.RedeemingItem.redeeming_item_id,
        execute_count = payment.ExecuteCount,
        is_stop_empty_pickup = isStopEmptyPickup,
        payment_item_info = payment.ToPaymentInfo(),
        current_item_info = payment.ToPossessionItemInfo(),
    };

    /// <summary>This tub as it was left: without its top prizes, and perhaps without anything.</summary>
    public LimitedGachaDetailModel Emptied(bool isLeftCountClear) => new(detail)
    {
        LeftCount = isLeftCountClear ? 0 : LeftCount,
        PickupItems = [.. PickupItems.Select(item => item with { LeftCount = 0 })],
    };
}

/// <summary>One kind of lot in a tub.</summary>
public sealed record PickupModel(ItemType ItemType, int ItemId, int Quantity, int AppearCount, int LeftCount)
{
    /// <summary>
    /// Copies the counts out of the record, so that a with expression can change LeftCount without
    /// touching the record.
    /// </summary>
    public PickupModel(LimitedGachaLotItem item)
        : this(item.ItemType, item.item_id, item.item_quantity, item.appear_count, item.left_count) { }

    public bool IsReceivedAll => LeftCount < 1;
}
