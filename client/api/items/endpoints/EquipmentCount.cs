/*
 * Requests a larger equipment capacity, sending the wanted addition and the item cost next to the
 * current addition and item holding.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentCountRequest : ApiRequest<EquipmentCountRequest, EquipmentCountResponse>
{
    public int additional_max_equipment_count;
    public ItemEntity consume_item_info = new();
    public int current_add_max_equipment_count;
    public ItemEntity current_item_info = new();

    public override string GetPath => "/api/equipment/count";
}

public sealed partial class EquipmentCountResponse : ApiResponse<EquipmentCountRequest, EquipmentCountResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// The reply gives the added count and the maximum as two separate figures.
    /// </summary>
    public int add_equipment_count;
    public int max_equipment_count;
    public ItemUpdatedItem[] updated_items = [];
}
