/*
 * Master row for one season; the end is not stored but derived from StartDate and TotalWeekNumber.
 */
namespace MasterData;

public sealed partial class MultiPvpSeasonData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp.xlsx#シーズン";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The backing field keeps the raw words; translation runs on each read.
    /// </summary>
    public string Title { get => Tables.Translate(field); } = row.Words();
    public int TotalWeekNumber { get; } = row.Int();
    public DateTimeOffset StartDate { get; } = row.Date();
    public bool IsOtherUnitInfoHide { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
