namespace MasterData;

/// <summary>One item of a damage-ranking range.</summary>
public sealed partial class RaidBossDamageRankingRewardDetailData(ColumnReader row)
    : MasterRow(row), IMasterData, IGameEventRankingEventReward
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#殲滅戦ダメージランキング報酬詳細";

    public int Id { get; } = row.Int();
    public int DamageRankingRewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IGameEventRankingEventReward.FromRanking => 0;
    int IGameEventRankingEventReward.ToRanking => 0;
    ItemType IGameEventRankingEventReward.RewardType => ItemType;
    int IGameEventRankingEventReward.RewardId => ItemId;
    int IGameEventRankingEventReward.RewardQuantity => ItemQuantity;
}
