/*
 * Names unit parameters and tells which one is a unit's main status.
 */
namespace MasterData;

public static class UnitParameterTypeExtensions
{
    public static string ToName(this UnitParameterType type) => LocalizationText.GetByFormedKey("UnitParameterTypeFormat", type);

    public static string ToParameterBoxName(this UnitParameterType type) => type.ToName();

    /// <summary>
    /// An id of 0 or below skips the lookup; 0 is no UnitType member.
    /// </summary>
    public static UnitType GetUnitType(int unitId) =>
        unitId > 0 ? MasterDataManager.Current.SubUnit.FirstOrDefault(unitId)?.UnitType ?? 0 : 0;

    /// <summary>
    /// Compares the raw numbers of two enums, so strength, agility and intelligence must be
    /// numbered alike in both.
    /// </summary>
    public static bool IsMainStatus(this UnitParameterType type, int unitId) =>
        type is >= UnitParameterType.strength and <= UnitParameterType.intelligence && (int)type == (int)GetUnitType(unitId);
}
