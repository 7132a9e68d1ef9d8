/*
 * Loads one campaign with its days, reward groups and coin thresholds, from which the goals for
 * today are computed.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusExTopRequest : ApiRequest<DailyChargeBonusExTopRequest, DailyChargeBonusExTopResponse>
{
    public int campaign_id;

    public override string GetPath => "/api/daily_charge_bonus_ex/top";
}

public sealed partial class DailyChargeBonusExTopResponse : ApiResponse<DailyChargeBonusExTopRequest, DailyChargeBonusExTopResponse>
{
    public DailyChargeBonusExCampaign campaign = new();
}
