/*
 * Holds one item and its quantity for a point reward. Rows with the same PointRewardGroupId belong
 * together, so a reward can give several items, and IReward exposes them to shared reward code.
 */
namespace MasterData;

/// <summary>One item of a point reward.</summary>
public sealed partial class AreaEventPointRewardData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///game_event/*area_event.xlsx#ポイント到達報酬";

    public int Id { get; } = row.Int();
    public int PointRewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    public bool IsFeatureReward { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
