using Window = (System.DateTimeOffset StartAt, System.DateTimeOffset EndAt);

namespace Korvane.Town.Live.GameEvent;

/// <summary>An event's hours and dates, in server time.</summary>
public static class GameEventSchedule
{
    /// <summary>The show times by the day on which they begin, earliest first. Those of the House Show are today's.</summary>
    public static IEnumerable<IGrouping<DateTime, Window>> DaysOf(RaidType raidType, int raidId) =>
        from window in raidType.ToOpenTimes(raidId).AllDatesInRange()
        let local = (StartAt: ServerDateTime.MoveToServerTimeZone(window.StartAt), EndAt: ServerDateTime.MoveToServerTimeZone(window.EndAt))
        orderby local.StartAt
        group local by local.StartAt.Date;

    public static string Spell(IEnumerable<Window> windows) => string.Join(
        LocalizationText.Get("events.hours.between"),
        windows.Select(window => LocalizationText.Format("events.hours", window.StartAt, window.EndAt)));

    /// <summary>The end of play, or of a ranking event's current term. Null for what is always on.</summary>
    public static DateTimeOffset? EndAt(this GameEventRaidInfo model) => model.GameEvent switch
    {
        RaidRankingEventData ranking => ranking.FindCurrentTerm()?.EndAt,
        RaidEventData raid => raid.OpenEndAt,
        var other => other?.EndAt,
    };

    /// <summary>When the doors that are shut now will open, be it for a ranking event's Final; null if never.</summary>
    public static DateTimeOffset? NextOpening(this GameEventRaidInfo model) => model switch
    {
        { GameEvent: RaidEventData raid, GameEventStatus: GameEventStatus.Notice } => raid.OpenStartAt,
        _ => model.NextOpeningOfTerm()
            ?? ((model.GameEvent as RaidRankingEventData)?.FinalTerm?.StartAt is { } final && final > ServerDateTime.Now ? final : null),
    };

    /// <summary>On an event's last night the doors are shut for good, though its time runs until the morning.</summary>
    public static GameEventStatus StatusOnPoster(this GameEventRaidInfo model) =>
        model.GameEventStatus == GameEventStatus.OutOfTerm && model.NextOpening() is null ? GameEventStatus.Ended : model.GameEventStatus;

    /// <summary>When the doors that are open now will shut, for an event with show times. An evening's go on after midnight.</summary>
    public static DateTimeOffset? NextClosing(this GameEventRaidInfo model)
    {
        DateTimeOffset? closing = null;
        foreach (var (start, end) in model.ShowTimes())
        {
            if (start <= (closing?.AddSeconds(1) ?? ServerDateTime.Now) && end >= ServerDateTime.Now)
                closing = end;
        }
        return closing;
    }

    public static DateTimeOffset? NextChallengeCountResetDate(this GameEventRaidInfo model) =>
        GameEventConstants.ToResetDates(model.reset_hours)
            .Select(reset => (DateTimeOffset?)(reset > ServerDateTime.Now ? reset : reset.AddDays(1)))
            .Min();

    static DateTimeOffset? NextOpeningOfTerm(this GameEventRaidInfo model)
    {
        if (!model.RaidType.IsLimitedOpenTime(model.RaidMode))
            return model.ProhibitedPeriod.EndHourDate is var morning && !(morning > model.EndAt()) ? morning : null;
        return model.ShowTimes().Select(window => (DateTimeOffset?)window.StartAt).FirstOrDefault(start => start > ServerDateTime.Now);
    }

    /// <summary>Earliest first. The House Show has only today's in the game data, and the same tomorrow.</summary>
    static IEnumerable<Window> ShowTimes(this GameEventRaidInfo model)
    {
        var windows = model.RaidType.ToOpenTimes(model.raid_id).AllDatesInRange();
        if (model.RaidType == RaidType.regular_raid)
            windows = windows.Concat(windows.Select(window => (window.StartAt.AddDays(1), window.EndAt.AddDays(1))));
        return windows.OrderBy(window => window.StartAt);
    }
}

/// <summary>The wait between two show times.</summary>
public sealed record GameEventCountdownZone(DateTimeOffset StartAt, DateTimeOffset EndAt)
{
    public string GetRestTimeLocalizedText() => TimeUtility.RoundUpWait(EndAt - ServerDateTime.Now) switch
    {
        { Days: >= 1 and var days } => LocalizationText.Format("TownGameEventTopLayer-CountDownRestDays", days),
        { Hours: >= 1 and var hours } => LocalizationText.Format("TownGameEventTopLayer-CountDownRestHours", hours),
        var rest => LocalizationText.Format("TownGameEventTopLayer-CountDownRestMinutes", Math.Max(0, rest.Minutes)),
    };
}
