/*
 * Asks for the current equipment design with a request that has no parameters; the reply holds a
 * single piece, a result type and the remake counters.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentDesignRequest : ApiRequest<EquipmentDesignRequest, EquipmentDesignResponse>
{
    public override string GetPath => "/api/equipment/design";
}

public sealed partial class EquipmentDesignResponse : ApiResponse<EquipmentDesignRequest, EquipmentDesignResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public EquipmentEquipment equipment = new();
    public int make_result_type;
    public EquipmentRemakeInfo remake_info = new();
}
