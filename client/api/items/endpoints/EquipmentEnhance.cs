/*
 * Enhances one owned piece with the listed items; the request states both how many enhancements to
 * run and a level, as separate numbers.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentEnhanceRequest : ApiRequest<EquipmentEnhanceRequest, EquipmentEnhanceResponse>
{
    public int enhance_count;
    public int enhanced_level;
    public int player_equipment_id;
    public ItemEntity[] use_items = [];

    public override string GetPath => "/api/equipment/enhance";
}

public sealed partial class EquipmentEnhanceResponse : ApiResponse<EquipmentEnhanceRequest, EquipmentEnhanceResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// The whole piece comes back, so its stats need no recalculation from the request.
    /// </summary>
    public EquipmentEquipment equipment = new();
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_sub_unit = new();
}
