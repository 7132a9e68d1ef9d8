/*
 * Fetches the special designs on offer with a request that has no parameters, returning them as
 * equipment records.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentSpecialDesignRequest : ApiRequest<EquipmentSpecialDesignRequest, EquipmentSpecialDesignResponse>
{
    public override string GetPath => "/api/equipment/special_design";
}

public sealed partial class EquipmentSpecialDesignResponse : ApiResponse<EquipmentSpecialDesignRequest, EquipmentSpecialDesignResponse>
{
    public EquipmentEquipment[] special_equipments = [];
}
