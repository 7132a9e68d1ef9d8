/*
 * Carries a draw's total fragment points and the item they concern.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaExecuteFragmentRewardInfo
{
    public int item_id;
    public int item_type;
    public int total_fragment_reward_point;
}
