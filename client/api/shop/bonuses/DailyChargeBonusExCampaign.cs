/*
 * Works out claimable rewards and coin goals for a bonus in which the reward groups of a day refer
 * to shared thresholds by reward_index. ThresholdOf turns an index into coins for the other
 * methods, and the properties are computed on each read, so they follow UpdateReceivedReward at
 * once.
 */
namespace Korvane.Network.Apis;

/// <summary>Each day has several rewards, one for each threshold of coins bought on it.</summary>
public partial class DailyChargeBonusExCampaign
{
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(start_at);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    public bool CanReceiveAny => RewardGroups.Any(group => group.CanReceive);
    public bool IsAllReceived => !CanReceiveAny;
    public int TodayPaidCoin => gained_paid_hime_today + gained_paid_oshi_today;
    /// <summary>
    /// The cast to int? makes Max return null for an empty array instead of throwing, so the result
    /// is 0.
    /// </summary>
    public int MaxDays => steps.Max(step => (int?)step.day) ?? 0;
    public int MaxSteps => required_paid_coins.Max(threshold => (int?)threshold.reward_index) ?? 0;
    public int MaxRequiredCoin => ThresholdOf(MaxSteps);

    IEnumerable<DailyChargeBonusExRewardGroup> RewardGroups => steps.SelectMany(step => step.reward_groups);

    /// <summary>Today's next threshold; the highest when all are reached.</summary>
    public int RequirePaidCoinToday()
    {
        var today = steps.FirstWith(step => step.day, current_step_day)?.reward_groups ?? [];
        // With index 1 achieved and 2 and 3 open, the result is the threshold of index 2. If no
        // step matches today, the highest threshold is used as well.
        return ThresholdOf(today.Where(group => !group.is_achieved).Min(group => (int?)group.reward_index) ?? MaxSteps);
    }

    /// <summary>
    /// Index 0 stands for the start, before any threshold, and costs 0 coins.
    /// </summary>
    public int GetRequirePaidCoinByRewardIndex(int rewardIndex) => rewardIndex == 0 ? 0 : ThresholdOf(rewardIndex);

    public int[] CanReceiveRewardGroupIds() => [.. RewardGroups.Where(group => group.CanReceive).Select(group => group.reward_group_id)];

    /// <summary>
    /// Ended when no day is current, or when the last day's highest threshold has been bought
    /// today.
    /// </summary>
    public bool IsEndCampaignStep() => current_step_day == 0 || (current_step_day == MaxDays && TodayPaidCoin >= MaxRequiredCoin);

    public void UpdateReceivedReward(int[] rewardGroupIds)
    {
        // The query yields the groups held in steps themselves, so the flags set here last.
        foreach (var group in RewardGroups)
            group.is_reward_received |= rewardGroupIds.Contains(group.reward_group_id);
    }

    /// <summary>
    /// An index without a threshold gives 0.
    /// </summary>
    int ThresholdOf(int rewardIndex) =>
        required_paid_coins.FirstWith(threshold => threshold.reward_index, rewardIndex)?.required_paid_coin ?? 0;
}

public partial class DailyChargeBonusExRewardGroup
{
    public bool CanReceive => is_achieved && !is_reward_received;
}

public partial class DailyChargeBonusExOpenedCampaign
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}
