/*
 * Exchanges a quantity of one kind of equipment fragment; the reply has no fragment list, only
 * item changes and achieved missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentFragmentChangeRequest : ApiRequest<EquipmentFragmentChangeRequest, EquipmentFragmentChangeResponse>
{
    public int change_quantity;
    public int equipment_fragment_id;

    public override string GetPath => "/api/equipment/fragment/change";
}

public sealed partial class EquipmentFragmentChangeResponse : ApiResponse<EquipmentFragmentChangeRequest, EquipmentFragmentChangeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemUpdatedItem[] updated_items = [];
}
