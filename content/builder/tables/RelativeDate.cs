using System.Text.RegularExpressions;

namespace Korvane.Content;

/// <summary>Dates of the editable tables, such as "season+14d 05:00" or "month+1m 04:59:59", so that the game never expires.</summary>
public static class RelativeDate
{
    static readonly Regex Pattern = new(
        @"^(?<anchor>week|season|round|month|year)(\s*(?<amount>[+-]\d{1,4})(?<unit>[hdwmy]))*(\s+(?<time>\d\d?:\d\d(:\d\d)?))?$");

    static readonly DateOnly AMonday = new(2024, 1, 15);
    static readonly DateOnly ASeasonsFirstDay = new(2024, 1, 10);

    static readonly Dictionary<string, Func<DateOnly, DateOnly>> Anchors = new()
    {
        ["week"] = today => Latest(AMonday, 7, today),
        ["season"] = today => Latest(ASeasonsFirstDay, 14, today),
        ["round"] = today => Latest(AMonday, 28, today),
        ["month"] = today => new(today.Year, today.Month, 1),
        ["year"] = today => new(today.Year, 1, 1),
    };

    /// <summary>The first day of those on which every relative date means what it does today.</summary>
    public static DateOnly PeriodStart(DateOnly today) => Anchors.Values.Max(anchor => anchor(today));

    /// <summary>
    /// Null when the text is no relative date. A week starts on Monday, a season of events on every other Wednesday, and a round of the
    /// contests on every fourth Monday.
    /// </summary>
    public static DateTimeOffset? Resolve(string text, DateOnly today)
    {
        var parts = Pattern.Match(text).Groups;
        var time = TimeOnly.MinValue;
        if (!parts[0].Success || parts["time"].Success && !TimeOnly.TryParse(parts["time"].Value, out time))
            return null;
        var date = new DateTimeOffset(Anchors[parts["anchor"].Value](today), time, ServerDateTime.ServerTimeZone);
        foreach (var (amount, unit) in parts["amount"].Captures.Zip(parts["unit"].Captures))
            date = Shift(date, int.Parse(amount.Value), unit.Value);
        return date;
    }

    static DateOnly Latest(DateOnly any, int everyDays, DateOnly today) =>
        today.AddDays(-(((today.DayNumber - any.DayNumber) % everyDays + everyDays) % everyDays));

    static DateTimeOffset Shift(DateTimeOffset date, int amount, string unit) => unit switch
    {
        "h" => date.AddHours(amount),
        "d" => date.AddDays(amount),
        "w" => date.AddDays(7 * amount),
        "m" => date.AddMonths(amount),
        _ => date.AddYears(amount),
    };
}
