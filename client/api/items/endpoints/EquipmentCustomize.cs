/*
 * Customizes one owned piece by a numeric type, with a list of attributes to keep locked, and
 * returns the piece as a full record.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentCustomizeRequest : ApiRequest<EquipmentCustomizeRequest, EquipmentCustomizeResponse>
{
    public int customize_type;
    /// <summary>
    /// Starts as an empty array, meaning no attribute is locked.
    /// </summary>
    public int[] locked_attributes = [];
    public int player_equipment_id;

    public override string GetPath => "/api/equipment/customize";
}

public sealed partial class EquipmentCustomizeResponse : ApiResponse<EquipmentCustomizeRequest, EquipmentCustomizeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public EquipmentEquipment equipment = new();
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_sub_unit = new();
}
