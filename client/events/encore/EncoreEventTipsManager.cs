/*
 * Decides whether a tips dialog opens, from a list of read types kept in the player prefs. A
 * screen calls `OpenEventTipsIfNeeded`, and the dialog calls `MarkAsRead` on its last page, so
 * closing it earlier leaves the type unread.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Shows each of the night's picture books unasked, until it has been read to its last page.</summary>
public static class EncoreEventTipsManager
{
    /// <summary>
    /// Read from the prefs on each access, so it includes the latest `MarkAsRead`; nothing stored
    /// yet gives an empty list.
    /// </summary>
    static List<RaidEncoreEventTipsType> Viewed =>
        PlayerPrefsJson.GetPrefs<ViewEncoreEventTips>(PlayerPrefsKeys.EncoreEventTipsData)?.viewedTypes ?? [];

    public static void OpenEventTipsIfNeeded(RaidEncoreEventTipsType tipsType, bool isFromTipsButton)
    {
        // A read type still opens from the tips button, and the dialog is told so through
        // `IsCommon`.
        var isRead = Viewed.Contains(tipsType);
        if (isRead && !isFromTipsButton)
            return;
        if (MasterDataManager.Current.RaidEncoreEventTips.FirstWith(row => row.EncoreEventTipsType, tipsType) is not { } tips)
        {
            Log.Error($"TIPSタイプ：{tipsType}のTIPSが見つかりませんでした");
            return;
        }
        ViewDirector.Current.Push("TutorialTipsDialog", new TipsPropertiesBase
        {
            DialogTitle = LocalizationText.Get("TutorialTipsDialogLayer-Title"),
            Title = tips.Title, Pages = tips.TipsPages, IsCommon = isRead, OnLastPageAction = () => MarkAsRead(tipsType),
        });
    }

    public static void MarkAsRead(RaidEncoreEventTipsType tipsType)
    {
        // `Union` drops duplicates, so reading the same tips again leaves the list as it was.
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.EncoreEventTipsData,
            new ViewEncoreEventTips { viewedTypes = [.. Viewed.Union([tipsType])] });
        Settings.Save();
    }

    sealed class ViewEncoreEventTips
    {
        public List<RaidEncoreEventTipsType>? viewedTypes;
    }
}
