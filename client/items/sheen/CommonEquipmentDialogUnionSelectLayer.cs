/*
 * Offers the pieces that can be a source for the destination, shows the clicked one in the panel
 * and returns its id through Answer. Nothing is blended here; CommonEquipmentDialogUnionLayer
 * looks the piece up by that id when it resumes.
 */
namespace Korvane.Common.Equipment;

/// <summary>Picks the piece whose sheen is blended in.</summary>
public sealed class CommonEquipmentDialogUnionSelectLayer : ItemSheetLayer<CommonEquipmentDialogUnionSelectProperties>
{
    public EquipmentSelector selector = null!;
    public EquipmentPanel equipmentPanel = null!;

    protected override bool Prepare()
    {
        Answer = new PopCommonEquipmentDialogUnionSelectProperties();
        if (Owned.Get(Properties.DestinationPlayerEquipmentId) is not { } destination)
            return false;
        var okButton = dialog.GetCommonDialogButton(ButtonType.Normal1)!;
        // OK stays off until a cell is clicked, because its handler reads SelectedModel without a
        // null check.
        okButton.IsInteractable = false;
        equipmentPanel.ShowEmpty();
        selector.Setup([.. Owned.Equipments.UnionSourceSelections(destination)], onCellClick: piece =>
        {
            equipmentPanel.Setup(new(piece, isShowUse: true, UnitConstants.EmptyUnitId));
            okButton.IsInteractable = true;
        });
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            var id = selector.SelectedModel!.player_equipment_id;
            Answer = new PopCommonEquipmentDialogUnionSelectProperties { IsOk = true, SelectionPlayerEquipmentId = id };
            dialog.Close();
        });
        return true;
    }
}
