/*
 * Refreshes the equipment design with a request that has no parameters, and returns the same kind
 * of data as EquipmentDesignResponse plus the item changes.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentDesignRefreshRequest : ApiRequest<EquipmentDesignRefreshRequest, EquipmentDesignRefreshResponse>
{
    public override string GetPath => "/api/equipment/design/refresh";
}

public sealed partial class EquipmentDesignRefreshResponse : ApiResponse<EquipmentDesignRefreshRequest, EquipmentDesignRefreshResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public EquipmentEquipment equipment = new();
    public int make_result_type;
    /// <summary>
    /// Replaces the counters last read from EquipmentDesignResponse.
    /// </summary>
    public EquipmentRemakeInfo remake_info = new();
    public ItemUpdatedItem[] updated_items = [];
}
