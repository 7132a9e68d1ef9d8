/*
 * Keeps one list in the preferences, pairing the id of an entry with the update time last read.
 * IsNew compares the master data with it, and MarkRead brings it up to date. Each write loads the
 * list, changes one record and saves the whole.
 */
using System.Globalization;

namespace Korvane.Common.Help;

/// <summary>Remembers on the device which update of each entry the player has read.</summary>
public static class HelpBadgeManager
{
    /// <summary>
    /// An update dated tomorrow is not new until the server's clock reaches it.
    /// </summary>
    public static bool IsNew(HelpSecondaryMenuData entry) =>
        !entry.LastAt.IsDefault() && entry.LastUpdateAt <= ServerDateTime.Now && entry.LastUpdateAt > GetLastUpdateDate(entry.Id);

    public static void MarkRead(HelpSecondaryMenuData entry)
    {
        // Spares a save on each further click, and keeps an update that is still to come from
        // being stored as read.
        if (IsNew(entry))
            AddLastUpdateInfo(entry.Id, entry.LastUpdateAt);
    }

    public static DateTimeOffset GetLastUpdateDate(int secondaryId) =>
        ServerDateTime.ParseOrDefault(Load().lastUpdateInfoList.Find(info => info.secondaryId == secondaryId)?.lastAt);

    public static void AddLastUpdateInfo(int secondaryId, DateTimeOffset dateTime)
    {
        var stored = Load();
        if (stored.lastUpdateInfoList.Find(info => info.secondaryId == secondaryId) is not { } read)
            stored.lastUpdateInfoList.Add(read = new() { secondaryId = secondaryId });
        // The invariant culture keeps the text independent of the device's language and calendar.
        read.lastAt = dateTime.ToString("yyyy-MM-ddTHH:mm:ssK", CultureInfo.InvariantCulture);
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.HelpNewBadgeInfoList, stored);
        Settings.Save();
    }

    public static void DeleteBadgeInfos() => Settings.DeleteKey(PlayerPrefsKeys.HelpNewBadgeInfoList);

    static BadgeInfoList Load() => PlayerPrefsJson.GetPrefs<BadgeInfoList>(PlayerPrefsKeys.HelpNewBadgeInfoList) ?? new();

    public sealed class BadgeInfoList
    {
        public List<BadgeInfo> lastUpdateInfoList = [];
    }

    public sealed class BadgeInfo
    {
        public int secondaryId;
        public string lastAt = "";
    }
}
