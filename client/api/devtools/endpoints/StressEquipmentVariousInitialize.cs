/*
 * Calls /api/stress/equipment/various/initialize without fields of its own and receives separate
 * equipment ids for three uses: one piece for disassembly, with its fragment and quantity, and
 * lists for remake and sale.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressEquipmentVariousInitializeRequest
    : ApiRequest<StressEquipmentVariousInitializeRequest, StressEquipmentVariousInitializeResponse>
{
    public override string GetPath => "/api/stress/equipment/various/initialize";
}

public sealed partial class StressEquipmentVariousInitializeResponse
    : ApiResponse<StressEquipmentVariousInitializeRequest, StressEquipmentVariousInitializeResponse>
{
    public StressEquipmentVariousInitializeResponseDisassemblyEquipment disassembly_equipment = new();
    public int[] remake_player_equipment_ids = [];
    public int[] sale_player_equipment_ids = [];
}
