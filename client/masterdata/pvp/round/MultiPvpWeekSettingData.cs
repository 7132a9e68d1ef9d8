/*
 * Master row that assigns a map to one week of a season, so the map can change from week to week.
 */
namespace MasterData;

public sealed partial class MultiPvpWeekSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp.xlsx#週設定";

    public int Id { get; } = row.Int();
    public int SeasonId { get; } = row.Int();
    public int WeekNumber { get; } = row.Int();
    public int MapId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
