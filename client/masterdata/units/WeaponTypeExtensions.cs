/*
 * Converts a WeaponType to its EquipableUnitType or its localized name; a value that the enum
 * doesn't define goes to DataFault instead.
 */
namespace MasterData;

public static class WeaponTypeExtensions
{
    /// <summary>
    /// The cast keeps the number, so both enums must give a weapon the same number.
    /// </summary>
    public static EquipableUnitType ToEquipableUnitType(this WeaponType type) =>
        Enum.IsDefined(type) ? (EquipableUnitType)type : DataFault.Report<EquipableUnitType>($"対応していないEquipmentUnitType:{type}です。");

    public static string ToName(this WeaponType type) =>
        Enum.IsDefined(type) ? LocalizationText.Get(type.ToString()) : DataFault.ReportText($"対応していないWeaponType:{type}です。");
}
