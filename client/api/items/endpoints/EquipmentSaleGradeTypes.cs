/*
 * Sells equipment chosen by grade type, so the sold pieces become known only from the reply.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentSaleGradeTypesRequest : ApiRequest<EquipmentSaleGradeTypesRequest, EquipmentSaleGradeTypesResponse>
{
    public int[] grade_types = [];

    public override string GetPath => "/api/equipment/sale/grade_types";
}

public sealed partial class EquipmentSaleGradeTypesResponse : ApiResponse<EquipmentSaleGradeTypesRequest, EquipmentSaleGradeTypesResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// Needed to drop the sold pieces, as the request holds no piece ids.
    /// </summary>
    public int[] deleted_player_equipment_ids = [];
    public ItemUpdatedItem[] updated_items = [];
}
