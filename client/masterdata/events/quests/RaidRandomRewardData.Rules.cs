/*
 * Lets a random reward be used as an IGameEventReward.
 */
namespace MasterData;

public sealed partial class RaidRandomRewardData : IGameEventReward
{
    int IGameEventReward.RewardGroupId => RandomRewardGroupId;
    bool IGameEventReward.IsFeature => false;

    /// <summary>
    /// Ignores both arguments, so level corrections leave the quantity as loaded.
    /// </summary>
    public int CorrectedItemQuantity(int correctionGroupId, int promotionLevel) => ItemQuantity;
}
