/*
 * Passes on equipment state from a source piece to a destination piece, both already owned.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentInheritanceRequest : ApiRequest<EquipmentInheritanceRequest, EquipmentInheritanceResponse>
{
    public int dest_player_equipment_id;
    public int source_player_equipment_id;

    public override string GetPath => "/api/equipment/inheritance";
}

public sealed partial class EquipmentInheritanceResponse : ApiResponse<EquipmentInheritanceRequest, EquipmentInheritanceResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// Both pieces come back as full records, so a caller has to refresh the source as well as the
    /// destination.
    /// </summary>
    public EquipmentEquipment dest_updated_equipment = new();
    public EquipmentEquipment source_updated_equipment = new();
    public UnitPlayerSubUnit updated_sub_unit = new();
}
