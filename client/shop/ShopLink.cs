namespace Korvane;

public static class ShopLink
{
    /// <summary>Opens a shop at one of its stalls. While it is shut, a toast names the scene that opens it.</summary>
    public static void Open(Component sender, ShopMenuType type, int menuId)
    {
        if (CommonStageLock.Admits(sender, type.ToLockKey()))
            ViewDirector.Current.Push(
                "TownShopTop", new ShopTopProperties { MenuTypes = [type], FirstSelectMenuId = menuId });
    }
}
