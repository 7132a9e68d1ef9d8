/*
 * Holds one page of a set: EncoreEventTipsId names the set, Page gives the position and ResourceId
 * selects the image.
 */
namespace MasterData;

/// <summary>One page of a tips set.</summary>
public sealed partial class RaidEncoreEventTipsPageData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*encore_event.xlsx#TIPSページ";

    public int Id { get; } = row.Int();
    public int EncoreEventTipsId { get; } = row.Int();
    public int ResourceId { get; } = row.Int();
    public int Page { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
