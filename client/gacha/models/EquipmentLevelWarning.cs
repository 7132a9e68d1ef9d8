/*
 * Compares the player's rank plus a fixed offset with the lowest equipment level that a gacha
 * offers, either in its selected box or among the best sets. When no level is found the result is
 * null, a comparison with null is false, and no warning is due.
 */
namespace Korvane.Town.Gacha;

/// <summary>Whether a gacha features props that the player could not wear for a long time.</summary>
static class EquipmentLevelWarning
{
    static MasterDataManager Tables => MasterDataManager.Current;

    public static bool IsDue(DetailModelBase detail, GachaPickupType pickupType, int rank)
    {
        var reach = rank + EquipmentConstants.UnderPlayerRankOffsetLevel;
        return (pickupType == GachaPickupType.equipment && reach < LowestLevelInBox(detail.PickUpListModel.SelectPickUpModel))
            || (detail.GachaType == GachaType.rankup_gacha && reach < LowestLevelOfBestSets());
    }

    /// <summary>
    /// Looks at the first item of the box only, and takes the lowest of that item's level rows.
    /// </summary>
    static int? LowestLevelInBox(PickUpModel? pickup) =>
        pickup is { ItemType: ItemType.consumable_item }
        && Tables.TreasureBoxSelect.FirstWith(row => row.BoxItemId, pickup.ItemId) is { } first
            ? Tables.EquipmentLevel.AllWith(row => row.EquipmentId, first.ItemId).Min(row => (int?)row.EquipmentLevel)
            : null;

    /// <summary>
    /// Items without a level row give null, which Min skips.
    /// </summary>
    static int? LowestLevelOfBestSets() => (
        from set in Tables.EquipmentSet
        where set.GradeType == EquipmentGradeType.ur_grade
        from equipment in Tables.Equipment.AllWith(row => row.EquipmentSetId, set.Id)
        select Tables.EquipmentLevel.FirstWith(row => row.EquipmentId, equipment.Id)?.EquipmentLevel).Min();
}
