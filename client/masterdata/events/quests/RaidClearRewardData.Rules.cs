/*
 * Exposes a raid clear reward through the shared interface and corrects its quantity by level only
 * when the row asks for it.
 */
namespace MasterData;

public sealed partial class RaidClearRewardData : IGameEventReward
{
    int IGameEventReward.RewardGroupId => ClearRewardGroupId;
    bool IGameEventReward.IsFeature => IsFeatureReward;

    public int CorrectedItemQuantity(int correctionGroupId, int promotionLevel) => IsRaidLevelCorrectApplied
        ? this.Correct(ItemQuantity, Tables.RaidQuestLevelCorrection, correctionGroupId, promotionLevel)
        : ItemQuantity;
}
