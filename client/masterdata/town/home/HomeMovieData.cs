/*
 * Builds one home movie from its columns in declaration order. Name translates its stored words on
 * each read, the period feeds IsValid, and AspectWidth and AspectHeight are combined into
 * AspectRatio by the other part of the class.
 */
namespace MasterData;

/// <summary>One home movie.</summary>
public sealed partial class HomeMovieData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///global_menu/*global_menu.xlsx#ホームムービー";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public string Path { get; } = row.String();
    public string ThumbnailId { get; } = row.String();
    public float StopSeekSeconds { get; } = row.Float();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public int AspectWidth { get; } = row.Int();
    public int AspectHeight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
