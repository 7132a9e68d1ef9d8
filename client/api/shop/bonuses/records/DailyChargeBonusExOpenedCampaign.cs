/*
 * Carries an open campaign's id, end time and badge flag, without its steps.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusExOpenedCampaign
{
    public int campaign_id;
    public string end_at = "";
    public bool is_show_badge;
    public int resource_id;
}
