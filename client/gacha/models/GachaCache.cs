namespace Korvane.Town.Gacha;

/// <summary>The details, odds and notes that the player has looked at, until a draw makes them stale.</summary>
static class GachaCache
{
    static GachaDetailEntity? Details => EntityRepository.GetOrNull<GachaDetailEntity>();
    static GachaRateEntity? Rates => EntityRepository.GetOrNull<GachaRateEntity>();
    static GachaAnnouncementEntity? Announcements => EntityRepository.GetOrNull<GachaAnnouncementEntity>();

    public static DetailModelBase[] DetailsOf(int menuId) => Details?.GetachaDetail(menuId) ?? [];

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

    public static void ClearGachaEntity()
    {
        Details?.Clear();
        Rates?.Clear();
        Announcements?.Clear();
        EntityRepository.GetOrNull<GachaHistoryEntity>()?.Clear();
    }
}
