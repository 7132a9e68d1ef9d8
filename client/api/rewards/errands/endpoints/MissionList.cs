/*
 * Fetches daily, limited and main missions in one call; OnFinishResponse stores the whole response
 * and passes main on separately.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListRequest : ApiRequest<MissionListRequest, MissionListResponse>
{
    public override string GetPath => "/api/mission/list";
}

public sealed partial class MissionListResponse : ApiResponse<MissionListRequest, MissionListResponse>
{
    public MissionListDaily daily = new();
    public MissionListLimited limited = new();
    public MissionListMain main = new();
}
