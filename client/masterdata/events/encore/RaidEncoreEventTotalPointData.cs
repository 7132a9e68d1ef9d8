/*
 * Holds one total-point mark of an encore event; the items granted for it are separate rows that
 * carry its Id as TotalPointId.
 */
namespace MasterData;

/// <summary>One total-point threshold of an event.</summary>
public sealed partial class RaidEncoreEventTotalPointData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*encore_event.xlsx#累計ポイント";

    public int Id { get; } = row.Int();
    public int EncoreEventId { get; } = row.Int();
    public int TotalPoint { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
