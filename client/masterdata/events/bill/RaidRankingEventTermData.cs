namespace MasterData;

/// <summary>One term of a ranking event.</summary>
public sealed partial class RaidRankingEventTermData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#ランキングイベント期間";

    public int Id { get; } = row.Int();
    public int RankingEventId { get; } = row.Int();
    public RankingTermType TermType { get; } = row.Enum<RankingTermType>();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public ItemType ChallengeCountAdditionalItemType { get; } = row.Enum<ItemType>();
    public int ChallengeCountAdditionalItemId { get; } = row.Int();
    public bool EnableChallengeCountByCoin { get; } = row.Bool();
    public int RewardReceivingPointCondition { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int EventItemId { get; } = row.Int();

    /// <summary>Linked shop menu, 0 for none.</summary>
    public int ShopMenuId { get; } = row.Int();

    /// <summary>Linked gacha menu, 0 for none.</summary>
    public int GachaMenuId { get; } = row.Int();

    public string EventDescInformationId { get; } = row.String();
    public string RewardInformationId { get; } = row.String();

    /// <summary>Shop menu of the ranking event, 0 for none.</summary>
    public int RankingShopMenuId { get; } = row.Int();

    /// <summary>Linked limited gacha, 0 for none.</summary>
    public int LimitedGachaId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
