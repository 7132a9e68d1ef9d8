/*
 * Lets the player tick pieces for unpicking and returns their ids to the sheet that opened it.
 * Prepare builds one cell per candidate, ticked if its id came in with Properties, and gives them
 * to the selector. Each click arrives as a message that flips the cell, shows its piece in the
 * panel and counts again. The ids are collected from the cells only when the player confirms.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Inventory;

/// <summary>Picks the props to unpick, and shows the one that was clicked last.</summary>
public sealed class TownInventoryRemakeSelectLayer : ItemSheetLayer<TownInventoryRemakeSelectProperties>
{
    public ToggleCellSelector selector = null!;
    public Node notAvairable = null!;
    public Text countText = null!;
    public EquipmentPanel equipmentPanel = null!;

    ToggleCellModel<EquipmentEquipment>[] cells = [];

    List<int> ChosenIds => [.. cells.Where(cell => cell.IsOn).Select(cell => cell.Model.player_equipment_id)];

    protected override bool Prepare()
    {
        // The answer for leaving without the button: IsOk is not set, so the unpicking sheet keeps
        // its slots.
        Answer = new PopTownInventoryRemakeSelectProperties();
        cells = [.. Owned.Equipments.RemakeSourceSelections().Select(piece => new ToggleCellModel<EquipmentEquipment>
        {
            Model = piece,
            IsOn = Properties.SelectedPlayerEquipmentIds.Contains(piece.player_equipment_id),
        })];
        selector.Setup(new(cells, TownInventoryRemakeDialogLayer.RemakeSelectableCount));
        notAvairable.SetActive(cells is []);
        equipmentPanel.ShowEmpty();
        ShowCount();

        TownBroker.Current.Subscribe<SelectorCellClickMessage>(message =>
        {
            // The tick is flipped before ShowCount, which counts the cells that are on. The panel
            // shows the clicked piece even when the click took its tick away.
            message.Cell.IsOn = !message.Cell.IsOn;
            // The index refers to the array given to the selector, so cells must keep that order.
            equipmentPanel.Setup(new(cells[message.Cell.Index].Model, isShowUse: true, UnitConstants.EmptyUnitId));
            ShowCount();
        }).AddTo(this);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            Answer = new PopTownInventoryRemakeSelectProperties { IsOk = true, SelectedPlayerEquipmentIds = ChosenIds };
            dialog.Close();
        });
        return true;
    }

    void ShowCount() => countText.Format(ChosenIds.Count, TownInventoryRemakeDialogLayer.RemakeSelectableCount);
}

public sealed class RemakeSelectThumbnail : SelectorToggleCell
{
    public LeveledEquipmentThumbnail thumbnail = null!;

    public override void OnUpdate(ToggleCellModel model, ToggleCellSelector.Parameters parameters)
    {
        base.OnUpdate(model, parameters);
        // The cast relies on Prepare, which fills the selector with models of this type only.
        thumbnail.Set(((ToggleCellModel<EquipmentEquipment>)model).Model);
    }
}
