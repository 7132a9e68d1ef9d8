/*
 * Runs a dialog with two tabs that share one answer button: one sells the ticked grades now, the
 * other stores which grades are sold automatically. Prepare wires the listeners, and ShowTab
 * renames the button and fills the check boxes of the open tab. The button looks at the tab when
 * it is pressed, so a single handler serves both Sell and SaveAutoSales.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Inventory;

/// <summary>Sells whole grades at once, or has them sold from now on as they are found.</summary>
public sealed class TownInventorySellBundleDialogLayer : ItemSheetLayer
{
    public GradeFilterCheckBoxGroup sellGrades = null!;
    public GradeFilterCheckBoxGroup autoSellGrades = null!;
    public Text totalGetMoneyText = null!;

    enum SellTabType { SellBundle, AutoSell }

    protected override WalletItem[] Wallet => IsAutoSell ? [] : [new(ItemType.money)];

    static EquipmentAutoSaleInfoEntity AutoSales => EntityRepository.Get<EquipmentAutoSaleInfoEntity>();

    bool IsAutoSell => dialog.ViewTabIndex == (int)SellTabType.AutoSell;

    protected override bool Prepare()
    {
        sellGrades.OnUpdateStatus.AddListener(() =>
        {
            // Prices are widened before they are added, as three pieces at 1,000,000,000 would
            // already overflow an int.
            totalGetMoneyText.Set(sellGrades.CheckedEquipments.Sum(piece => (long)piece.SalePrice));
            SetUsable(ButtonType.Normal1, sellGrades.Executable);
        });
        OnTab(ShowTab);
        dialog.OnAnswer(ButtonType.Normal1, () => (IsAutoSell ? SaveAutoSales : (Action)Sell)());
        return true;
    }

    void ShowTab()
    {
        ShowWallet();
        // The sale tab may have left the shared button unusable. This comes before the boxes are
        // set up, so that the listener has the last word if the setup raises OnUpdateStatus.
        SetUsable(ButtonType.Normal1, true);
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.NameText = LocalizationText.Get(IsAutoSell ? "room.save" : "dialog_button_sell");
        if (IsAutoSell)
            autoSellGrades.Setup(displayEquipmentCount: false, AutoSales.IsAutoSale);
        else
            sellGrades.Setup(displayEquipmentCount: true, _ => false);
    }

    void Sell()
    {
        if (!sellGrades.CheckExecutable("TownInventorySellBundleDialogLayer-NoSalable"))
            return;
        this.Send(new EquipmentSaleGradeTypesRequest { grade_types = sellGrades.CheckedGradeTypes }, _ =>
        {
            SeType.Purchase.Play();
            // The boxes are set up again, with no grade ticked, before the check below asks
            // whether anything is left to sell.
            sellGrades.Setup(displayEquipmentCount: true, _ => false);
            if (sellGrades.NotExistsExecutableEquipments)
                dialog.Close();
        });
    }

    void SaveAutoSales()
    {
        // Only boxes that differ from the stored state are sent: stored on, off, off against on,
        // on, off gives one entry. ToArray fixes the list now, since the answer changes the very
        // state that the filter compares with.
        var changes = autoSellGrades.checkBoxes.Where(box => box.IsOn != AutoSales.IsAutoSale(box.gradeType))
            .Select(box => new EquipmentAutoSaleInfo { grade_type = (int)box.gradeType, is_auto_sale = box.IsOn }).ToArray();
        if (changes is [])
        {
            dialog.Close();
            return;
        }
        this.Send(new EquipmentSaleChangeAutoSaleRequest { change_auto_sales = changes }, _ =>
        {
            Array.ForEach(changes, AutoSales.Update);
            dialog.Close();
        });
    }
}
