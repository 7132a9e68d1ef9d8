/*
 * Borrows names and main-status rules from UnitParameterType by casting.
 */
namespace MasterData;

public static class EquipmentAttributeTypeExtensions
{
    /// <summary>
    /// The cast would accept any number, so undefined values are caught first.
    /// </summary>
    public static string ToName(this EquipmentAttributeType type) =>
        Enum.IsDefined(type) ? ((UnitParameterType)type).ToName() : DataFault.ReportText($"不正なEquipmentAttributeType:{type}です。");

    public static bool IsMainStatus(this EquipmentAttributeType type, int unitId) => ((UnitParameterType)type).IsMainStatus(unitId);
}
