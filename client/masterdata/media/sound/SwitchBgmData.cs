/*
 * Describes one switchable piece of background music by shown name, file, period and region. The
 * period and region are only stored here; whoever lists the pieces must apply them.
 */
namespace MasterData;

public sealed partial class SwitchBgmData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///sound/*sound.xlsx#switch_bgm";

    public int Id { get; } = row.Int();
    public string ViewName { get; } = row.String();
    public string FileName { get; } = row.String();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();

    string IMasterData.TableName => TableName;
}
