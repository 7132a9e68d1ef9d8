/*
 * Lists the fragments a player holds, each joined with the prop it makes and the set of that prop.
 * Models does the joining and leaves out whatever is used up or lacks a row, so the cell model has
 * no empty parts for Arrange and the cells to deal with. The order is fixed, as Arrange reads no
 * sort setting, and a click opens the item dialog for the fragment.
 */
using Korvane.Common.Item;

namespace Korvane.Town.Inventory;

public sealed record InventoryEquipmentFragmentCellModel(
    EquipmentEquipmentFragment Entity, EquipmentFragmentData FragmentData, EquipmentData EquipmentData, EquipmentGradeType GradeType)
{
    /// <summary>
    /// True if some effect row for this prop aims at something other than the main unit; a prop
    /// without rows gives false. The table is searched at each read.
    /// </summary>
    public bool IsExclusiveUnit => MasterDataManager.Current.EquipmentExclusiveEffect
        .Any(effect => effect.EquipmentId == EquipmentData.Id && !effect.IsTargetMainUnit);
}

/// <summary>The parts of props: those made for one performer first, then the better sets.</summary>
public sealed class InventoryListEquipmentFragment : InventoryList<InventoryEquipmentFragmentCellModel>
{
    protected override void OnCreated()
    {
        base.OnCreated();
        RefreshOn<IUpdatePlayerEquipmentFragmentMessage>();
    }

    protected override IEnumerable<InventoryEquipmentFragmentCellModel> Models()
    {
        var tables = MasterDataManager.Current;
        foreach (var held in EntityRepository.Get<PlayerEquipmentFragmentEntity>().EquipmentFragments)
        {
            if (held is { quantity: > 0, Fragment: { } fragment }
                && tables.Equipment.FirstOrDefaultWithErrorLog(fragment.DestinationEquipmentId) is { } whole
                && tables.EquipmentSet.FirstOrDefaultWithErrorLog(whole.EquipmentSetId) is { } set)
                yield return new(held, fragment, whole, set.GradeType);
        }
    }

    /// <summary>
    /// The tuple is compared from left to right and true ranks above false, so an exclusive prop of
    /// a low grade precedes a common one of a high grade. Within a grade the set id keeps pieces of
    /// one set together, and the equipment type then orders them.
    /// </summary>
    protected override IEnumerable<InventoryEquipmentFragmentCellModel> Arrange(IEnumerable<InventoryEquipmentFragmentCellModel> models) =>
        models.OrderByDescending(model => (model.IsExclusiveUnit, model.GradeType, model.EquipmentData.EquipmentSetId))
            .ThenBy(model => model.EquipmentData.EquipmentType);

    /// <summary>
    /// The dialog is opened with the id of the fragment and not of the prop it makes.
    /// </summary>
    protected override void OnClickCell(InventoryEquipmentFragmentCellModel model) => ViewDirector.Current.Push("CommonItemDialog",
        new CommonItemDialogProperties { ItemType = ItemType.equipment_fragment, ItemId = model.FragmentData.Id });
}

/// <summary>It is in the state "enough" once the parts make a prop.</summary>
public sealed class InventoryEquipmentFragmentCell : InventoryCellBase<InventoryEquipmentFragmentCellModel>
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Meter progress = null!;

    public override void OnUpdate(InventoryEquipmentFragmentCellModel model)
    {
        var (fragment, quantity) = (model.FragmentData, model.Entity.quantity);
        thumbnail.Setup(ItemType.equipment_fragment, fragment.Id, quantity);
        nameText.Set(fragment.Name);
        progress.Setup(quantity, fragment.NecessaryNumber);
        // Written on each update in both directions, because a recycled cell still has the state
        // of its last model. At 29 of 30 it is off, and at 30 or more it is on.
        Node.SetState("enough", quantity >= fragment.NecessaryNumber);
    }
}
