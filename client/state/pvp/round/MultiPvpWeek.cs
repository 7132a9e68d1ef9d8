/*
 * Works out which season and week a moment falls in, and that week's start, end of entry and map.
 * The static Create methods shift the present by whole weeks and look for the season running then;
 * the instance derives its dates from season and week number.
 */
namespace Korvane.Town.MultiPvp;

/// <summary>One week of a season. It does not follow the clock once it is made.</summary>
public sealed class MultiPvpWeek(MultiPvpSeasonData season, int weekNumber, bool isFirstHalf)
{
    public MultiPvpSeasonData Season => season;
    public int WeekNumber => weekNumber;
    public bool IsFirstHalf { get; private set; } = isFirstHalf;
    public DateTimeOffset StartAt => season.MoveToServerTimeStartDate + GetWeekTimeSpan(weekNumber - 1);
    /// <summary>
    /// Entry closes on the week's first day: the start's time of day is dropped and the closing
    /// time put in its place.
    /// </summary>
    public DateTimeOffset EndEntryAt =>
        ServerDateTime.MoveToServerTimeZone(StartAt.Date + MultiPvpTimeSettingType.entry_end_time.ToTimeOfDay());
    public bool CanEntry => ServerDateTime.Now < EndEntryAt;

    /// <summary>
    /// A map once found is kept. A null result is not, so a missing setting or map is looked up and
    /// reported again on the next read.
    /// </summary>
    public MultiPvpMapData? MultiPvpMap => field ??=
        MasterDataManager.Current.MultiPvpWeekSetting
            .FirstOrDefault(row => row.SeasonId == season.Id && row.WeekNumber == weekNumber) is { } setting
            ? MasterDataManager.Current.MultiPvpMap.FirstOrDefaultWithErrorLog(setting.MapId)
            : DataFault.Report<MultiPvpMapData>($"MultiPvpWeekSettingが見つかりません(SeasonId{season.Id}:WeekNumber{weekNumber})");

    public static TimeSpan GetWeekTimeSpan(int weekCount) => TimeSpan.FromDays(7 * weekCount);

    public static MultiPvpWeek? CreateCurrentWeek(bool isFirstHalf) => CreateWeek(isFirstHalf, 0);

    public static MultiPvpWeek? CreateNextWeek(bool isFirstHalf) => CreateWeek(isFirstHalf, 1);

    public static MultiPvpWeek? CreateLastWeek(bool isFirstHalf) => CreateWeek(isFirstHalf, -1);

    /// <summary>Null between seasons. Of two seasons that overlap, the later one counts.</summary>
    public static MultiPvpWeek? CreateWeek(bool isFirstHalf, int offsetWeekCount)
    {
        // The season is sought at the shifted time, so the week after a season's last one may
        // belong to the next season.
        var target = ServerDateTime.Now + GetWeekTimeSpan(offsetWeekCount);
        // The start is included and the end is not, so seasons that follow each other directly do
        // not both match.
        var running = MasterDataManager.Current.MultiPvpSeason
            .Where(row => row.StartDate <= target && target < row.StartDate + GetWeekTimeSpan(row.TotalWeekNumber))
            .MaxBy(row => row.StartDate);
        // Weeks count from 1: 15 full days after the start, 15 / 7 gives 2, so it is week 3. Day 6
        // is still week 1, day 7 is week 2.
        return running is null ? null : new(running, (target - running.StartDate).Days / 7 + 1, isFirstHalf);
    }

    public void UpdateIsFirstHalf(bool value) => IsFirstHalf = value;
}
