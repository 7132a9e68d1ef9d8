/*
 * Master row for a pickup mission period, with separate resources for its banner and its home
 * button; missions refer to it through ScheduleId.
 */
namespace MasterData;

public sealed partial class PickupMissionScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission_pickup.xlsx#ピックアップミッションスケジュール";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public int BannerResourceId { get; } = row.Int();
    public int HomeButtonResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
