/*
 * Adds up, in its constructor, everything that a piece returns: the fragments of its first form,
 * the resources of each evolution step and the cost of its grow levels. Without a fragment row the
 * constructor stops early, leaving Money at 0 and Items empty, which the dismantling sheet takes
 * as a refusal.
 */
namespace Korvane.Common.Equipment;

/// <summary>What taking a piece apart gives back: its fragments, and all that went into refitting and polishing it.</summary>
public sealed class PaybackResourcesModel
{
    public PaybackResourcesModel(EquipmentEquipment piece)
    {
        var tables = MasterDataManager.Current;
        var steps = new EvolutionStepsModel(tables.EquipmentEvolution, piece.equipment_level_id).RangeSteps().ToArray();
        // Fragments are looked up for the first form. A piece refitted from A to B to C has the
        // steps A-B and B-C, so A is used; without steps it is the piece itself.
        var firstId = steps is [var first, ..]
            ? tables.EquipmentLevel.FirstOrDefaultWithErrorLog(first.BeforeEquipmentLevelId)?.EquipmentId ?? 0
            : piece.equipment_id;
        if (tables.EquipmentFragment.RequiredWith(row => row.DestinationEquipmentId, firstId) is not { } fragment)
            return;

        var polish = piece.SafeGrowResourceRange(0, piece.grow_level)
            .Aggregate(default(StrengthenCost), (cost, level) => cost.With(level, piece.GetEnhanceMaterialRate()));
        (ItemType Type, int Id, long Quantity)[] returns =
        [
            (ItemType.equipment_fragment, fragment.Id, fragment.NecessaryNumber),
            .. steps.SelectMany(step => tables.EquipmentEvolutionResource.AllWith(row => row.EquipmentEvolutionId, step.Id))
                .Select(row => (row.ItemType, row.ItemId, (long)row.ItemQuantity)),
            .. polish.Items.Select(item => (item.ItemType, item.id, item.quantity)),
        ];
        Money = returns.Where(each => each.Type == ItemType.money).Sum(each => each.Quantity);
        // Equal items from different sources become one entry: 30 from a step and 20 from
        // polishing give 50.
        Items = [..
            from each in returns
            where each.Type != ItemType.money && each.Quantity > 0
            group each.Quantity by (each.Type, each.Id) into same
            select new ItemThumbnailData(same.Key.Type, same.Key.Id, same.Sum())];
    }

    public long Money { get; }

    /// <summary>All but the money. Empty if the piece has no fragments, and so cannot be taken apart.</summary>
    public ItemThumbnailData[] Items { get; } = [];
}
