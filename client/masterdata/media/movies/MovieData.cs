/*
 * Reads one movie row; its public Id, Path, Number, Name and IsSettableHome also fulfil IMovie, so
 * renaming one breaks that contract.
 */
namespace MasterData;

public sealed partial class MovieData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///movie/*movie.xlsx#movie";

    public int Id { get; } = row.Int();
    public string Number { get; } = row.String();
    public MovieType MovieType { get; } = row.Enum<MovieType>();
    public int TargetId { get; } = row.Int();
    public string Path { get; } = row.String();
    public string ThumbnailId { get; } = row.String();
    /// <summary>
    /// Translated on each read from the words kept in the backing field, unlike Path and Number,
    /// which are returned as read.
    /// </summary>
    public string Name { get => Tables.Translate(field); } = row.Words();
    public string Description { get => Tables.Translate(field); } = row.Words();
    public DateTimeOffset StartAt { get; } = row.Date();
    public bool IsSettableHome { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
