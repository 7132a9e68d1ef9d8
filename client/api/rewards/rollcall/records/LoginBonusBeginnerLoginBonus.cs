/*
 * Day reached in a beginner bonus, and whether it was received.
 */
namespace Korvane.Network.Apis;

public sealed partial class LoginBonusBeginnerLoginBonus
{
    public int beginner_login_bonus_id;
    public int day;
    public bool is_received;
}
