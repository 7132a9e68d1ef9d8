/*
 * Holds the reward part of the home answer, with last_lotted_at kept as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class HomeRewardHomeReward
{
    public string last_lotted_at = "";
    public int receivable_home_reward_id;
}
