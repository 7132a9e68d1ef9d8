/*
 * Answers which rewards an event quest offers. A quest holds only group ids, where 0 stands for no
 * reward, and the rewards are found by matching those ids in the reward tables. RandomRewards
 * narrows RandomRewardsAll for display.
 */
namespace MasterData;

public static class GameEventQuestSettingExtensions
{
    public static bool HasNormalReward(this IGameEventQuestSetting questSetting) => questSetting.NormalClearRewardGroupId != 0;

    public static bool HasScoreReward(this IGameEventQuestSetting questSetting) => questSetting.ScoreRewardGroupId != 0;

    public static bool HasRandomReward(this IGameEventQuestSetting questSetting) => questSetting.RandomUpperRewardGroupId != 0;

    /// <summary>
    /// The raid type picks the reward table, and the quest's group id picks the rows in it.
    /// </summary>
    public static IEnumerable<IGameEventReward> FirstClearRewards(this IGameEventQuestSetting questSetting, RaidType raidType) =>
        raidType.ClearRewardsAll().Where(reward => reward.RewardGroupId == questSetting.FirstClearRewardGroupId);

    /// <summary>
    /// Goes through two levels: an upper group with lower groups 70 and 71 yields the rewards of
    /// both, with duplicates kept.
    /// </summary>
    public static IEnumerable<IGameEventReward> RandomRewardsAll(this IGameEventQuestSetting questSetting) =>
        from rewardGroup in MasterDataManager.Current.RaidRandomRewardGroup
        where rewardGroup.RandomUpperRewardGroupId == questSetting.RandomUpperRewardGroupId
        join reward in MasterDataManager.Current.RaidRandomReward on rewardGroup.Id equals reward.RandomRewardGroupId
        select reward;

    /// <summary>The random rewards to show: no blanks, and each item once.</summary>
    public static IEnumerable<IGameEventReward> RandomRewards(this IGameEventQuestSetting questSetting) => questSetting.RandomRewardsAll()
        .Where(reward => reward.CorrectedItemQuantity(0, 0) != 0)
        .DistinctBy(reward => (reward.ItemType, reward.ItemId));
}
