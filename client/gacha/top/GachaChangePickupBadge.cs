namespace Korvane.Town.Gacha.Top;

/// <summary>Remembers which menus the player has looked at. Those that are gone are forgotten.</summary>
public sealed class GachaChangePickupBadge
{
    readonly PrefsRecord<CheckBadgeList> checkBadgeList =
        new(() => string.Format(PlayerPrefsKeys.GachaChangePickupBadge, WorldSettings.CurrentWorldId));

    public GachaChangePickupBadge(int[] targetMenuIds)
    {
        if (SeenIds.RemoveAll(id => !targetMenuIds.Contains(id)) > 0)
            checkBadgeList.Save();
    }

    List<int> SeenIds => checkBadgeList.Value.menuIdList;

    public bool IsEnable(int menuId) => !SeenIds.Contains(menuId);

    public void Check(int menuId)
    {
        if (!IsEnable(menuId))
            return;
        SeenIds.Add(menuId);
        checkBadgeList.Save();
    }

    sealed class CheckBadgeList
    {
        public List<int> menuIdList = [];
    }
}
