namespace Korvane.Services;

static class GachaTerm
{
    const int DaysOfASeason = 14;
    const int DaysOfAWeek = 7;

    public static DateTimeOffset SeasonEnd => Season.CurrentStart.EndOfDays(DaysOfASeason);

    public static bool IsInSeason(DateTimeOffset now) => now.IsWithin(Season.CurrentStart, SeasonEnd);

    /// <summary>When the season's present week is over.</summary>
    public static DateTimeOffset NextWeek(DateTimeOffset now) =>
        Season.CurrentStart.AddDays((now.DaysSince(Season.CurrentStart) / DaysOfAWeek + 1) * DaysOfAWeek);

    /// <summary>As it travels: an end that is not set is an empty text.</summary>
    public static string OnTheWire(DateTimeOffset end) => end == default ? "" : end.ToISOString();
}
