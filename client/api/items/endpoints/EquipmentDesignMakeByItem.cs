/*
 * Makes equipment by spending a consumable, chosen by its effect type and not by an item id, in a
 * given quantity.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentDesignMakeByItemRequest
    : ApiRequest<EquipmentDesignMakeByItemRequest, EquipmentDesignMakeByItemResponse>
{
    public int consumable_item_effect_type;
    public int quantity;

    public override string GetPath => "/api/equipment/design/make_by_item";
}

public sealed partial class EquipmentDesignMakeByItemResponse
    : ApiResponse<EquipmentDesignMakeByItemRequest, EquipmentDesignMakeByItemResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// An array, where the plain design make returns single records.
    /// </summary>
    public EquipmentEquipment[] equipments = [];
    public ItemUpdatedItem[] updated_items = [];
}
