/*
 * Master row holding the sort order that main missions of one group share.
 */
namespace MasterData;

public sealed partial class MainMissionGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#メインミッショングループ";

    public int Id { get; } = row.Int();
    public int SortOrder { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
