/*
 * Keeps fetched gacha data in the entity repository for reuse. The entities for details, odds,
 * notes and coupons are created by the first write, and until then reads give an empty array or
 * string, which stands for not cached. ForgetDrawn drops what one draw has changed,
 * ClearGachaEntity drops it for all menus; neither touches the coupon choice.
 */
namespace Korvane.Town.Gacha;

/// <summary>The details, odds and notes that the player has looked at, until a draw makes them stale.</summary>
static class GachaCache
{
    /// <summary>
    /// These are looked up again at each use, since an entity may be set in between.
    /// </summary>
    static GachaDetailEntity? Details => EntityRepository.GetOrNull<GachaDetailEntity>();
    static GachaRateEntity? Rates => EntityRepository.GetOrNull<GachaRateEntity>();
    static GachaAnnouncementEntity? Announcements => EntityRepository.GetOrNull<GachaAnnouncementEntity>();
    static GachaHistoryEntity? History => EntityRepository.GetOrNull<GachaHistoryEntity>();
    static GachaCouponEntity? Coupons => EntityRepository.GetOrNull<GachaCouponEntity>();

    public static DetailModelBase[] DetailsOf(int menuId) => Details?.GetachaDetail(menuId) ?? [];

    /// <summary>
    /// RateKeyId is part of the key because one gacha can have several odds, such as one for each
    /// step.
    /// </summary>
    public static string RateOf(int menuId, DetailModelBase detail) => Rates?.Get(menuId, detail.MenuItemId, detail.RateKeyId) ?? "";

    public static string AnnouncementOf(DetailModelBase detail) => Announcements?.Get(detail.BodyTextId) ?? "";

    public static void CacheDetailModels(int menuId, DetailModelBase[] models)
    {
        Details?.Remove(menuId);
        if (Details is { } details)
            details.AddGachaDetail(menuId, models);
        else
            EntityRepository.Set(new GachaDetailEntity(menuId, models));
    }

    /// <summary>The choice holds for this gacha until the player changes it, or has no such coupon left.</summary>
    public static void ChooseCoupon(DetailModelBase detail, int itemId)
    {
        detail.CouponModel?.SetUseCouponItemId(itemId);
        if (Coupons is null)
            EntityRepository.Set(new GachaCouponEntity());
        // Not null here, as the property finds the entity that was just set.
        Coupons![detail.MenuItemId] = itemId;
    }

    /// <summary>The server only knows of a coupon that the last draw has used.</summary>
    public static void TakeOverCoupon(DetailModelBase detail)
    {
        // Without an entity or a real choice the comparison fails and the detail keeps what the
        // server gave. A chosen coupon that has run out is replaced by NoCoupon, here and in the
        // store.
        if (Coupons?[detail.MenuItemId] is > CouponModel.NoCoupon and var chosen)
            ChooseCoupon(detail, ItemType.consumable_item.ToPossession(chosen) > 0 ? chosen : CouponModel.NoCoupon);
    }

    public static void CacheRate(int menuId, DetailModelBase detail, string html)
    {
        if (Rates is { } rates)
            rates.Add(menuId, detail.MenuItemId, detail.RateKeyId, html);
        else
            EntityRepository.Set(new GachaRateEntity(menuId, detail.MenuItemId, detail.RateKeyId, html));
    }

    public static void CacheAnnouncement(DetailModelBase detail, string html)
    {
        if (Announcements is { } announcements)
            announcements.Add(detail.BodyTextId, html);
        else
            EntityRepository.Set(new GachaAnnouncementEntity(detail.BodyTextId, html));
    }

    /// <summary>A draw changes its own menu, and the history.</summary>
    public static void ForgetDrawn(int menuId, DetailModelBase drawn)
    {
        Details?.Remove(menuId);
        Rates?.Remove(menuId);
        // Notes are keyed by text and not by menu, so only the drawn gacha's own goes.
        Announcements?.Remove(drawn.BodyTextId);
        History?.Clear();
    }

    public static void ClearGachaEntity()
    {
        Details?.Clear();
        Rates?.Clear();
        Announcements?.Clear();
        History?.Clear();
    }
}
