/*
 * Opens the dialog on a tab chosen from the properties and builds a tab's rows at its first
 * opening. The dialog's tab event drives this, so its listener is attached before Open. The values
 * of TabType double as indexes into tabs, whose order must match them.
 */
namespace Korvane.Town.Member.Catalog;

/// <summary>The Prop Book: keepsakes, sets, and sets that only some can wear. A tab is built when it is first opened.</summary>
public sealed class TownMemberCatalogDialogLayer : ViewLayer<TownMemberCatalogDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    [Below] public List<CatalogTab> tabs = [];

    public enum TabType { Personal, EquipmentSet, UnitExclusiveEquipmentSet }

    protected override void OnLayerAppearOnce()
    {
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        // Either a set id or the shop's set catalog leads to the sets tab.
        var opensOnSets = Properties.EquipmentSetId > 0 || Properties.ShopCatalogType == ShopCatalogType.equipment_set;
        dialog.OnTabChanged.AddListener(OnTabChanged);
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open(new Parameters { StartTabIndex = (int)(opensOnSets ? TabType.EquipmentSet : TabType.Personal) });
    }

    void OnTabChanged(int index, bool isOpen)
    {
        if (!isOpen || tabs[index].IsInitialized)
            return;
        var type = (TabType)index;
        var rows = type == TabType.Personal ? CatalogRowModel.Personal() : CatalogRowModel.Sets(type == TabType.UnitExclusiveEquipmentSet);
        tabs[index].Setup(rows, Properties.EquipmentSetId);
    }
}
