/*
 * Master row that places a group of campaign missions under a schedule, a tab and a day number.
 */
namespace MasterData;

public sealed partial class CampaignMissionGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#キャンペーンミッショングループ";

    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    public int TabId { get; } = row.Int();
    public int Day { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
