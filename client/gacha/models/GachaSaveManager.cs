/*
 * Stores the chosen lineup group and lineup of each gacha in the device's preferences, keyed by
 * the current world, the menu and the item. An Info holds the group chosen last and one Lineup for
 * each group, so a switch of group doesn't lose what was chosen in the others. Readers get 0 where
 * nothing has been saved.
 */
namespace Korvane.Town.Gacha;

/// <summary>Remembers on the device which lineup the player chose last, for each world and gacha.</summary>
public sealed class GachaSaveManager : Component
{
    readonly PrefsRecord<InfoList> infoList = new(() => PlayerPrefsKeys.GachaSave);

    static int WorldId => WorldSettings.CurrentWorldId;

    public void SaveLineup(int menuId, DetailModelBase detail) =>
        SaveLineup(menuId, detail.MenuItemId, detail.LineupGroupId, detail.LineupId);

    public void SaveLineup(int menuId, int menuItemId, int selectLineupGroupId, int lineupId)
    {
        // A missing record is created and added in one step, and info refers to it from then on.
        if (GetInfo(menuId, menuItemId) is not { } info)
            infoList.Value.list.Add(info = new() { worldId = WorldId, menuId = menuId, menuItemId = menuItemId });
        // Must come before SelectLineup is read, which searches by this group. After group 1 with
        // lineup 5, saving group 2 with lineup 8 adds a second entry, and GetSelectLineupId gives
        // 8.
        info.selectLineupGroupId = selectLineupGroupId;
        if (info.SelectLineup is not { } lineup)
            info.lineupList.Add(lineup = new() { lineupGroupId = selectLineupGroupId });
        lineup.lineupId = lineupId;
        infoList.Save();
    }

    /// <summary>Forgets this world's menus that are no longer offered. That is stored with the next choice.</summary>
    public void Remove(int[] keepMenuIds) =>
        infoList.Value.list.RemoveAll(info => info.worldId == WorldId && !keepMenuIds.Contains(info.menuId));

    public int GetSelectLineupGroupId(int menuId, int menuItemId) => GetInfo(menuId, menuItemId)?.selectLineupGroupId ?? 0;

    public int GetSelectLineupId(int menuId, int menuItemId) => GetInfo(menuId, menuItemId)?.SelectLineup?.lineupId ?? 0;

    Info? GetInfo(int menuId, int menuItemId) =>
        infoList.Value.list.Find(info => (info.worldId, info.menuId, info.menuItemId) == (WorldId, menuId, menuItemId));

    sealed class InfoList
    {
        public List<Info> list = [];
    }

    sealed class Info
    {
        public int worldId;
        public int menuId;
        public int menuItemId;
        public int selectLineupGroupId;
        public List<Lineup> lineupList = [];

        public Lineup? SelectLineup => lineupList.Find(lineup => lineup.lineupGroupId == selectLineupGroupId);
    }

    sealed class Lineup
    {
        public int lineupGroupId;
        public int lineupId;
    }
}
