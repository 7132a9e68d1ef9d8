namespace Korvane.Services;

/// <summary>The hours of a festival day.</summary>
/// <param name="QuickStart">Set on a day that runs its course in a few minutes from then, whatever the hour and the weekday.</param>
readonly record struct FestivalHours(DateTimeOffset DayStart, DateTimeOffset? QuickStart = null)
{
    const int DaysAWeek = 7;

    /// <summary>The seconds into a quick day that stand for these times. Its doors are never shut.</summary>
    static readonly (TimeSpan Clock, int Seconds)[] QuickDay =
    [
        (GameDay.ChangeDayClock, 0), (new(6, 0, 0), 0), (new(12, 0, 0), 40), (new(19, 0, 0), 130), (new(19, 55, 0), 150),
        (new(20, 0, 0), 150), (new(20, 30, 0), 450), (new(20, 35, 0), 450),
    ];

    public DateTimeOffset DrawEnds => At(6);
    public DateTimeOffset DaresBegin => At(12);
    public DateTimeOffset DaresEnd => At(19);
    public DateTimeOffset DoorsClose => At(19, 55);
    public DateTimeOffset ShowsBegin => At(20);
    public DateTimeOffset Checkpoint => At(20, 15);
    public DateTimeOffset ShowsEnd => At(20, 30);
    public DateTimeOffset DoorsOpen => At(20, 35);
    public DateTimeOffset NextDay => DayStart.AddDays(1);
    public bool IsRestDay => QuickStart is null && DayStart.GameDate.DayOfWeek == DayOfWeek.Sunday;

    /// <summary>For a day that has left the game data, the oldest season stands in. A new town has no day yet.</summary>
    public GvgSeasonData? Season
    {
        get
        {
            var day = DayStart;
            return Tables.GvgSeason.FirstOrDefault(row => day.IsWithin(row.StartAt, row.EndAt))
                ?? Tables.GvgSeason.Take(1).FirstOrDefault(row => day != default && day < row.StartAt);
        }
    }

    public int WeekNumber
    {
        get
        {
            if (Season is not { } season)
                return 0;
            var (day, days) = (DayStart.DaysSince(season.StartAt), DaysAWeek * season.TotalWeekNumber);
            return (day % days + days) % days / DaysAWeek + 1;
        }
    }

    public bool IsOn => Season is not null && !IsRestDay;

    /// <summary>On a season's last Sunday the map stays open, as the last evening left it.</summary>
    public bool IsResultsDay => IsRestDay && WeekNumber == Season?.TotalWeekNumber;

    public bool IsMapOpen => IsOn || IsResultsDay;

    public DateTimeOffset At(int hour, int minute = 0)
    {
        var clock = new TimeSpan(hour, minute, 0);
        if (QuickStart is not { } start)
            return DayStart - GameDay.ChangeDayClock + clock;
        var (from, to) = QuickDay.Zip(QuickDay.Skip(1)).First(stretch => clock <= stretch.Second.Clock);
        return start.AddSeconds(Math.Floor(double.Lerp(from.Seconds, to.Seconds, (clock - from.Clock) / (to.Clock - from.Clock))));
    }

    /// <summary>The week's groups are not out until then.</summary>
    public bool IsDrawing(DateTimeOffset now) => DayStart.GameDate.DayOfWeek == DayOfWeek.Monday && now < DrawEnds;

    public bool IsLastLineUp(DateTimeOffset now) => IsOn && DoorsClose <= now && now < ShowsBegin;

    /// <summary>Nobody new is let in just before and just after the shows.</summary>
    public bool AreDoorsShut(DateTimeOffset now) => IsLastLineUp(now) || (IsOn && ShowsEnd < now && now < DoorsOpen);

    public GvgSchedule ToRecord(DateTimeOffset now) => new()
    {
        is_pre_matching = IsDrawing(now),
        pre_matching_end = IsDrawing(now) ? DrawEnds.ToISOString() : "",
        declare_war_start = DaresBegin.ToISOString(),
        declare_war_end = DaresEnd.ToISOString(),
        standby_conquer_start = DoorsClose.ToISOString(),
        standby_conquer_end = ShowsBegin.ToISOString(),
        deck_fixed_term_start = DoorsClose.ToISOString(),
        deck_fixed_term_end = DoorsOpen.ToISOString(),
        conquer_start = ShowsBegin.ToISOString(),
        checkpoint_time = Checkpoint.ToISOString(),
        conquer_end = ShowsEnd.ToISOString(),
        aggregate_start = ShowsEnd.ToISOString(),
        aggregate_end = DoorsOpen.ToISOString(),
        next_day_entry_start = new FestivalHours(NextDay) is { IsOn: true } tomorrow ? tomorrow.DaresBegin.ToISOString() : "",
    };
}
