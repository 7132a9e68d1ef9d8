/*
 * Holds one item granted at a total-point mark; rows with the same TotalPointId belong to the same
 * mark, so one mark can grant several items.
 */
namespace MasterData;

/// <summary>One item of a total-point threshold.</summary>
public sealed partial class RaidEncoreEventTotalPointRewardData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///game_event/*encore_event.xlsx#累計ポイント報酬";

    /// <summary>
    /// Declaration order is column order here.
    /// </summary>
    public int Id { get; } = row.Int();
    public int TotalPointId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    public bool IsFeatureReward { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
