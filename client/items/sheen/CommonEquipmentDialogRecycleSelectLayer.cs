/*
 * Lets the player tick materials for one piece and hands the choice back as a selection model.
 * Prepare turns the model's candidates into cells, ticks those that the caller had already chosen,
 * and wires clicks and the OK button. The cells hold the ticks; CheckSelectableMax copies them
 * into the selection model, which the counter, the thumbnails and the final answer share.
 * RecycleTab takes that model over when the dialog ends with IsOk.
 */
namespace Korvane.Common.Equipment;

/// <summary>Picks the materials of one absorption: a cell for each unit of an item and for each piece.</summary>
public sealed class CommonEquipmentDialogRecycleSelectLayer : ItemSheetLayer<CommonEquipmentDialogRecycleSelectProperties>
{
    public ToggleCellSelector selector = null!;
    public Node nothingInInventory = null!;
    public Text countText = null!;
    public EquipmentPanel equipmentPanel = null!;
    public ItemInformation itemInformation = null!;
    public AuraExps auraExps = null!;

    RecycleCellSelectorParameters parameters = null!;

    protected override bool Prepare()
    {
        // Set before the first exit, so that a dialog left without OK still has an answer, one
        // that carries no selection.
        Answer = new PopCommonEquipmentDialogRecycleSelectProperties();
        if (Owned.Get(Properties.DestinationPlayerEquipmentId) is not { } destination)
            return false;
        // A copy of the ids, because ticking the cells below uses them up.
        var (selection, itemIds) = (new EquipmentAbsorptionSelectionModel(destination), Properties.SelectedItemIds.ToList());
        // Remove takes out one id for each cell it ticks. With ids [7, 7] and three cells for item
        // 7, the first two are ticked and the third is not. ToArray makes this run just once; a
        // second pass would find the ids gone.
        var cells = selection.Candidates().Select(material => new ToggleCellModel<AuraMaterial>
        {
            Model = material,
            IsOn = material.Equipment is { } piece
                ? Properties.SelectedPlayerEquipmentIds.Contains(piece.player_equipment_id)
                : itemIds.Remove(material.Item!.PlayerItem.item_id),
        }).ToArray();

        // The parameters must be assigned before ShowDetails, which reads the counts from them.
        selector.Setup(parameters = new(cells, selection));
        nothingInInventory.SetActive(cells is []);
        ShowDetails(null);
        TownBroker.Current.Subscribe<SelectorCellClickMessage>(message =>
        {
            message.Cell.IsOn = !message.Cell.IsOn;
            ShowDetails(cells[message.Cell.Index].Model);
        }).AddTo(this);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // With cells but no ticks the answer is OK with an empty selection, which clears the
            // slots of the tab. Without any cells it is not OK, and the tab keeps what it had.
            Answer = new PopCommonEquipmentDialogRecycleSelectProperties { IsOk = cells is not [], SelectionModel = selection };
            dialog.Close();
        });
        return true;
    }

    /// <summary>
    /// Without a material the equipment panel stays visible but empty, and the points are hidden.
    /// Otherwise the panel or the item information is shown, never both.
    /// </summary>
    void ShowDetails(AuraMaterial? material)
    {
        countText.Format(parameters.SelectionModel.Materials.Count, parameters.MaxSelectableCount);
        itemInformation.Node.SetActive(material?.Item is not null);
        equipmentPanel.Node.SetActive(material?.Item is null);
        auraExps.Node.SetActive(material is not null);
        if (material is null)
        {
            equipmentPanel.ShowEmpty();
            return;
        }
        auraExps.Setup(material);
        if (material.Equipment is { } piece)
            equipmentPanel.Setup(new(piece, isShowUse: true, Properties.EquipmentTargetUnitId));
        else
            itemInformation.Setup(material.Item!);
    }

    public sealed class RecycleCellSelectorParameters(ToggleCellModel<AuraMaterial>[] cells, EquipmentAbsorptionSelectionModel selection)
        : ToggleCellSelector.Parameters(cells, EquipmentAbsorptionSelectionModel.RecycleMaxSelectionCount)
    {
        public EquipmentAbsorptionSelectionModel SelectionModel => selection;

        /// <summary>
        /// Rebuilds the selection from the ticked cells, so the materials follow the order of the
        /// cells and not that of the clicks.
        /// </summary>
        public override void CheckSelectableMax()
        {
            selection.UpdateSelection(cells.Where(cell => cell.IsOn).Select(cell => cell.Model));
            IsMaxSelected = selection.IsSelectionMax;
        }
    }
}

/// <summary>A material that can be chosen only while its sheen has room.</summary>
public sealed class RecycleSelectorThumbnail : SelectorToggleCell
{
    public AuraMaterialThumbnail thumbnail = null!;

    public override void OnUpdate(ToggleCellModel model, ToggleCellSelector.Parameters parameters)
    {
        base.OnUpdate(model, parameters);
        var material = ((ToggleCellModel<AuraMaterial>)model).Model;
        thumbnail.Set(material);
        var selection = ((CommonEquipmentDialogRecycleSelectLayer.RecycleCellSelectorParameters)parameters).SelectionModel;
        // Only an unticked cell is blocked, so a chosen material can still be taken back when its
        // sheen is full. The button is never switched on here, which leaves any limit set by the
        // base in force.
        if (!IsOn && !selection.IsSelectable(material))
            button.IsInteractable = false;
    }
}

public sealed class ItemInformation : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text descriptionText = null!;
    public Text possessionText = null!;

    /// <summary>
    /// The possession is that of the whole stack, though the clicked cell stands for a single unit.
    /// </summary>
    public void Setup(ConsumableItem item)
    {
        thumbnail.Setup(ItemType.consumable_item, item.PlayerItem.item_id, item.Possession);
        nameText.Set(item.ItemData?.Name);
        descriptionText.Set(item.ItemData?.Description);
        possessionText.Set(item.Possession);
    }
}
