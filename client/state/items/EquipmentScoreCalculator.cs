/*
 * Weighs a piece's main status by its equipment type and adds its additional status at a fixed
 * weight.
 */
namespace Korvane.Network.Models;

/// <summary>The one number by which pieces are compared and sorted.</summary>
public static class EquipmentScoreCalculator
{
    public const int FallbackMultiplier = 1;
    public const int AdditionalStatusScoreMultiplier = 8;

    /// <summary>
    /// An armor with a status of 100 and an additional status of 50 scores 100 * 26 + 50 * 8 =
    /// 3000.
    /// </summary>
    public static int Calculate(EquipmentEquipment equipment, int statusMax, bool calcTotalAdditionalStatus) =>
        statusMax * GetMultiplier(equipment.EquipmentType)
        + equipment.GetTotalAdditionalStatus(calcTotalAdditionalStatus) * AdditionalStatusScoreMultiplier;

    /// <summary>
    /// Without level data the main status counts as 0, leaving the additional part alone.
    /// </summary>
    public static int CalculateAtMinGrowLevel(EquipmentEquipment equipment) =>
        Calculate(equipment, equipment.EquipmentLevelData?.MinStatus ?? 0, calcTotalAdditionalStatus: false);

    public static int GetMultiplier(EquipmentType type) => type switch
    {
        EquipmentType.weapon => 20,
        EquipmentType.armor => 26,
        EquipmentType.ring => 40,
        _ => FallbackMultiplier,
    };
}
