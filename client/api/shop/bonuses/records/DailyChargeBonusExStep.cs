/*
 * Carries one day's reward groups; day is compared with current_step_day.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusExStep
{
    public int day;
    public DailyChargeBonusExRewardGroup[] reward_groups = [];
    public int step_id;
}
