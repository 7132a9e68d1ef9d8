namespace MasterData;

/// <summary>One item of the reward for a range of places in one term.</summary>
public abstract class RankingEventRewardRow(ColumnReader row) : MasterRow(row), IGameEventRankingEventReward
{
    public RankingTermType TermType { get; } = row.Enum<RankingTermType>();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();
    public ItemType RewardType { get; } = row.Enum<ItemType>();
    public int RewardId { get; } = row.Int();
    public int RewardQuantity { get; } = row.Int();
    public bool VisibleRankingBorder { get; } = row.Bool();
}
