/*
 * Holds reward ids in three lists, one for each master data table that Rows searches.
 */
namespace Korvane.Network.Apis;

public sealed partial class PhysicalRewardPlayerPhysicalReward
{
    public int[] best_character_ranking_physical_reward_ids = [];
    public int[] lottery_physical_reward_ids = [];
    public int[] overall_ranking_physical_reward_ids = [];
    public int ranking_event_id;
    public string unique_id = "";
}
