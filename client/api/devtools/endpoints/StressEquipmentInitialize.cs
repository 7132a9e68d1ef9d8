/*
 * Sends an equipment_flagment_id to /api/stress/equipment/initialize and receives the ids of
 * equipment of the same type, an empty array until filled.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressEquipmentInitializeRequest
    : ApiRequest<StressEquipmentInitializeRequest, StressEquipmentInitializeResponse>
{
    public int equipment_flagment_id;

    public override string GetPath => "/api/stress/equipment/initialize";
}

public sealed partial class StressEquipmentInitializeResponse
    : ApiResponse<StressEquipmentInitializeRequest, StressEquipmentInitializeResponse>
{
    public int[] same_type_equipment_ids = [];
}
