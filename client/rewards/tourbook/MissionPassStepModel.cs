/*
 * Turns a campaign into the values that the track draws. Of sorts the steps, works out the state
 * of each prize and the gauge of each step, and returns them as a snapshot. Later changes in the
 * campaign do not reach it, so TownMissionPassLayer calls Of again whenever it redraws.
 */
namespace Pellox.Town.MissionPass;

// Both travel on the Town's broker.
public readonly record struct ClickReceiveMessage(int[] RewardIds);
public readonly record struct MissionPassClickThumbnailMessage(bool IsPremiumReward, int StepId);

public sealed record MissionPassRewardModel(MissionPassReward Reward, bool IsReceived, bool CanReceive);

/// <summary>One step of the track, as the campaign stands now.</summary>
/// <param name="Reach">How far along this step's stretch of the track the points have come; its mark stands at a half.</param>
public sealed record MissionPassStepModel(int AchievePoint, MissionPassRewardModel[] Rewards, bool IsAchieved, bool IsPurchased,
    float Reach)
{
    public IEnumerable<int> ReceivableIds => Rewards.Where(model => model.CanReceive).Select(model => model.Reward.RewardId);
    public bool CanReceive => Rewards.Any(model => model.CanReceive);

    public static MissionPassStepModel[] Of(MissionPassCampaign campaign)
    {
        // The neighbour lookup below needs this order, as it takes index + 1 for the next higher
        // step and index - 1 for the next lower.
        var steps = campaign.steps.OrderBy(step => step.total_point).ToList();
        return [.. steps.Select((step, index) =>
        {
            var isAchieved = campaign.total_point >= step.total_point;
            var rewards = Array.ConvertAll(step.rewards, reward =>
            {
                var isReceived = campaign.received_reward_ids.Contains(reward.RewardId);
                return new MissionPassRewardModel(
                    reward, isReceived, CanReceive: isAchieved && !isReceived && (!reward.IsPremiumReward || campaign.is_purchased));
            });
            // A reached step measures towards the next one, an unreached step from the one before,
            // or from 0 if it is the first. With steps at 100 and 200 and 130 points, the first
            // gives .5 + 30/100 = .8 and the second .5 - 70/100, clamped to 0. A reached last step
            // has no neighbour, so its distance is 0 and its gauge full.
            var neighbour = steps.ElementAtOrDefault(isAchieved ? index + 1 : index - 1)?.total_point
                ?? (isAchieved ? step.total_point : 0);
            var distance = Math.Abs(neighbour - step.total_point);
            var reach = distance == 0 ? 1 : .5f + (float)(campaign.total_point - step.total_point) / distance;
            return new MissionPassStepModel(step.total_point, rewards, isAchieved, campaign.is_purchased, Math.Clamp(reach, 0, 1));
        })];
    }
}
