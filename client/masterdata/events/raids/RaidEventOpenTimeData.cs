/*
 * Loads the opening dates and daily hours of an event raid and supplies them to
 * BaseGameEventOpenTimeData through overrides. EventRaidId sits between the overridden columns and
 * must stay second, because each initialiser takes the next column.
 */
namespace MasterData;

public sealed partial class RaidEventOpenTimeData(ColumnReader row) : BaseGameEventOpenTimeData(row)
{
    public const string TableName = "xls:///game_event/*event_raid.xlsx#公演時間";

    public override int Id { get; } = row.Int();
    public int EventRaidId { get; } = row.Int();
    public override int OpenYear { get; } = row.Int();
    public override int OpenMonth { get; } = row.Int();
    public override int OpenDay { get; } = row.Int();
    public override int EndYear { get; } = row.Int();
    public override int EndMonth { get; } = row.Int();
    public override int EndDay { get; } = row.Int();

    /// <summary>Daily opening hour (24 or more: on the next day).</summary>
    public override int StartHour { get; } = row.Int();

    public override int StartMinute { get; } = row.Int();

    /// <summary>Daily closing hour (24 or more: on the next day).</summary>
    public override int EndHour { get; } = row.Int();

    /// <summary>
    /// With EndHour 25 and EndMinute 30, the day closes at 01:30 on the following date.
    /// </summary>
    public override int EndMinute { get; } = row.Int();

    protected override string GetTableName() => TableName;
}
