namespace Korvane.Services;

/// <summary>The hours of a festival day.</summary>
readonly record struct FestivalHours(DateTimeOffset DayStart)
{
    public DateTimeOffset DaresBegin => At(12);
    public DateTimeOffset DaresEnd => At(19);
    public DateTimeOffset DoorsClose => At(19, 55);
    public DateTimeOffset ShowsBegin => At(20);
    public DateTimeOffset Checkpoint => At(20, 15);
    public DateTimeOffset ShowsEnd => At(20, 30);
    public DateTimeOffset DoorsOpen => At(20, 35);
    public DateTimeOffset NextDay => DayStart.AddDays(1);
    public bool IsRestDay => DayStart.GameDate.DayOfWeek == DayOfWeek.Sunday;

    public GvgSeasonData? Season
    {
        get
        {
            var day = DayStart;
            return Tables.GvgSeason.FirstOrDefault(row => day.IsWithin(row.StartAt, row.EndAt));
        }
    }

    public int WeekNumber => Season is { } season ? DayStart.DaysSince(season.StartAt) / 7 + 1 : 0;
    public bool IsOn => Season is not null && !IsRestDay;

    public DateTimeOffset At(int hour, int minute = 0) => DayStart - GameDay.ChangeDayClock + new TimeSpan(hour, minute, 0);

    /// <summary>Nobody new is let in just before and just after the shows.</summary>
    public bool AreDoorsShut(DateTimeOffset now) => (DoorsClose <= now && now < ShowsBegin) || (ShowsEnd < now && now < DoorsOpen);

    public GvgSchedule ToRecord() => new()
    {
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
