/*
 * Adds the event key to the window columns of the shared base class.
 */
namespace MasterData;

/// <summary>One opening window of a guild event.</summary>
public sealed partial class RaidGuildEventOpenTimeData(ColumnReader row) : BaseGameEventOpenTimeData(row)
{
    public const string TableName = "xls:///game_event/*guild_event.xlsx#公演時間";

    /// <summary>
    /// Both ids are read before the base constructor runs.
    /// </summary>
    public override int Id { get; } = row.Int();
    public int GuildEventId { get; } = row.Int();

    protected override string GetTableName() => TableName;
}
