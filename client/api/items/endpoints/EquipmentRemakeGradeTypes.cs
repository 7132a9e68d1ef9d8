/*
 * Remakes equipment chosen by grade type instead of by piece, so the request can't tell which
 * pieces will go.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentRemakeGradeTypesRequest
    : ApiRequest<EquipmentRemakeGradeTypesRequest, EquipmentRemakeGradeTypesResponse>
{
    public int[] grade_types = [];

    public override string GetPath => "/api/equipment/remake/grade_types";
}

public sealed partial class EquipmentRemakeGradeTypesResponse
    : ApiResponse<EquipmentRemakeGradeTypesRequest, EquipmentRemakeGradeTypesResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// The caller learns here which pieces were used up; new ones are in inserted_equipments.
    /// </summary>
    public int[] deleted_player_equipment_ids = [];
    public EquipmentEquipment[] inserted_equipments = [];
    public ItemUpdatedItem[] updated_items = [];
}
