namespace MasterData;

/// <summary>One item of a group of rewards; the group knows the range of places.</summary>
public abstract class RaidBossRewardDetailRow(ColumnReader row) : MasterRow(row), IGameEventRankingEventReward
{
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    int IGameEventRankingEventReward.FromRanking => 0;
    int IGameEventRankingEventReward.ToRanking => 0;
    ItemType IGameEventRankingEventReward.RewardType => ItemType;
    int IGameEventRankingEventReward.RewardId => ItemId;
    int IGameEventRankingEventReward.RewardQuantity => ItemQuantity;
}
