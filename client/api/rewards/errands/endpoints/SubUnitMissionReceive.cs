/*
 * Claims the reward of a single sub unit mission. The response brings the changed items and the
 * unit itself, which OnFinishResponse applies before it announces the updated unit.
 */
namespace Korvane.Network.Apis;

public sealed partial class SubUnitMissionReceiveRequest : ApiRequest<SubUnitMissionReceiveRequest, SubUnitMissionReceiveResponse>
{
    public int sub_unit_mission_id;

    public override string GetPath => "/api/sub_unit_mission/receive";
}

public sealed partial class SubUnitMissionReceiveResponse : ApiResponse<SubUnitMissionReceiveRequest, SubUnitMissionReceiveResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_unit = new();
}
