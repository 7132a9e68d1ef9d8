/*
 * Fetches the pickup missions of one schedule; OnFinishResponse hands the response to
 * PlayerMissionListEntity and nothing else.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionPickupListRequest : ApiRequest<MissionPickupListRequest, MissionPickupListResponse>
{
    public int schedule_id;

    public override string GetPath => "/api/mission/pickup/list";
}

public sealed partial class MissionPickupListResponse : ApiResponse<MissionPickupListRequest, MissionPickupListResponse>
{
    public MissionListPickup pickup = new();
}
