/*
 * Master row for the period of limited missions; mission groups refer to it, so their missions
 * share its dates.
 */
namespace MasterData;

public sealed partial class LimitedMissionScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#期間限定ミッションスケジュール";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
