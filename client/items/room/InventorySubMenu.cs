/*
 * Swaps the footer menu to match the chosen tab and connects its buttons to the views they open.
 * Show remembers the menu on display in current, so that it can send that one out before bringing
 * in the next.
 */
namespace Korvane.Town.Inventory;

/// <summary>The ways from the Prop Room to its sheets. Props and sundries each have a menu of their own.</summary>
public sealed class InventorySubMenu : Component
{
    public CommonFooterMenu equipmentMenu = null!;
    public CommonFooterMenu itemMenu = null!;
    public CommonPushButton sellButton = null!;
    public CommonPushButton designButton = null!;
    public CommonPushButton specialDesignButton = null!;
    public CommonPushButton remakeButton = null!;
    public CommonPushButton exchangeItemButton = null!;
    public CommonPushButton catalogButton = null!;

    CommonFooterMenu? current;

    public void Show(InventoryTabType tab)
    {
        // A tab without a menu gives null, which sends the current menu out and brings none in.
        var menu = tab switch
        {
            InventoryTabType.Equipment => equipmentMenu,
            InventoryTabType.Item => itemMenu,
            _ => null,
        };
        // Choosing a tab with the same menu must not play its way out and in again.
        if (menu == current)
            return;
        current?.Out();
        current = menu;
        current?.In();
    }

    protected override void OnCreated()
    {
        Opens(sellButton, "TownInventorySellBundleDialog");
        Opens(remakeButton, "TownInventoryRemakeDialog");
        Opens(designButton, "TownInventoryDesignDialog");
        // Both design buttons push the same view, and the properties select the special tab.
        Opens(specialDesignButton, "TownInventoryDesignDialog",
            () => new TownInventoryDesignDialogProperties { IsSpecialDesignTab = true });
        Opens(exchangeItemButton, "CommonExchangeItems");
        Opens(catalogButton, "TownMemberCatalogDialog",
            () => new TownMemberCatalogDialogProperties { ShopCatalogType = ShopCatalogType.equipment_set });
    }

    /// <summary>
    /// The bag is a function so that each click pushes newly made properties; without one, null is
    /// pushed.
    /// </summary>
    static void Opens(CommonPushButton button, string viewName, Func<Properties>? bag = null) =>
        button.OnClickUp.AddListener(() => ViewDirector.Current.Push(viewName, bag?.Invoke()));
}
