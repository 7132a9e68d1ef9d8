namespace MasterData;

/// <summary>One present bonus: spending an item raises drop rates.</summary>
public sealed partial class RaidRankingEventPresentBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#プレゼントボーナス";

    public int Id { get; } = row.Int();
    public int PresentBonusGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    /// <summary>Drop-rate increase as a fraction (0.5 = 50 %).</summary>
    public float DropUpRate { get; } = row.Float();

    public int LimitCount { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
