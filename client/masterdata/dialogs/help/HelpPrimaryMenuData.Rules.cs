namespace MasterData;

public sealed partial class HelpPrimaryMenuData
{
    /// <summary>
    /// Collected once by PrimaryMenuId, then the same array is returned each time.
    /// </summary>
    public HelpSecondaryMenuData[] SecondaryMenus => field ??= Tables.HelpSecondaryMenu.AllWith(row => row.PrimaryMenuId, Id);
}
