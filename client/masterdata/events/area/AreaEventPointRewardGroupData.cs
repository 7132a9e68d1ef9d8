/*
 * Ties a point threshold to an area event through AreaEventId. It carries no items itself; reward
 * rows refer to a group by ID.
 */
namespace MasterData;

/// <summary>One point threshold of an area event.</summary>
public sealed partial class AreaEventPointRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*area_event.xlsx#ポイント到達報酬グループ";

    public int Id { get; } = row.Int();
    public int AreaEventId { get; } = row.Int();
    public int Point { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
