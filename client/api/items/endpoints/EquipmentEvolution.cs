/*
 * Evolves one owned piece to a chosen equipment level id, using the listed items.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentEvolutionRequest : ApiRequest<EquipmentEvolutionRequest, EquipmentEvolutionResponse>
{
    /// <summary>
    /// Refers to a level id, as equipment_level_id does in EquipmentEquipment, and is a different
    /// number from grow_level.
    /// </summary>
    public int destination_equipment_level_id;
    public int player_equipment_id;
    public ItemEntity[] use_items = [];

    public override string GetPath => "/api/equipment/evolution";
}

public sealed partial class EquipmentEvolutionResponse : ApiResponse<EquipmentEvolutionRequest, EquipmentEvolutionResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public EquipmentEquipment equipment = new();
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_sub_unit = new();
}
