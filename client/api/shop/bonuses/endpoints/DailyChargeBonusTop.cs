/*
 * Loads one daily charge bonus campaign with its steps; whether today's goal is met comes inside
 * the campaign.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusTopRequest : ApiRequest<DailyChargeBonusTopRequest, DailyChargeBonusTopResponse>
{
    public int campaign_id;

    public override string GetPath => "/api/daily_charge_bonus/top";
}

public sealed partial class DailyChargeBonusTopResponse : ApiResponse<DailyChargeBonusTopRequest, DailyChargeBonusTopResponse>
{
    public DailyChargeBonusCampaign campaign = new();
}
