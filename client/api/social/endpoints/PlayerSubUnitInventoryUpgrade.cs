/*
 * Enlarges the unit inventory; the request tells the addition, the present added count, the item
 * to consume and the current item state. The reply's updated maximum and added count go to the
 * player entity together on finishing, after items and missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerSubUnitInventoryUpgradeRequest
    : ApiRequest<PlayerSubUnitInventoryUpgradeRequest, PlayerSubUnitInventoryUpgradeResponse>
{
    public int additional_max_unit_inventory_count;
    public ItemEntity consume_item_info = new();
    public int current_add_max_unit_inventory_count;
    public ItemEntity current_item_info = new();

    public override string GetPath => "/api/player/sub_unit_inventory/upgrade";
}

public sealed partial class PlayerSubUnitInventoryUpgradeResponse
    : ApiResponse<PlayerSubUnitInventoryUpgradeRequest, PlayerSubUnitInventoryUpgradeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int updated_add_max_unit_inventory_count;
    public ItemUpdatedItem[] updated_items = [];
    public int updated_max_unit_inventory_count;
}
