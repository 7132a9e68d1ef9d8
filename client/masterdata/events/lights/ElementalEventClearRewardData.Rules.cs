/*
 * Exposes a clear reward through the shared interface and works out its quantity.
 */
namespace MasterData;

public sealed partial class ElementalEventClearRewardData : IGameEventReward
{
    int IGameEventReward.RewardGroupId => ClearRewardGroupId;
    bool IGameEventReward.IsFeature => IsFeatureReward;

    /// <summary>
    /// Rows not flagged for level correction ignore both arguments and return the plain quantity.
    /// </summary>
    public int CorrectedItemQuantity(int correctionGroupId, int promotionLevel) => IsAppliedLevelCorrect
        ? this.Correct(ItemQuantity, Tables.ElementalEventLevelCorrection, correctionGroupId, promotionLevel)
        : ItemQuantity;
}
