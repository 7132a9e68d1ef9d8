/*
 * Describes one medal kind with its texts, category and period. Text, number and date columns are
 * mixed, so a new property must go at the place of its column.
 */
namespace MasterData;

public sealed partial class MedalData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///medal/*medal.xlsx#メダル";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The key is stored; the text is looked up on each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int ThumbnailId { get; } = row.Int();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public MedalCategoryType CategoryType { get; } = row.Enum<MedalCategoryType>();
    public int Order { get; } = row.Int();
    /// <summary>
    /// Bounds the period together with EndAt in IsWithinPeriod.
    /// </summary>
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();

    string IMasterData.TableName => TableName;
}
