/*
 * Carries the campaign's raw values; is_achieved_today decides which step RequiredPointToday looks
 * at.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusCampaign
{
    public int campaign_id;
    public ConsumptionPointEntity consumption_point_info = new();
    public string end_at = "";
    public bool is_achieved_today;
    public string name = "";
    public string start_at = "";
    public DailyChargeBonusStep[] steps = [];
}
