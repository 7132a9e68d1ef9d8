/*
 * Turns a starting-equipment row into the record the game uses for owned equipment. Both the
 * equipment row and a level row must exist; otherwise a fault is reported and no record is built.
 */
namespace MasterData;

public sealed partial class InitialEquipmentsData
{
    /// <summary>The piece as the server would hand it out: at its first level, and always of the lowest grade.</summary>
    public EquipmentEquipment? ToEquipmentEquipment()
    {
        if (Tables.Equipment.FirstOrDefault(EquipmentId) is not { } equipment)
            return DataFault.Report<EquipmentEquipment>("equipmentのnullは許容していません");
        if (Tables.EquipmentLevel.FirstWith(row => row.EquipmentId, EquipmentId) is not { } level)
            return DataFault.Report<EquipmentEquipment>("equipmentLevelのnullは許容していません");
        // The maximum comes first because the minimum is derived from it.
        var statusMax = equipment.GetMaxStatus(growLevel: 0, level.Id, hasStar: false);
        // The table row's own Id serves as player_equipment_id, so it is unique only among these
        // rows.
        return new EquipmentEquipment
        {
            equipment_id = EquipmentId,
            equipment_level_id = level.Id,
            player_equipment_id = Id,
            grade_type = (int)EquipmentGradeType.d_grade,
            status_max = statusMax,
            status_min = equipment.GetMinStatus(statusMax),
            IsCalcAdditionalStatusFromMaster = true,
        };
    }
}
