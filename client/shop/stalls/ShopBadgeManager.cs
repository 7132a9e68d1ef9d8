/*
 * Decides whether a shop menu carries a badge by comparing it with a record kept in the device's
 * preferences. SetNextAutoUpdateAt stores the menu's next renewal time, and IsBadgeOn later checks
 * whether that time has moved on. The record is read again at each use.
 */
using System.Globalization;

namespace Korvane.Town.Shop;

/// <summary>Remembers on the device which menus the player has seen, and with which lineup.</summary>
public static class ShopBadgeManager
{
    /// <summary>
    /// Times are compared as this text, to the second and with the offset, so one instant written
    /// with two offsets counts as a change.
    /// </summary>
    const string DateFormat = "yyyy-MM-ddTHH:mm:ssK";

    static BadgeInfoList Stored => PlayerPrefsJson.GetPrefs<BadgeInfoList>(PlayerPrefsKeys.ShopBadgeInfoList) ?? new();

    public static bool IsBadgeOn(ShopMenu menu)
    {
        var seen = Stored.list.Find(info => info.menuId == menu.menu_id);
        // Each reason is enough alone. A renewing menu without a record also gets the badge, since
        // null differs from the text of a date.
        return menu.has_free_shop_articles
            || (menu.is_display_badge_of_new_shop && seen is null)
            || (menu.is_article_update && seen?.dateTimeString != TextOf(menu.NextAutoUpdateAt));
    }

    public static void SetNextAutoUpdateAt(int menuId, DateTimeOffset at)
    {
        var infos = Stored;
        infos.list.ReplaceOrAdd(new BadgeInfo { menuId = menuId, dateTimeString = TextOf(at) }, info => info.menuId);
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.ShopBadgeInfoList, infos);
        Settings.Save();
    }

    public static void DeleteBadgeInfos() => Settings.DeleteKey(PlayerPrefsKeys.ShopBadgeInfoList);

    static string TextOf(DateTimeOffset at) => at.ToString(DateFormat, CultureInfo.InvariantCulture);

    sealed class BadgeInfoList
    {
        public List<BadgeInfo> list = [];
    }

    sealed class BadgeInfo
    {
        public int menuId;
        public string dateTimeString = "";
    }
}
