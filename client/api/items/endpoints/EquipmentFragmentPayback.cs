/*
 * Turns one owned piece back into fragments, the reverse direction of fragment composition.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentFragmentPaybackRequest : ApiRequest<EquipmentFragmentPaybackRequest, EquipmentFragmentPaybackResponse>
{
    public int player_equipment_id;

    public override string GetPath => "/api/equipment/fragment/payback";
}

public sealed partial class EquipmentFragmentPaybackResponse
    : ApiResponse<EquipmentFragmentPaybackRequest, EquipmentFragmentPaybackResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// An array even though the request names a single piece, as in the sale and remake replies.
    /// </summary>
    public int[] deleted_player_equipment_ids = [];
    public ItemUpdatedItem[] updated_items = [];
}
