/*
 * Holds an area's columns, read in property order.
 */
namespace MasterData;

/// <summary>One area of an area event.</summary>
public sealed partial class AreaEventAreaData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*area_event.xlsx#エリア";

    public int Id { get; } = row.Int();
    public int AreaEventId { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public int DisplayOrder { get; } = row.Int();
    /// <summary>
    /// IsViewable tests this start and IsOpen tests OpenableAt, each on its own, so an area can be
    /// on show before it opens.
    /// </summary>
    public DateTimeOffset ViewableAt { get; } = row.Date();
    public DateTimeOffset OpenableAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
