/*
 * Remakes exactly the owned pieces listed in the request, with the same reply fields as the remake
 * by grade type.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentRemakePlayerEquipmentIdsRequest
    : ApiRequest<EquipmentRemakePlayerEquipmentIdsRequest, EquipmentRemakePlayerEquipmentIdsResponse>
{
    public int[] player_equipment_ids = [];

    public override string GetPath => "/api/equipment/remake/player_equipment_ids";
}

public sealed partial class EquipmentRemakePlayerEquipmentIdsResponse
    : ApiResponse<EquipmentRemakePlayerEquipmentIdsRequest, EquipmentRemakePlayerEquipmentIdsResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int[] deleted_player_equipment_ids = [];
    /// <summary>
    /// New pieces arrive as full records, while the removed ones are given by id only.
    /// </summary>
    public EquipmentEquipment[] inserted_equipments = [];
    public ItemUpdatedItem[] updated_items = [];
}
