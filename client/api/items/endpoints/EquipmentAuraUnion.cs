/*
 * Carries an aura union between two owned pieces, a base and a material, both named by player
 * equipment id.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentAuraUnionRequest : ApiRequest<EquipmentAuraUnionRequest, EquipmentAuraUnionResponse>
{
    public int base_player_equipment_id;
    public int material_player_equipment_id;

    public override string GetPath => "/api/equipment/aura/union";
}

public sealed partial class EquipmentAuraUnionResponse : ApiResponse<EquipmentAuraUnionRequest, EquipmentAuraUnionResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// An array, so one reply can refresh several pieces; unlike absorption, no list of deleted ids
    /// comes with it.
    /// </summary>
    public EquipmentEquipment[] updated_equipments = [];
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_sub_unit = new();
}
