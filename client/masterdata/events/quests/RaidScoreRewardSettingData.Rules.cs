/*
 * Joins a score reward to its item and presents both as one IGameEventScoreReward.
 */
namespace MasterData;

public sealed partial class RaidScoreRewardSettingData : IGameEventScoreReward
{
    /// <summary>
    /// A found row is kept; a null is not, so a miss searches again.
    /// </summary>
    public RaidScoreRewardItemData? ItemData => field ??= Tables.RaidScoreRewardItem.FirstWith(row => row.ScoreRewardSettingId, Id);

    int IGameEventScoreReward.RewardGroupId => ScoreRewardGroupId;
    int IGameEventScoreReward.Turn => MaxTurn;
    ItemType IReward.ItemType => ItemData?.ItemType ?? 0;
    int IReward.ItemId => ItemData?.ItemId ?? 0;
    int IReward.ItemQuantity => ItemData?.ItemQuantity ?? 0;
}
