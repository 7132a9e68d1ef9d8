/*
 * Makes a piece from a design, sending the equipment id and a result type, and gets back two
 * separate equipment records.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentDesignMakeRequest : ApiRequest<EquipmentDesignMakeRequest, EquipmentDesignMakeResponse>
{
    public int equipment_id;
    public int result_type;

    public override string GetPath => "/api/equipment/design/make";
}

public sealed partial class EquipmentDesignMakeResponse : ApiResponse<EquipmentDesignMakeRequest, EquipmentDesignMakeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public EquipmentEquipment equipment = new();
    /// <summary>
    /// Kept apart from equipment, so read this one for the piece that was added.
    /// </summary>
    public EquipmentEquipment inserted_equipment = new();
    public int make_result_type;
    public ItemUpdatedItem[] updated_items = [];
}
