/*
 * Keeps one mission pass campaign, replaced whole or only in its received reward ids; asking for
 * the rewards of a step that the campaign lacks gives an empty array, so callers need no null
 * check.
 */
namespace Korvane.Network.Entities;

/// <summary>The mission pass that the player looked at last.</summary>
public sealed class MissionPassEntity(MissionPassCampaign campaign) : Entity<MissionPassEntity>
{
    public MissionPassCampaign Campaign { get; private set; } = campaign;

    public void Update(MissionPassCampaign updated) => Campaign = updated;

    public void UpdateReceivedRewardIds(MissionPassReceiveRewardResponse response) =>
        Campaign.received_reward_ids = response.received_reward_ids;

    public MissionPassReward[] GetRewards(int stepId) => Campaign.steps.FirstWith(step => step.step_id, stepId)?.rewards ?? [];
}
