/*
 * Holds one reward item for reaching a point total; rows that share a PointRewardGroupId are
 * handed out together.
 */
namespace MasterData;

/// <summary>One item of a point threshold.</summary>
public sealed partial class RaidBossPointRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#ポイント到達報酬詳細";

    /// <summary>
    /// Initializers run from top to bottom, which makes this the column order.
    /// </summary>
    public int Id { get; } = row.Int();
    public int PointRewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
