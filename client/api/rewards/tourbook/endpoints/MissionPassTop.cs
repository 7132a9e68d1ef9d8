/*
 * Loads one mission pass campaign with its steps, plus a flag for charge rewards that are still
 * waiting to be received.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionPassTopRequest : ApiRequest<MissionPassTopRequest, MissionPassTopResponse>
{
    public int campaign_id;

    public override string GetPath => "/api/mission_pass/top";
}

public sealed partial class MissionPassTopResponse : ApiResponse<MissionPassTopRequest, MissionPassTopResponse>
{
    public MissionPassCampaign campaign = new();
    public bool has_unreceived_charge_rewards;
}
