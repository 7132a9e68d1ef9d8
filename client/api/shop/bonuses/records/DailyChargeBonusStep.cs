/*
 * Carries one day's goal and rewards; claiming goes by step_id, ordering by day.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusStep
{
    public int day;
    public bool is_achieved;
    public bool is_reward_received;
    public int required_consumption_point;
    public ItemEntity[] rewards = [];
    public int step_id;
}
