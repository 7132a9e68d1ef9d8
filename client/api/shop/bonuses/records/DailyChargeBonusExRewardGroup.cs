/*
 * Carries one reward of a day; its reward_index points to the threshold in required_paid_coins.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusExRewardGroup
{
    public bool is_achieved;
    public bool is_reward_received;
    public ItemEntity reward = new();
    public int reward_group_id;
    public int reward_index;
}
