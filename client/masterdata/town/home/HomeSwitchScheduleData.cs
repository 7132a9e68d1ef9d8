/*
 * Builds one scheduled background from its columns in declaration order: a movie path, an effect
 * flag, a period and a region. It only holds the period and region; it does not test them itself.
 */
namespace MasterData;

/// <summary>A scheduled home background.</summary>
public sealed partial class HomeSwitchScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///home/*home.xlsx#ホーム切り替え";

    public int Id { get; } = row.Int();
    public string MoviePath { get; } = row.String();
    public bool EnabledEffect { get; } = row.Bool();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();

    string IMasterData.TableName => TableName;
}
