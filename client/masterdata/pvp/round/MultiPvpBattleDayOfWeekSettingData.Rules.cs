/*
 * Places the configured weekday in a given week and adds a time of day, to get start moments in
 * server time.
 */
namespace MasterData;

public sealed partial class MultiPvpBattleDayOfWeekSettingData
{
    public bool IsMatchCurrentDayOfWeek => GameDay.Today.DayOfWeek == DayOfWeek.ToDayOfWeek();

    /// <summary>When this game day begins, in the week of the given date.</summary>
    public DateTimeOffset GetStartAt(DateTime baseWeekDate) => At(baseWeekDate, GameDay.ChangeDayClock);

    public DateTimeOffset GetStartBattleAt(DateTime baseWeekDate) =>
        At(baseWeekDate, MultiPvpTimeSettingType.game_start_phase_time.ToTimeOfDay());

    /// <summary>
    /// TimeSpan.MinValue stands for an unset time and gives default. Pass a base date at midnight,
    /// as its time part would be added too. Sunday closes the week: from a Wednesday it is four
    /// days later.
    /// </summary>
    DateTimeOffset At(DateTime baseWeekDate, TimeSpan timeOfDay) =>
        timeOfDay == TimeSpan.MinValue ? default : ServerDateTime.MoveToServerTimeZone(DayOfWeek.ToWeekDate(baseWeekDate) + timeOfDay);
}
