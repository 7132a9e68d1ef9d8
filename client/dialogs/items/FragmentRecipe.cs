/*
 * Tells what an equipment fragment needs to become equipment: whether it can be done now, how the
 * result is described and how far the player has come. RefusalOf and Describe are static and read
 * the master tables and the player's holdings, while Setup fills the gauge, the count and the
 * price. Nothing is kept between calls, so Setup has to run again after the possession changes.
 */
using Korvane.Common.Shop;

namespace Korvane.Common.Item;

/// <summary>What it takes to put a prop together from its parts.</summary>
public sealed class FragmentRecipe : Component
{
    public Gauge gauge = null!;
    public Text countText = null!;
    public Price price = null!;

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>The key of the toast that says why it cannot be done now.</summary>
    public static string? RefusalOf(EquipmentFragmentData fragment) =>
        EntityRepository.Get<PlayerEquipmentEntity>().IsInventoryCapacityFull ? "CommonItemDialogLayer-02"
        : ItemType.equipment_fragment.ToShortage(fragment.NecessaryNumber, fragment.Id) > 0 ? "CommonItemDialogLayer-03"
        : ItemType.money.ToShortage(fragment.NecessaryMoney) > 0 ? "CommonItemDialogLayer-04"
        : null;

    /// <summary>
    /// The text names the lowest level of the destination equipment: with rows for levels 3, 1 and
    /// 2 it is 1. If the level or the equipment is missing, the result of the report is passed on,
    /// and ItemSummary.Setup falls back on the item's own description when that is null.
    /// </summary>
    public static string? Describe(EquipmentFragmentData fragment)
    {
        var level = Tables.EquipmentLevel.Where(row => row.EquipmentId == fragment.DestinationEquipmentId).MinBy(row => row.EquipmentLevel);
        if (level is null || Tables.Equipment.FirstOrDefault(fragment.DestinationEquipmentId) is not { } prop)
            return DataFault.Report<string>($"The equipment {fragment.DestinationEquipmentId} has no level.");
        var (count, coins) = (fragment.NecessaryNumber, fragment.NecessaryMoney);
        // The coins are the fourth argument without a bearer and the fifth with one, so the
        // placeholders of the two texts have to differ accordingly.
        return prop.EquipableUnitType == EquipableUnitType.all
            ? LocalizationText.Format("CommonItemDialogLayer-05", count, prop.Name, level.EquipmentLevel, coins)
            : LocalizationText.Format("CommonItemDialogLayer-06", count, prop.Name, level.EquipmentLevel, BearerOf(prop), coins);
    }

    public void Setup(EquipmentFragmentData fragment)
    {
        var held = ItemType.equipment_fragment.ToPossession(fragment.Id);
        // The cast forces a division in fractions: 30 of 50 gives 0.6, where whole numbers would
        // give 0. A surplus is not cut off here, so 75 of 50 gives 1.5.
        gauge.Value = (float)held / fragment.NecessaryNumber;
        countText.Format(held, fragment.NecessaryNumber);
        price.SetupCost(fragment.NecessaryMoney, ItemType.money);
    }

    static string BearerOf(EquipmentData prop) =>
        Tables.EquipmentExclusiveEffect.FirstWith(row => row.EquipmentId, prop.Id) is { } exclusive
        && Tables.SubUnitAvatar.FirstWith(row => row.WearableSubUnitId, exclusive.TargetSubUnitId) is { } owner
            ? owner.Name
            : LocalizationText.Get($"{prop.EquipableUnitType}");
}
