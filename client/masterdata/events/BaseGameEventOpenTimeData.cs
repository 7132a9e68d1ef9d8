/*
 * Turns date and time columns into the start and end instants of an opening period. Both go
 * through ToInstant, which refuses impossible values. A derived class's initializers run before
 * these, so cells it reads there come ahead of OpenYear.
 */
namespace MasterData;

/// <summary>Opening hours from a first to a last day. An hour of 24 to 47 lies on the following day.</summary>
public abstract class BaseGameEventOpenTimeData(ColumnReader row) : MasterRow(row), IGameEventOpenTime
{
    public abstract int Id { get; }
    public int OpenYear { get; } = row.Int();
    public int OpenMonth { get; } = row.Int();
    public int OpenDay { get; } = row.Int();
    public int EndYear { get; } = row.Int();
    public int EndMonth { get; } = row.Int();
    public int EndDay { get; } = row.Int();
    public int StartHour { get; } = row.Int();
    public int StartMinute { get; } = row.Int();
    public int EndHour { get; } = row.Int();
    public int EndMinute { get; } = row.Int();

    /// <summary>
    /// A valid instant is kept; an invalid one stays null and is reported again on each read.
    /// </summary>
    public DateTimeOffset? StartAt => field ??= ToInstant(OpenYear, OpenMonth, OpenDay, StartHour, StartMinute);

    public DateTimeOffset? EndAt =>
        field ??= ToInstant(EndYear, EndMonth, EndDay, EndHour, EndMinute)?.AddSeconds(GameEventConstants.EndSeconds);

    string IMasterData.TableName => GetTableName();

    protected abstract string GetTableName();

    DateTimeOffset? ToInstant(int year, int month, int day, int hour, int minute)
    {
        // The month is checked first because DaysInMonth throws outside 1 to 12. The year limits
        // leave room for the offset and the added hours.
        var isDate = year is > 1 and < 9999 && month is >= 1 and <= 12 && day >= 1 && day <= DateTime.DaysInMonth(year, month);
        // The constructor takes no hour above 23, so hours are added to midnight: 25:30 on 31
        // March becomes 1:30 on 1 April.
        return isDate && hour is >= 0 and < 48 && minute is >= 0 and < 60
            ? new DateTimeOffset(year, month, day, 0, minute, 0, ServerDateTime.ServerTimeZone).AddHours(hour)
            : DataFault.Report<DateTimeOffset?>($"{GetTableName()} Id[{Id}] names no real date and time.");
    }
}
