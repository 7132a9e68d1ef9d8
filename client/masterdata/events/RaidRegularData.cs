/*
 * Holds a regular raid's columns, read in property order; its opening hours come from a table that
 * all regular raids share.
 */
namespace MasterData;

/// <summary>One regular raid.</summary>
public sealed partial class RaidRegularData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/regular_raid.xlsx#通常レイド";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int DisplayOrder { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
