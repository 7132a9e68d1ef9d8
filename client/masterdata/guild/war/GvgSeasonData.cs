/*
 * Holds a season's titles, start and length in weeks. No end date is stored: the rules half
 * computes it from StartDate and TotalWeekNumber, so changing either moves the end.
 */
namespace MasterData;

/// <summary>One guild-war season.</summary>
public sealed partial class GvgSeasonData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#シーズン";

    public int Id { get; } = row.Int();
    public string Title { get => Tables.Translate(field); } = row.Words();
    public string TitleSuffix { get => Tables.Translate(field); } = row.Words();
    public int TotalWeekNumber { get; } = row.Int();
    public DateTimeOffset StartDate { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
