/*
 * Fills the equipment tab from the pieces that InInventory lets through, filtered by
 * InventoryFilter and ordered by the chosen sort. The base class calls Models, Passes and Arrange
 * during its Refresh, and the override here passes the resulting count on to the capacity display.
 * The messages subscribed to in OnCreated repeat this while the tab is shown.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Inventory;

/// <summary>The props that nobody wears.</summary>
public sealed class InventoryListEquipment : InventoryList<EquipmentEquipment>
{
    public InventoryCapacity capacity = null!;

    /// <summary>
    /// Arrange casts the number held by the sort bar to this type, so the order of the names
    /// decides which number selects which sort.
    /// </summary>
    enum SortType { Worth, Level, Score, Acquired }

    public override void Refresh(bool isScrollToTop)
    {
        // The base call comes first because it rebuilds DisplayModels; the count would otherwise
        // be that of the previous list.
        base.Refresh(isScrollToTop);
        capacity.ShownCount = DisplayModels.Count;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        InitializeTools(InventoryTabType.Equipment);
        RefreshOn<IAddPlayerEquipmentMessage>();
        RefreshOn<IRemovePlayerEquipmentMessage>();
        RefreshOn<IRemovePlayerEquipmentMultipleMessage>();
        RefreshOn<IUpdatePlayerEquipmentMessage>();
        RefreshOn<UpdateLockEquipmentMessage>();
    }

    protected override IEnumerable<EquipmentEquipment> Models() => EntityRepository.Get<PlayerEquipmentEntity>().Equipments.InInventory();

    protected override bool Passes(EquipmentEquipment model, FilterData filter) => InventoryFilter.Passes(model, filter);

    protected override IEnumerable<EquipmentEquipment> Arrange(IEnumerable<EquipmentEquipment> models)
    {
        // Each case puts the best first, and ascending order reverses the whole list, ties
        // included. Level 9 with score 5, level 9 with score 3 and level 7 become 7, 9 with 3, 9
        // with 5.
        var bestFirst = (SortType)tools!.Sort.SortType switch
        {
            SortType.Level => models.OrderByDescending(piece => piece.Level).ThenByDescending(piece => piece.Score),
            SortType.Score => models.OrderByDescending(piece => piece.Score),
            SortType.Acquired => models.OrderByDescending(piece => piece.player_equipment_id),
            _ => models.InDisplayOrder().ThenByDescending(piece => piece.Score),
        };
        return tools.Sort.IsAscending ? bestFirst.Reverse() : bestFirst;
    }

    protected override void OnClickCell(EquipmentEquipment model) =>
        ViewDirector.Current.Push("CommonEquipmentDialog", CommonEquipmentDialogProperties.ForInventory(model.player_equipment_id));
}

public sealed class InventoryEquipmentCell : InventoryCellBase<EquipmentEquipment>
{
    public LeveledEquipmentThumbnail thumbnail = null!;

    public override void OnUpdate(EquipmentEquipment model) => thumbnail.Set(model);
}
