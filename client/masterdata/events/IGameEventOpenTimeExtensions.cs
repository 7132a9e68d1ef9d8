/*
 * Turns opening-time rows into daily windows and tells whether one is open now. OpenTimesOf picks
 * the rows for a kind of event, Range splits a row into one window per day, and IsWithin tests a
 * date against those windows through Holds. GetCurrentOpenTime joins these steps with the server
 * clock, while WindowsOf and EventAllDatesInRange flatten the windows of several rows into one
 * list.
 */
namespace MasterData;

public static class IGameEventOpenTimeExtensions
{
    public static bool IsOpen(this IGameEventOpenTime self) => self.IsWithin(ServerDateTime.Now);

    /// <summary>Whether the date lies in one of the daily windows, which may run past midnight.</summary>
    public static bool IsWithin(this IGameEventOpenTime self, DateTimeOffset date) => self.Range().Any(window => window.Holds(date));

    /// <summary>A window's last second counts to its end: the doors don't shut for a moment at midnight.</summary>
    internal static bool Holds(this (DateTimeOffset StartAt, DateTimeOffset EndAt) window, DateTimeOffset date) =>
        window.StartAt <= date && date < window.EndAt.AddSeconds(1);

    public static IGameEventOpenTime? GetCurrentOpenTime(this RaidType type, int raidId) => type.ToOpenTimes(raidId).GetCurrentOpenTime();

    /// <summary>
    /// Takes the first open row in the order given, so for rows from ToOpenTimes an overlap goes to
    /// the row that starts earliest. Null means that nothing is open now.
    /// </summary>
    public static IGameEventOpenTime? GetCurrentOpenTime(this IEnumerable<IGameEventOpenTime> times) => times.FirstOrDefault(IsOpen);

    /// <summary>Earliest first. Those of a ranking event are its current term's.</summary>
    public static IEnumerable<IGameEventOpenTime> ToOpenTimes(this RaidType type, int raidId) =>
        MasterDataManager.Current.OpenTimesOf(type, raidId);

    /// <summary>One window for each day.</summary>
    public static IEnumerable<(DateTimeOffset StartAt, DateTimeOffset EndAt)> Range(this IGameEventOpenTime self)
    {
        // A missing time or an end before the start yields no window, while equal times still
        // yield one.
        if (self is not { StartAt: { } start, EndAt: { } end } || end < start)
            yield break;
        // Counts whole days only. Day 1 22:00 to day 3 02:00 spans 28 hours, so days is 1 and the
        // loop yields day 1 22:00 to day 2 02:00, then day 2 22:00 to day 3 02:00.
        var days = (end - start).Days;
        for (var day = 0; day <= days; day++)
            yield return (start.AddDays(day), end.AddDays(day - days));
    }

    public static IEnumerable<(DateTimeOffset StartAt, DateTimeOffset EndAt)> AllDatesInRange(this IEnumerable<IGameEventOpenTime> times) =>
        times.SelectMany(Range);

    /// <summary>The daily windows between two instants that mark the bounds of the battle period, for countdowns.</summary>
    public static IEnumerable<(DateTimeOffset StartAt, DateTimeOffset EndAt)> EventAllDatesInRange(this RaidEventData eventRaid) =>
        Between(eventRaid.OpenStartAt, eventRaid, eventRaid.OpenEndAt);

    /// <inheritdoc cref="EventAllDatesInRange(RaidEventData)"/>
    public static IEnumerable<(DateTimeOffset StartAt, DateTimeOffset EndAt)> EventAllDatesInRange(this RaidGuildEventData eventRaid) =>
        Between(eventRaid.StartAt, eventRaid, eventRaid.EndAt);

    internal static IEnumerable<IGameEventOpenTime> OpenTimesOf(this MasterDataManager tables, RaidType type, int raidId)
    {
        // Regular raids share the whole table whatever the id, and a ranking event is matched by
        // the id of its current term, not its own. A kind without a case here is reported and gets
        // no times.
        IGameEventOpenTime[] times = type switch
        {
            RaidType.regular_raid => tables.RaidRegularOpenTime,
            RaidType.event_raid => tables.RaidEventOpenTime.AllWith(row => row.EventRaidId, raidId),
            RaidType.guild_event => tables.RaidGuildEventOpenTime.AllWith(row => row.GuildEventId, raidId),
            RaidType.ranking_event => tables.RaidRankingEventOpenTime.AllWith(
                row => row.RankingEventTermId, tables.RaidRankingEvent.FirstOrDefaultWithErrorLog(raidId)?.FindCurrentTerm()?.Id),
            _ => DataFault.Report<IGameEventOpenTime[]>($"FindOpenTimeFromNowでraidType:{type}が未対応です。") ?? [],
        };
        return times.OrderBy(time => time.StartAt);
    }

    /// <summary>
    /// Sorts again after flattening, because two rows that each cover several days would otherwise
    /// give all days of the first before those of the second.
    /// </summary>
    internal static (DateTimeOffset StartAt, DateTimeOffset EndAt)[] WindowsOf(this MasterDataManager tables, IGameEvent gameEvent) =>
        [.. tables.OpenTimesOf(gameEvent.RaidType, gameEvent.Id).AllDatesInRange().OrderBy(window => window.StartAt)];

    static IEnumerable<(DateTimeOffset, DateTimeOffset)> Between(DateTimeOffset first, IGameEvent gameEvent, DateTimeOffset last) =>
        [(first, first), .. gameEvent.RaidType.ToOpenTimes(gameEvent.Id).AllDatesInRange(), (last, last)];
}
