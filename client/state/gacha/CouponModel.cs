namespace Korvane.Town.Gacha;

/// <summary>Which coupon is in use for a gacha, and what it changes.</summary>
public sealed class CouponModel
{
    public const int NoCoupon = 0;

    public CouponModel(GachaTicketInfo ticket)
    {
        DiscountCouponItemId = ticket.discount_ticket_info.item_id;
        if (ticket.discount_ticket_info.is_active)
            SetUseCouponItemId(DiscountCouponItemId);
    }

    public int DiscountCouponItemId { get; }

    /// <summary>The server's records offer none so far.</summary>
    public int LuckyCouponItemId { get; init; }

    public int UseCouponItemId { get; private set; }

    /// <summary>In percent.</summary>
    public int DiscountRate { get; private set; }

    public int LuckyRate { get; private set; }
    public bool IsUseDiscountCoupon => UseCouponItemId == DiscountCouponItemId;
    public bool IsUseLuckyCoupon => UseCouponItemId == LuckyCouponItemId && UseCouponItemId != NoCoupon;

    /// <summary>None if the gacha takes no coupon, or one that the game data doesn't know.</summary>
    public static CouponModel? OrNone(GachaTicketInfo ticket) => Find(ticket.discount_ticket_info.item_id) is null ? null : new(ticket);

    /// <summary>In single precision and cut off, as the server reckons: 9% off 500 is 454.</summary>
    public static int Discounted(long quantity, int rate) => rate == 0 ? (int)quantity : (int)((rate / -100f + 1) * quantity);

    public void SetUseCouponItemId(int itemId)
    {
        var coupon = Find(itemId);
        var value = coupon?.EffectValue ?? 0;
        UseCouponItemId = coupon?.Id ?? NoCoupon;
        (LuckyRate, DiscountRate) = coupon is { EffectType: ConsumableItemEffectType.gacha_lucky_item } ? (value, 0) : (0, value);
    }

    static ConsumableItemData? Find(int itemId) =>
        itemId == NoCoupon ? null : MasterDataManager.Current.ConsumableItem.FirstOrDefaultWithErrorLog(itemId);
}
