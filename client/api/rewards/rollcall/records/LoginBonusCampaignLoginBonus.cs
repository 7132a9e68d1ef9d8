/*
 * Day reached in a campaign bonus, and whether it was received.
 */
namespace Korvane.Network.Apis;

public sealed partial class LoginBonusCampaignLoginBonus
{
    public int campaign_login_bonus_id;
    public int day;
    public bool is_received;
}
