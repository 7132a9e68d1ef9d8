/*
 * Sells the owned pieces listed by id, with the same reply fields as the sale by grade type.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentSalePlayerEquipmentIdsRequest
    : ApiRequest<EquipmentSalePlayerEquipmentIdsRequest, EquipmentSalePlayerEquipmentIdsResponse>
{
    /// <summary>
    /// These are player equipment ids, which name single owned pieces, and not equipment_id values.
    /// </summary>
    public int[] player_equipment_ids = [];

    public override string GetPath => "/api/equipment/sale/player_equipment_ids";
}

public sealed partial class EquipmentSalePlayerEquipmentIdsResponse
    : ApiResponse<EquipmentSalePlayerEquipmentIdsRequest, EquipmentSalePlayerEquipmentIdsResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int[] deleted_player_equipment_ids = [];
    public ItemUpdatedItem[] updated_items = [];
}
