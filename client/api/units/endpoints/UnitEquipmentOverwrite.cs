/*
 * Sends the equipment for one unit, together with an inheritance flag. The answer returns both the
 * unit and the changed equipment, as well as the unit's mission list.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitEquipmentOverwriteRequest : ApiRequest<UnitEquipmentOverwriteRequest, UnitEquipmentOverwriteResponse>
{
    public EquipmentEquippedEquipment[] equipped_equipments = [];
    public bool is_inheritance;
    public int player_sub_unit_id;

    public override string GetPath => "/api/unit/equipment/overwrite";
}

public sealed partial class UnitEquipmentOverwriteResponse : ApiResponse<UnitEquipmentOverwriteRequest, UnitEquipmentOverwriteResponse>
{
    public SubUnitMissionListEntity sub_unit_mission = new();
    public EquipmentEquipment[] updated_equipments = [];
    public UnitPlayerSubUnit updated_sub_unit = new();
}
