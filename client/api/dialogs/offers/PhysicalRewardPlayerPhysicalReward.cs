/*
 * Resolves the three lists of reward ids into master data rows on first read.
 */
namespace Korvane.Network.Apis;

/// <summary>Each list is as long as that of its ids, with null for a missing row.</summary>
public partial class PhysicalRewardPlayerPhysicalReward
{
    /// <summary>
    /// Cached on first read, so ids changed afterwards are not picked up; the two lists below
    /// behave alike.
    /// </summary>
    public OverallRankingPhysicalRewardData?[] OverallRankingPhysicalRewards =>
        field ??= Rows(MasterDataManager.Current.OverallRankingPhysicalReward, overall_ranking_physical_reward_ids);

    public BestCharacterRankingPhysicalRewardData?[] BestCharacterRankingPhysicalRewards =>
        field ??= Rows(MasterDataManager.Current.BestCharacterRankingPhysicalReward, best_character_ranking_physical_reward_ids);

    public LotteryPhysicalRewardData?[] LotteryPhysicalRewards =>
        field ??= Rows(MasterDataManager.Current.LotteryPhysicalReward, lottery_physical_reward_ids);

    /// <summary>
    /// Keeps the order of the ids, so indexes match: ids 3 and 9 with no row 9 give row 3, then
    /// null.
    /// </summary>
    static T?[] Rows<T>(IEnumerable<T> table, int[] ids) where T : class, IMasterData =>
        [.. ids.Select(id => table.FirstOrDefaultWithErrorLog(id))];
}
