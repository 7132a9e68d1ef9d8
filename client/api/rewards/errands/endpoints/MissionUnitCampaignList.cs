/*
 * Fetches the opened unit campaigns without parameters; their schedule ids lead to the game data
 * and to the detail call.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionUnitCampaignListRequest : ApiRequest<MissionUnitCampaignListRequest, MissionUnitCampaignListResponse>
{
    public override string GetPath => "/api/mission/unit_campaign/list";
}

public sealed partial class MissionUnitCampaignListResponse : ApiResponse<MissionUnitCampaignListRequest, MissionUnitCampaignListResponse>
{
    public MissionListOpenedUnitCampaign[] campaigns = [];
}
