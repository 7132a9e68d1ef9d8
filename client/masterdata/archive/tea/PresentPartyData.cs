/*
 * Reads one present party: its period, its raid and the resource of its home button. A RaidType of
 * 0 means no raid, whatever RaidId holds.
 */
namespace MasterData;

public sealed partial class PresentPartyData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///present_party/*present_party.xlsx#お渡し会";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public RaidType RaidType { get; } = row.Enum<RaidType>();
    public int RaidId { get; } = row.Int();
    public int HomeButtonResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
