/*
 * Master row for one campaign mission run: its kind, its period and the resources used to show it.
 */
namespace MasterData;

public sealed partial class CampaignMissionScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#キャンペーンミッションスケジュール";

    public int Id { get; } = row.Int();
    public CampaignMissionType CampaignType { get; } = row.Enum<CampaignMissionType>();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public int ResourceId { get; } = row.Int();
    /// <summary>
    /// Separate from ResourceId, so the home button can have its own art.
    /// </summary>
    public int ResourceHomeButtonId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
