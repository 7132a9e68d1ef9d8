namespace Thandry.Services.Core;

/// <summary>Spans, clock times and dates as every screen writes them. The patterns come from the text table.</summary>
public static class TimeUtility
{
    const int MostDays = 30;

    static readonly string[] DayKeys =
        ["time_sunday", "time_monday", "time_tuesday", "time_wednesday", "time_thursday", "time_friday", "time_saturday"];

    /// <summary>Only the largest unit. Anything below a minute reads as one minute.</summary>
    public static string GetTimeString(TimeSpan span) => span switch
    {
        { TotalHours: < 1 } => LocalizationText.Format("time_minutes", Math.Max(1, span.Minutes)),
        { TotalDays: < 1 } => LocalizationText.Format(span.Hours == 1 ? "time_hour" : "time_hours", span.Hours),
        { Days: > MostDays } => LocalizationText.Format("suffix_max_time", LocalizationText.Format("time_days", MostDays)),
        _ => LocalizationText.Format(span.Days == 1 ? "time_day" : "time_days", span.Days),
    };

    /// <summary>For a text that names the largest unit only: whoever has waited that long must not find that it takes longer.</summary>
    public static TimeSpan RoundUpWait(TimeSpan wait) =>
        Math.Ceiling(wait.TotalMinutes) is < 60 and var minutes ? TimeSpan.FromMinutes(minutes)
        : Math.Ceiling(wait.TotalHours) is < 24 and var hours ? TimeSpan.FromHours(hours)
        : TimeSpan.FromDays(Math.Ceiling(wait.TotalDays));

    public static string GetWaitString(TimeSpan wait) => GetTimeString(RoundUpWait(wait));

    public static string GetRemainingTimeString(TimeSpan span) => LocalizationText.Format("prefix_remaining_time", GetTimeString(span));

    public static string GetRemainingTimeString(DateTimeOffset end) => GetRemainingTimeString(end - ServerDateTime.Now);

    /// <summary>For what can be used once a day: today is one of the days that are left.</summary>
    public static string GetRemainingDaysString(DateTimeOffset end)
    {
        var left = end - ServerDateTime.Now;
        return GetRemainingTimeString(left.TotalDays > 1 ? TimeSpan.FromDays(Math.Ceiling(left.TotalDays)) : left);
    }

    public static string GetTimeAgoString(TimeSpan span) => LocalizationText.Format("suffix_time_ago", GetTimeString(span));

    /// <summary>Empty for an unset time.</summary>
    public static string GetTimeAgoString(DateTimeOffset time) =>
        time.DateTime.IsDefault() ? "" : GetTimeAgoString(ServerDateTime.Now - time);

    public static string ToStringForHourMinute(DateTime time) => time.ToString(LocalizationText.Get("time_hour_minute"));

    public static string ToStringDate(DateTime time, bool dotType = false) =>
        time.ToString(LocalizationText.Get(dotType ? "time_date_dots" : "time_date"));

    public static string ToStringForDayOfWeek(DateTime time) => LocalizationText.Get(DayKeys[(int)time.DayOfWeek]);

    /// <summary>The short name of the day.</summary>
    public static string ToStringForDayOfWeekHead(DateTime time) => LocalizationText.Get(DayKeys[(int)time.DayOfWeek] + "_Xxx");
}
