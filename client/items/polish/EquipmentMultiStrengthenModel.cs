namespace Korvane.Common.Equipment;

/// <summary>The two polishes.</summary>
public static class ConsumableItemHelper
{
    public static int StoneItemId => IdAt(0);
    public static int CrystalItemId => IdAt(1);

    static int IdAt(int index) => MasterDataManager.Current.ConsumableItem
        .Where(item => item.EffectType == ConsumableItemEffectType.enhance_equipment).ElementAtOrDefault(index)?.Id ?? 0;
}

/// <summary>What grow levels cost. Each level is rounded down by itself, in single precision, as the server does it.</summary>
public readonly record struct StrengthenCost(int Stone, int Crystal, int Money)
{
    /// <summary>Stones, crystals and money, also where none is needed.</summary>
    public ItemEntity[] Items =>
    [
        new() { type = (int)ItemType.consumable_item, id = ConsumableItemHelper.StoneItemId, quantity = Stone },
        new() { type = (int)ItemType.consumable_item, id = ConsumableItemHelper.CrystalItemId, quantity = Crystal },
        new() { type = (int)ItemType.money, quantity = Money },
    ];

    public bool IsShortenMoney => ItemType.money.ToPossession() < Money;
    public bool IsShorten => Items.Any(item => item.ItemType.ToPossession(item.id) < item.quantity);

    public StrengthenCost With(EquipmentGrowResourceData level, float rate) => new(
        Stone + (int)(rate * level.NecessaryMaterialStone),
        Crystal + (int)(rate * level.NecessaryMaterialCrystal),
        Money + (int)(rate * level.NecessaryMoney));
}

/// <summary>How many levels one press buys, and for how much.</summary>
public sealed record EquipmentMultiStrengthenModel(int MultiExecutableCount, StrengthenCost Cost)
{
    public const int SingleStrenghenCount = 1;
    public const int MaxMultipleStrengthenCount = 10;

    /// <summary>Up to so many levels, as far as the player's rank and the piece allow.</summary>
    /// <param name="isForce">Otherwise it stops before the first level that the player cannot pay.</param>
    public static EquipmentMultiStrengthenModel Of(EquipmentEquipment piece, int count, bool isForce)
    {
        var last = Math.Min(piece.grow_level + count, Math.Min(piece.LimitGrowLevel, piece.MaxGrowLevel));
        var model = new EquipmentMultiStrengthenModel(0, default);
        foreach (var level in EquipmentGrowResourceHelper.GetGrowResourceRange(piece.NextGrowLevel, last))
        {
            var cost = model.Cost.With(level, piece.GetEnhanceMaterialRate());
            if (!isForce && cost.IsShorten)
                break;
            model = new(model.MultiExecutableCount + 1, cost);
        }
        return model;
    }
}
