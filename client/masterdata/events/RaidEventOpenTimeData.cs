/*
 * Ties an opening period to one event raid; the base class handles the rest of the row.
 */
namespace MasterData;

public sealed partial class RaidEventOpenTimeData(ColumnReader row) : BaseGameEventOpenTimeData(row)
{
    public const string TableName = "xls:///game_event/*event_raid.xlsx#公演時間";

    public override int Id { get; } = row.Int();
    /// <summary>
    /// OpenTimesOf selects an event's rows by this id.
    /// </summary>
    public int EventRaidId { get; } = row.Int();

    protected override string GetTableName() => TableName;
}
