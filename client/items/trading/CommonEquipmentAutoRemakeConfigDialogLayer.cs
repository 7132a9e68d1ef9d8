/*
 * Edits two sets of grades, one to sell and one to remake, and saves both in a single request.
 * Prepare ticks the boxes from ProduceEntity, and Save sends them and writes them back there once
 * the request has succeeded. The remake half is locked unless the player's bonus allows it.
 */
using Korvane.Town.Inventory;

namespace Korvane.Common.Equipment;

/// <summary>Which grades a Marathon sells on the spot, and which it unpicks. Unpicking is for patrons.</summary>
public sealed class CommonEquipmentAutoRemakeConfigDialogLayer : ItemSheetLayer
{
    const int RemakeTabIndex = 1;

    public GradeFilterCheckBoxGroup saleContent = null!;
    public GradeFilterCheckBoxGroup remakeContent = null!;
    public CommonLock commonLock = null!;

    protected override WalletItem[]? Wallet => null;

    static ProduceEntity Produce => EntityRepository.Get<ProduceEntity>();
    static bool CanAutoRemake => VipBonusType.unlock_bulk_battle_auto_disposal.TotalBonusValue() > 0;
    static int[] RemadeGrades => [.. Produce.BulkBattleAutoRemakes.Where(info => info.is_auto_remake).Select(info => info.grade_type)];

    protected override bool Prepare()
    {
        saleContent.Setup(displayEquipmentCount: false,
            grade => Produce.BulkBattleAutoSales.Any(info => info.is_auto_sale && info.grade_type == (int)grade));
        remakeContent.Setup(displayEquipmentCount: false, grade => RemadeGrades.Contains((int)grade));
        commonLock.Setup(VipBonusType.unlock_bulk_battle_auto_disposal.RequireVipLevel(1));
        Node.SetState(States.Locked, !CanAutoRemake);
        var saveButton = dialog.GetCommonDialogButton(ButtonType.Normal1)!;
        // Without the bonus only the remake tab blocks saving, so the grades to sell can still be
        // saved from the other tab.
        OnTab(() => saveButton.IsInteractable = CanAutoRemake || dialog.ViewTabIndex != RemakeTabIndex);
        dialog.OnAnswer(ButtonType.Normal1, Save);
        return true;
    }

    void Save()
    {
        // The request carries both sets, so a player without the bonus sends back the stored
        // remake grades. If grades 1 and 2 are stored, they stay so whatever the locked boxes
        // show.
        var (sale, remake) = (saleContent.CheckedGradeTypes, CanAutoRemake ? remakeContent.CheckedGradeTypes : RemadeGrades);
        this.Send(new EquipmentBulkBattleAutoDisposalRequest { sale_grade_types = sale, remake_grade_types = remake }, _ =>
        {
            Produce.UpdateBulkBattleSaleAndRemake(sale, remake);
            dialog.Close();
        });
    }
}
