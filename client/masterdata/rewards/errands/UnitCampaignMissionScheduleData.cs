/*
 * Master row for a unit campaign's display order and banner; despite the name, it has no dates.
 */
namespace MasterData;

public sealed partial class UnitCampaignMissionScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#育成キャンペーンスケジュール";

    public int Id { get; } = row.Int();
    public int SortOrder { get; } = row.Int();
    public int BannerResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
