/*
 * Master row that gives limited missions their shared schedule and sort order; missions point here
 * through MissionGroupId.
 */
namespace MasterData;

public sealed partial class LimitedMissionGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#期間限定ミッショングループ";

    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    public int SortOrder { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
