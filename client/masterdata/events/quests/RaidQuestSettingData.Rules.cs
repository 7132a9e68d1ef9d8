/*
 * Turns the reward group ids of a quest setting into reward rows, as IGameEventQuestSetting asks.
 */
namespace MasterData;

public sealed partial class RaidQuestSettingData : IGameEventQuestSetting
{
    public IEnumerable<IGameEventReward> FirstClearRewards =>
        Tables.RaidClearReward.Where(row => row.ClearRewardGroupId == FirstClearRewardGroupId);

    /// <summary>
    /// Filters the same table as FirstClearRewards; a group id without rows gives an empty
    /// sequence.
    /// </summary>
    public IEnumerable<IGameEventReward> NormalClearRewards =>
        Tables.RaidClearReward.Where(row => row.ClearRewardGroupId == NormalClearRewardGroupId);

    public IEnumerable<IGameEventScoreReward> ScoreRewards =>
        Tables.RaidScoreRewardSetting.Where(row => row.ScoreRewardGroupId == ScoreRewardGroupId);
}
