/*
 * Login bonus for a VIP level, and whether it was received.
 */
namespace Korvane.Network.Apis;

public sealed partial class LoginBonusVIPLoginBonus
{
    public bool is_received;
    public int vip_level;
}
