/*
 * Builds localization keys from member names, such as unit_type_strength, so renaming a member
 * changes its keys.
 */
namespace MasterData;

public static class UnitTypeExtensions
{
    public static string ToName(this UnitType type) => LocalizationText.Get($"unit_type_{type}");

    public static string ToDescription(this UnitType type) => LocalizationText.Get($"unit_type_description_{type}");
}
