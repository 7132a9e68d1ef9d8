/*
 * Holds only an ID, which gives the reward items of a group a row to refer to.
 */
namespace MasterData;

/// <summary>The list of stage reward groups.</summary>
public sealed partial class TowerStageRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*tower.xlsx#報酬グループ";

    public int Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
