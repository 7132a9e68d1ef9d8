/*
 * Carries an aura absorption call: the request names one target piece together with the items and
 * owned pieces sent along, and the response returns what changed.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentAuraAbsorptionRequest : ApiRequest<EquipmentAuraAbsorptionRequest, EquipmentAuraAbsorptionResponse>
{
    public int[] item_ids = [];
    public int[] player_equipment_ids = [];
    public int target_player_equipment_id;

    public override string GetPath => "/api/equipment/aura/absorption";
}

public sealed partial class EquipmentAuraAbsorptionResponse : ApiResponse<EquipmentAuraAbsorptionRequest, EquipmentAuraAbsorptionResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// Only ids come back for removed pieces, whereas changed ones arrive as full records in
    /// updated_equipments.
    /// </summary>
    public int[] deleted_player_equipment_ids = [];
    public bool is_aura_level_up;
    public EquipmentEquipment[] updated_equipments = [];
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_sub_unit = new();
}
