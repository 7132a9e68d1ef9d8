using Korvane.Town.Gacha;

namespace Korvane.Services;

/// <summary>Takes the price of a draw, but only the one that the player was shown.</summary>
static class GachaTill
{
    public static Refusal NotAsShown(string why) => new("Korvane.Gacha.NotMeetConditionsError", why);

    /// <summary>A price is named by its place among the prices, from 1.</summary>
    public static Goods PriceNamed(Goods[] prices, int number) =>
        number >= 1 && number <= prices.Length ? prices[number - 1] : throw Refusal.Impossible($"There is no price {number}.");

    /// <summary>Only Sea Glass gets cheaper with a coupon.</summary>
    public static bool TakesCoupon(Audition audition, Goods price) => audition.CouponId != 0 && price.Type == ItemType.hime;

    /// <summary>Spends the audition's coupon, and answers with the price that is left.</summary>
    public static Goods WithCoupon(Audition audition, Goods price, Call call)
    {
        if (!TakesCoupon(audition, price))
            throw Refusal.Impossible("No coupon is taken for this.");
        var coupon = Tables.ConsumableItem.Row(audition.CouponId);
        ItemHandlers.Use(coupon, 1, call);
        return price with { Quantity = CouponModel.Discounted(price.Quantity, coupon.EffectValue) };
    }

    public static void Check(Goods price, GachaPaymentItemInfo shown, ItemEntity held, Call call)
    {
        if (new Goods((ItemType)shown.item_type, shown.item_id, shown.item_quantity) != price)
            throw NotAsShown($"The price is {price}.");
        if (!call.Ledger.HoldsAsShown(price, held))
            throw NotAsShown("The player has less than they were shown.");
    }

    public static void Pay(Goods price, GachaPaymentItemInfo shown, ItemEntity held, Call call)
    {
        Check(price, shown, held, call);
        call.Ledger.Pay(price);
    }

    public static void UseGratis(Offer offer, Gratis kind, Call call)
    {
        if (offer.Gratis != kind || !call.Player.Today.GratisOfferIds.Add(offer.Id))
            throw NotAsShown("There is no such call left today.");
    }
}
