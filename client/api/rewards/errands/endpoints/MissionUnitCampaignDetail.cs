/*
 * Fetches one unit campaign by schedule id; OnFinishResponse hands only the campaign, not the
 * whole response, to the mission lists.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionUnitCampaignDetailRequest
    : ApiRequest<MissionUnitCampaignDetailRequest, MissionUnitCampaignDetailResponse>
{
    public int schedule_id;

    public override string GetPath => "/api/mission/unit_campaign/detail";
}

public sealed partial class MissionUnitCampaignDetailResponse
    : ApiResponse<MissionUnitCampaignDetailRequest, MissionUnitCampaignDetailResponse>
{
    public MissionListUnitCampaign campaign = new();
}
