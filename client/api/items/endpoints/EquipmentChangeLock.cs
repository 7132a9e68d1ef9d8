/*
 * Sends the wanted lock state for one owned piece; the response carries the piece's id and lock
 * state back in the same two fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentChangeLockRequest : ApiRequest<EquipmentChangeLockRequest, EquipmentChangeLockResponse>
{
    public bool is_lock;
    public int player_equipment_id;

    public override string GetPath => "/api/equipment/change_lock";
}

public sealed partial class EquipmentChangeLockResponse : ApiResponse<EquipmentChangeLockRequest, EquipmentChangeLockResponse>
{
    public bool is_lock;
    public int player_equipment_id;
}
