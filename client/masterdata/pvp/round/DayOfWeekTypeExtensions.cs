namespace MasterData;

public static class DayOfWeekTypeExtensions
{
    public static DayOfWeek ToDayOfWeek(this DayOfWeekType type) =>
        type is >= DayOfWeekType.monday and <= DayOfWeekType.saturday ? (DayOfWeek)type : DayOfWeek.Sunday;

    /// <summary>Monday is 1 and Sunday 7.</summary>
    public static int DayOfWeekToValue(this DayOfWeek day) => day == DayOfWeek.Sunday ? 7 : (int)day;

    /// <summary>That weekday in the Monday-to-Sunday week of the given date.</summary>
    public static DateTime ToWeekDate(this DayOfWeekType type, DateTime baseWeekDate) =>
        baseWeekDate.AddDays(type.ToDayOfWeek().DayOfWeekToValue() - baseWeekDate.DayOfWeek.DayOfWeekToValue());

    public static DateTime ToCurrentWeekDate(this DayOfWeekType type) => type.ToWeekDate(ServerDateTime.Now.Date);

    /// <summary>Where a period of whole weeks ends. One without a start has no end either.</summary>
    internal static DateTimeOffset LastSecondOfWeeks(this DateTimeOffset start, int weeks) =>
        start.IsDefault() ? start : start.AddDays(7 * weeks).AddSeconds(-1);
}
