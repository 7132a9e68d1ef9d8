/*
 * Turns the payment units of the different gacha kinds into one common shape. Each public
 * constructor chains to the private one, which stores the item lists and chooses the item to pay
 * with, and then adds what is particular to its kind. The chosen item is kept in required, from
 * which type, id, discount and price are read. That choice depends on the player's possessions, so
 * it goes stale until UpdatePaymentModel is called, and IsChangePaymentItem tells whether it has.
 */
namespace Korvane.Town.Gacha;

/// <summary>One way to draw: how many draws, for which item at which price.</summary>
public sealed class PaymentModel
{
    readonly CouponModel? couponModel;
    readonly IGachaRedeemingItem[] redeemingItems = [];
    readonly IGachaRedeemingItem[] lineupRedeemingItems = [];
    /// <summary>
    /// Starts as a blank item so that the properties reading it work even when a unit brings no
    /// redeeming items.
    /// </summary>
    IGachaRedeemingItem required = new GachaRedeemingItem();

    public PaymentModel(int index, GachaSwitchingGachaPaymentUnit unit, GachaPlayLimitInfo limit, CouponModel? coupon)
        : this(index, unit.play_count, unit.redeeming_items, unit.lineup_redeeming_items)
    {
        (UnitId, couponModel) = (unit.payment_unit_id, coupon);
        (IsLimit, RemainingCount) = (limit.is_limited, limit.remaining_play_count);
        // Needs the assignments above. Ten draws with 7 remaining are over the limit, while an
        // unlimited unit is not, whatever its remaining count.
        IsLimitOver = IsLimit && Count > RemainingCount;
        SetFreeplayInfo(unit.freeplay_info);
    }

    public PaymentModel(int index, GachaStepupGachaPaymentUnit unit, CouponModel? coupon)
        : this(index, unit.play_count, unit.redeeming_items, []) => couponModel = coupon;

    public PaymentModel(int index, GachaRankupGachaPaymentUnit unit)
        : this(index, unit.play_count, unit.redeeming_items, []) => SetFreeplayInfo(unit.freeplay_info);

    /// <summary>
    /// The empty lists make GetRequireItem return required as it is, so the item set below survives
    /// later calls of UpdatePaymentModel.
    /// </summary>
    public PaymentModel(int index, GachaDuplicationGachaPaymentUnit unit, bool isLimit) : this(index, 1, [], [])
    {
        var item = unit.require_item;
        required = new GachaRedeemingItem { item_type = item.type, item_id = item.id, item_quantity = (int)item.quantity };
        IsLimitOver = isLimit;
    }

    /// <summary>
    /// The unit's own id replaces the index that the private constructor put into UnitId.
    /// </summary>
    public PaymentModel(int index, GachaSharedBoxGachaPaymentUnit unit, bool isAllSharedBoxMax, bool isGenesis)
        : this(index, unit.play_count, unit.redeeming_items, []) =>
        (UnitId, IsLimitOver, IsSharedBoxLimitedGacha) = (unit.payment_unit_id, isAllSharedBoxMax, !isGenesis);

    /// <summary>
    /// UnitId defaults to the index, which stays in force for the kinds that set no id of their
    /// own.
    /// </summary>
    PaymentModel(int index, int count, IGachaRedeemingItem[] items, IGachaRedeemingItem[] lineupItems)
    {
        (Index, UnitId, Count, redeemingItems, lineupRedeemingItems) = (index, index, count, items, lineupItems);
        // Must follow the assignment of the lists, since the choice is made from them. The coupon
        // is not set yet, but the choice doesn't look at it.
        UpdatePaymentModel();
    }

    public int Index { get; }

    /// <summary>What the draw flow calls this option.</summary>
    public int UnitId { get; }

    public int Count { get; }
    public bool IsLimit { get; }
    public int RemainingCount { get; }
    public bool IsLimitOver { get; }
    public bool IsSharedBoxLimitedGacha { get; }
    public int FreeRemainingCount { get; private set; }
    public DateTimeOffset NextFreeTime { get; private set; }
    public int AdvertisementRewardId { get; private set; }

    public ItemType ItemType => required.ItemType;
    public int ItemId => required.ItemId;
    public int RedeemingItemDetailId => required.RedeemingItemDetailId;
    public bool IsRedeemingItemDetailIdLinkedToLineup => required.IsRedeemingItemDetailIdLinkedToLineup;
    public bool IsDiscount => required.IsDiscount;
    /// <summary>
    /// The coupon counts only if the chosen item allows a discount. At a rate of 50, an item priced
    /// 500 costs 250.
    /// </summary>
    public int DiscountRate => IsDiscount ? couponModel?.DiscountRate ?? 0 : 0;

    /// <summary>The price of one payment.</summary>
    public int Quantity => IsFreeCount ? 0 : CouponModel.Discounted(required.ItemQuantity, DiscountRate);

    public bool IsFreeCount => FreeRemainingCount > 0;
    /// <summary>
    /// Judged by the price and not by the free count, so an item that costs nothing also passes.
    /// </summary>
    public bool IsFreePlay => Quantity < 1;
    public bool IsNextFreeTime => !NextFreeTime.IsDefault();
    public bool IsAdvertisementReward => AdvertisementRewardId != 0;
    public bool IsDiscountForDisplay => DiscountRate > 0 && !IsFreePlay;
    public bool UsesDiscountCoupon => IsDiscount && couponModel is { IsUseDiscountCoupon: true };
    /// <summary>
    /// Compares with the price after discount and free draws, so a free draw is not short for a
    /// player who holds none of the item.
    /// </summary>
    public bool IsShort => ItemType.ToPossession(ItemId) < Quantity;

    /// <summary>Made anew for each request, since item and coupon may have changed after one that failed.</summary>
    public GachaPaymentItemInfo GachaPaymentItemInfo => new() { item_type = (int)ItemType, item_id = ItemId, item_quantity = Quantity };

    /// <summary>Chooses the item again, after the player's possessions have changed.</summary>
    public void UpdatePaymentModel() => required = GetRequireItem();

    /// <summary>Whether choosing again would ask for something else than what is on display.</summary>
    public bool IsChangePaymentItem() => GetRequireItem() != required;

    public ItemEntity ConvertToPossessionItemEntity() =>
        new() { type = (int)ItemType, id = ItemId, quantity = ItemType.ToPossession(ItemId) };

    /// <summary>
    /// An item qualifies only if enough of it is held and it is valid. If the list asks for 10 of
    /// one item and then 5 of another, a player with 3 and 5 pays with the second. Lineup items are
    /// tried before those of the unit.
    /// </summary>
    static bool HasValidityItem(IGachaRedeemingItem item) =>
        item.ItemType.ToPossession(item.ItemId) >= item.ItemQuantity && item.ItemType.IsValid(item.ItemId);

    // The server's order is the order of preference. Its last is what the player sees when they can pay none.
    IGachaRedeemingItem GetRequireItem() => redeemingItems is [.., var last]
        ? lineupRedeemingItems.Concat(redeemingItems).FirstOrDefault(HasValidityItem, last)
        : required;

    void SetFreeplayInfo(GachaFreeplayInfo info) => (AdvertisementRewardId, FreeRemainingCount, NextFreeTime) =
        (info.advertisement_reward_id, info.remaining_count, ServerDateTime.ParseOrDefault(info.next_playable_at));
}
