/*
 * Sends two separate lists of grade types for automatic disposal after bulk battles, one for
 * remaking and one for selling; the response declares no fields of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentBulkBattleAutoDisposalRequest
    : ApiRequest<EquipmentBulkBattleAutoDisposalRequest, EquipmentBulkBattleAutoDisposalResponse>
{
    public int[] remake_grade_types = [];
    public int[] sale_grade_types = [];

    public override string GetPath => "/api/equipment/bulk_battle/auto_disposal";
}

public sealed partial class EquipmentBulkBattleAutoDisposalResponse
    : ApiResponse<EquipmentBulkBattleAutoDisposalRequest, EquipmentBulkBattleAutoDisposalResponse>;
