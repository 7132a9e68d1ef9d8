/*
 * Makes special designs in one call, each entry giving an equipment id and how many to make.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentSpecialDesignMakeRequest
    : ApiRequest<EquipmentSpecialDesignMakeRequest, EquipmentSpecialDesignMakeResponse>
{
    public EquipmentMakeSpecialDesign[] special_equipments = [];

    public override string GetPath => "/api/equipment/special_design/make";
}

public sealed partial class EquipmentSpecialDesignMakeResponse
    : ApiResponse<EquipmentSpecialDesignMakeRequest, EquipmentSpecialDesignMakeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// Holds full records for the new pieces, while the request uses the smaller
    /// EquipmentMakeSpecialDesign type.
    /// </summary>
    public EquipmentEquipment[] inserted_equipments = [];
    public ItemUpdatedItem[] updated_items = [];
}
