namespace Korvane.Services;

/// <summary>Game days, by the server's own clock.</summary>
static class GameDays
{
    extension(DateTimeOffset time)
    {
        public DateOnly GameDate => DateOnly.FromDateTime((time.ToOffset(ServerDateTime.ServerTimeZone) - GameDay.ChangeDayClock).Date);

        /// <summary>When this game day began.</summary>
        public DateTimeOffset DayStart =>
            new(time.GameDate, TimeOnly.FromTimeSpan(GameDay.ChangeDayClock), ServerDateTime.ServerTimeZone);

        /// <summary>Weeks begin on Monday.</summary>
        public DateTimeOffset WeekStart => time.DayStart.AddDays(1 - time.GameDate.DayOfWeek.DayOfWeekToValue());

        public DateTimeOffset MonthStart => time.DayStart.AddDays(1 - time.GameDate.Day);

        public DateTimeOffset EndOfMonth => time.MonthStart.AddMonths(1).AddSeconds(-1);

        /// <summary>How often the day has changed since then.</summary>
        public int DaysSince(DateTimeOffset earlier) => time.GameDate.DayNumber - earlier.GameDate.DayNumber;

        /// <summary>The last second of a term of so many game days, this one included.</summary>
        public DateTimeOffset EndOfDays(int days) => time.DayStart.AddDays(days).AddSeconds(-1);

        /// <summary>Both bounds are inclusive, and an unset end is open.</summary>
        public bool IsWithin(DateTimeOffset start, DateTimeOffset end) => start <= time && (end == default || time <= end);
    }
}
