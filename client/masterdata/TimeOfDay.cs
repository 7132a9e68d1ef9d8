namespace MasterData;

/// <summary>Times of day that the game data holds as text, in server time.</summary>
static class TimeOfDay
{
    /// <summary>Takes a bare time or a whole date.</summary>
    public static TimeSpan? Parse(string? text) =>
        TimeOnly.TryParse(text, out var time) ? time.ToTimeSpan()
        : ServerDateTime.ParseOrDefault(text) is var date && !date.IsDefault() ? date.TimeOfDay
        : null;

    /// <summary>Both ends count, and a window that does not end after its start runs past midnight. Null when a text is no time.</summary>
    public static bool? IsNowBetween(string startText, string endText)
    {
        if (Parse(startText) is not { } start || Parse(endText) is not { } end)
            return null;
        var now = ServerDateTime.Now.TimeOfDay;
        return start < end ? start <= now && now <= end : start <= now || now <= end;
    }
}
