namespace MasterData;

/// <summary>One raid boss event.</summary>
public sealed partial class RaidBossData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#レイドボス";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset SingleStartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public DateTimeOffset RewardEndAt { get; } = row.Date();
    public int DisplayOrder { get; } = row.Int();
    public ItemType ChallengeCountAdditionalItemType { get; } = row.Enum<ItemType>();
    public int ChallengeCountAdditionalItemId { get; } = row.Int();
    public bool EnableChallengeCountByCoin { get; } = row.Bool();
    public int QuestId { get; } = row.Int();

    /// <summary>Quest of the single-mode battle; 0 when the boss has no single mode.</summary>
    public int SingleQuestId { get; } = row.Int();

    public ItemType PointItemType { get; } = row.Enum<ItemType>();
    public int PointItemId { get; } = row.Int();
    public int Point100PerDamageItemQuantity { get; } = row.Int();
    public int RaidBossAvatarLargeId { get; } = row.Int();
    public string VoicePack { get; } = row.String();

    /// <summary>Skeletal animation of the boss; 0 when the boss is shown as a still picture.</summary>
    public int RaidBossSkeletonId { get; } = row.Int();

    /// <summary>Linked shop menu, 0 for none.</summary>
    public int ShopMenuId { get; } = row.Int();

    public string EventDescInformationId { get; } = row.String();
    public ItemType EpicItemType { get; } = row.Enum<ItemType>();
    public int EpicItemId { get; } = row.Int();
    public string BgmFileName { get; } = row.String();

    string IMasterData.TableName => TableName;
}
