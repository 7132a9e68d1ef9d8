/*
 * Carries the campaign's raw values. current_step_day is matched with a step's day, 0 meaning
 * none, and the two gained amounts are added up as TodayPaidCoin.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusExCampaign
{
    public int banner_resource_id;
    public int campaign_id;
    public int current_step_day;
    public string end_at = "";
    public int gained_paid_hime_today;
    public int gained_paid_oshi_today;
    public string name = "";
    public DailyChargeBonusExRequiredPaidCoin[] required_paid_coins = [];
    public string start_at = "";
    public DailyChargeBonusExStep[] steps = [];
}
