/*
 * Day reached in a comeback bonus, and whether it was received.
 */
namespace Korvane.Network.Apis;

public sealed partial class LoginBonusComebackLoginBonus
{
    public int comeback_login_bonus_id;
    public int day;
    public bool is_received;
}
