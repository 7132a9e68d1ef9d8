/*
 * Fetches one campaign's missions by schedule id; OnFinishResponse updates the mission lists and
 * then the instant missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionCampaignListRequest : ApiRequest<MissionCampaignListRequest, MissionCampaignListResponse>
{
    public int schedule_id;

    public override string GetPath => "/api/mission/campaign/list";
}

public sealed partial class MissionCampaignListResponse : ApiResponse<MissionCampaignListRequest, MissionCampaignListResponse>
{
    public MissionListCampaign campaign = new();
}
