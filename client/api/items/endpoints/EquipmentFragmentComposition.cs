/*
 * Composes a piece of equipment from one kind of fragment; the request has no quantity, and the
 * reply holds exactly one inserted piece next to the item changes.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentFragmentCompositionRequest
    : ApiRequest<EquipmentFragmentCompositionRequest, EquipmentFragmentCompositionResponse>
{
    public int equipment_fragment_id;

    public override string GetPath => "/api/equipment/fragment/composition";
}

public sealed partial class EquipmentFragmentCompositionResponse
    : ApiResponse<EquipmentFragmentCompositionRequest, EquipmentFragmentCompositionResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public EquipmentEquipment inserted_equipment = new();
    public ItemUpdatedItem[] updated_items = [];
}
