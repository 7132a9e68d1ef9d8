/*
 * Remembers, in the player preferences, which tips were shown after a loss, with one record per
 * world. Constructing it loads the list and picks or creates the record of the current world. The
 * caller then changes that record through Setup and calls Save, without which the change stays in
 * memory.
 */
namespace Korvane.Town.Battle;

/// <summary>Which tips the player has been shown after a loss, for each world. A damaged record reads as an empty one.</summary>
public sealed class FailedTipsSave
{
    readonly DisplayedTipsList displayedTipsList = PlayerPrefsJson.GetPrefs<DisplayedTipsList>(PlayerPrefsKeys.BattleFailedTips) ?? new();

    public FailedTipsSave() => TargetDisplayedTips =
        displayedTipsList.tipsList.Find(tips => tips.worldId == WorldSettings.CurrentWorldId)
        ?? displayedTipsList.CreateTipsList(WorldSettings.CurrentWorldId);

    public DisplayedTips TargetDisplayedTips { get; }

    public void Save()
    {
        // Writes the whole list, so the records of other worlds are kept. TargetDisplayedTips is
        // an element of it, and changes made there are included.
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.BattleFailedTips, displayedTipsList);
        Settings.Save();
    }

    public sealed class DisplayedTipsList
    {
        public List<DisplayedTips> tipsList = [];

        public DisplayedTips CreateTipsList(int worldId)
        {
            tipsList.Add(new() { worldId = worldId });
            return tipsList[^1];
        }
    }

    public sealed class DisplayedTips
    {
        public int worldId;
        public List<int> tipsIds = [];
        public int currentTipsId;

        /// <summary>Ascending.</summary>
        public IReadOnlyList<int> TipsIds => tipsIds;

        /// <summary>The one shown last.</summary>
        public int CurrentTipsId => currentTipsId;

        /// <summary>
        /// Adds the id once and keeps the list sorted. With [2, 7], Setup(5) gives [2, 5, 7] and
        /// current 5; a later Setup(7) changes only the current one.
        /// </summary>
        public void Setup(int tipsId) => (currentTipsId, tipsIds) = (tipsId, [.. tipsIds.Union([tipsId]).Order()]);
    }
}
