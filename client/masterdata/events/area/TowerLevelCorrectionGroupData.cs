/*
 * Holds only an ID, which gives the correction steps of a group a row to refer to.
 */
namespace MasterData;

/// <summary>The list of tower correction groups.</summary>
public sealed partial class TowerLevelCorrectionGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*tower.xlsx#レベル補正グループ";

    public int Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
