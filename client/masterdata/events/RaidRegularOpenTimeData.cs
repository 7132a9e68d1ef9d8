/*
 * Stores opening hours as plain hours and minutes without a date or raid id; the other part of the
 * class turns them into times of the current day.
 */
namespace MasterData;

/// <summary>One daily opening window, valid for every regular raid.</summary>
public sealed partial class RaidRegularOpenTimeData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/regular_raid.xlsx#公演時間";

    public int Id { get; } = row.Int();
    public int StartHour { get; } = row.Int();
    public int StartMinute { get; } = row.Int();
    public int EndHour { get; } = row.Int();
    public int EndMinute { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
