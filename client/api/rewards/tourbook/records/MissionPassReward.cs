/*
 * Carries one reward of a step; is_premium_reward separates premium rewards from the others.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionPassReward
{
    public bool is_premium_reward;
    public int item_id;
    public int item_quantity;
    public int item_type;
    public int reward_id;
    public int step_id;
}
