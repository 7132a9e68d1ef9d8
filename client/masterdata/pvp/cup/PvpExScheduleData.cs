/*
 * Marks when a schedule begins. It has no end column: a later StartAt takes over.
 */
namespace MasterData;

public sealed partial class PvpExScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#PvP-EX日程";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
