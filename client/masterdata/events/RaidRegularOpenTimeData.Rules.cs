/*
 * Places a row's daily hours on the server's current date.
 */
namespace MasterData;

public sealed partial class RaidRegularOpenTimeData : IGameEventOpenTime
{
    public DateTimeOffset? StartAt => TodayAt(StartHour, StartMinute, 0);

    public DateTimeOffset? EndAt => TodayAt(EndHour, EndMinute, GameEventConstants.EndSeconds);

    /// <summary>
    /// Computed at each read, so the window moves on with the day. Hour 24 or minute 60 is reported
    /// and gives null, which Range treats as no window.
    /// </summary>
    DateTimeOffset? TodayAt(int hour, int minute, int second) => hour is >= 0 and < 24 && minute is >= 0 and < 60
        ? ServerDateTime.MoveToServerTimeZone(ServerDateTime.Now.Date + new TimeSpan(hour, minute, second))
        : DataFault.Report<DateTimeOffset?>($"{TableName} Id[{Id}] names no time of day.");
}
