/*
 * Monthly bonus state; received_days lists day numbers, which are compared with target_day.
 */
namespace Korvane.Network.Apis;

public sealed partial class LoginBonusMonthlyLoginBonus
{
    public int compensated_count;
    public bool is_received;
    public int monthly_login_bonus_type;
    public int[] received_days = [];
    public int target_day;
}
