/*
 * Fetches the campaign login bonuses without parameters; OnFinishResponse passes the response to
 * LoginBonusEntity if there is one.
 */
namespace Korvane.Network.Apis;

public sealed partial class LoginBonusCampaignRewardRequest : ApiRequest<LoginBonusCampaignRewardRequest, LoginBonusCampaignRewardResponse>
{
    public override string GetPath => "/api/login_bonus/campaign/reward";
}

public sealed partial class LoginBonusCampaignRewardResponse
    : ApiResponse<LoginBonusCampaignRewardRequest, LoginBonusCampaignRewardResponse>
{
    public LoginBonusCampaignLoginBonus[] campaign_login_bonus = [];
}
