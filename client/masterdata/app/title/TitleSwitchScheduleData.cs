/*
 * Reads one entry of the title switch schedule: two names, the period and the region it is limited
 * to. ApplicationRegionExtensions treats the region none as no limit.
 */
namespace MasterData;

public sealed partial class TitleSwitchScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///*title.xlsx#タイトル切り替え";

    public int Id { get; } = row.Int();
    public string LayerName { get; } = row.String();
    public string IndicatorName { get; } = row.String();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();

    string IMasterData.TableName => TableName;
}
