/*
 * Selects the cost rows for a span of growth levels and scales material totals by the rate of the
 * slot.
 */
namespace MasterData;

public static class EquipmentGrowResourceHelper
{
    /// <summary>
    /// The cast drops the fraction: rate 1.5 and total 5 give 7. Without a settings row the rate is
    /// 1.
    /// </summary>
    public static int ApplyEnhanceRate(int total, EquipmentType type) =>
        (int)((type.ToEquipmentTypeSetting()?.EnhanceMaterialRate ?? 1) * total);

    /// <summary>
    /// Caps both ends: 8 to 12 with a maximum of 10 becomes 8 to 10.
    /// </summary>
    public static (int From, int To) SafeGrowLevel(int fromGrowLevel, int toGrowLevel, int maxGrowLevel) =>
        (Math.Min(fromGrowLevel, maxGrowLevel), Math.Min(toGrowLevel, maxGrowLevel));

    /// <summary>Both ends are included.</summary>
    public static IEnumerable<EquipmentGrowResourceData> GetGrowResourceRange(int fromGrowLevel, int toGrowLevel) =>
        MasterDataManager.Current.EquipmentGrowResource.Where(row => fromGrowLevel <= row.GrowLevel && row.GrowLevel <= toGrowLevel);

    /// <summary>
    /// If both ends exceed the maximum, only rows of the maximum level remain.
    /// </summary>
    public static IEnumerable<EquipmentGrowResourceData> SafeGrowResourceRange(int fromGrowLevel, int toGrowLevel, int maxGrowLevel)
    {
        var (from, to) = SafeGrowLevel(fromGrowLevel, toGrowLevel, maxGrowLevel);
        return GetGrowResourceRange(from, to);
    }
}
