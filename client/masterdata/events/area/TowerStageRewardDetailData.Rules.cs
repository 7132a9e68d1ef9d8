/*
 * Exposes a reward row through IGameEventReward and works out its final quantity.
 */
namespace MasterData;

public sealed partial class TowerStageRewardDetailData : IGameEventReward
{
    ItemType IGameEventReward.ItemType => (ItemType)ItemType;
    bool IGameEventReward.IsFeature => IsFeatureReward;

    /// <summary>
    /// Rows without the correction flag ignore both arguments and return the table quantity.
    /// </summary>
    public int CorrectedItemQuantity(int correctionGroupId, int promotionLevel) =>
        IsLevelCorrectApplied ? this.Correct(ItemQuantity, Tables.TowerLevelCorrection, correctionGroupId, promotionLevel) : ItemQuantity;
}
