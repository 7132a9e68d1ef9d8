namespace Korvane.Town.Live.PvpEx;

/// <summary>Tells a screen of the Twilight Cup that the day's term, or its tries, are no longer those that it was opened with.</summary>
public sealed record PvpExTermErrorHandler(DateTimeOffset OpenedAt, DateTimeOffset NextChallengeCountResetAt)
{
    public bool IsOutOfTermError => PvpExUtility.IsOutOfTerm();

    /// <summary>It was opened in one term, and the next has begun.</summary>
    public bool IsNextTermError => OpenedAt < CurrentTermEndAt(OpenedAt) && NextTermStartAt(OpenedAt) <= ServerDateTime.Now;

    static DateTimeOffset ResetAt => EntityRepository.Get<PvpExEntity>().NextChallengeCountResetAt;

    public static PvpExTermErrorHandler Create(DateTimeOffset openedAt, DateTimeOffset nextChallengeCountResetAt) =>
        new(openedAt, nextChallengeCountResetAt);

    public static DateTimeOffset NextTermStartAt(DateTimeOffset date) =>
        NextTimeOfDay(date, CommonSettingType.pvp_ex_term_start_hour.ToValue());

    /// <summary>The end of the term that began last: it lies in the past during a break.</summary>
    public static DateTimeOffset CurrentTermEndAt(DateTimeOffset date) =>
        NextTimeOfDay(NextTermStartAt(date).AddDays(-1), CommonSettingType.pvp_ex_term_end_hour.ToValue());

    public bool HasTermError() => IsOutOfTermError || IsNextTermError;

    public bool HasChallengeCountResetError() => ServerDateTime.Now > ResetAt;

    public bool HasChallengeCountSpanningTimeError() => NextChallengeCountResetAt != ResetAt;

    static DateTimeOffset NextTimeOfDay(DateTimeOffset after, int hour) =>
        after - after.TimeOfDay + TimeSpan.FromHours(after.Hour < hour ? hour : hour + 24);
}

public static partial class PvpExUtility
{
    public static bool IsOutOfTerm() => ServerDateTime.Now >= PvpExTermErrorHandler.CurrentTermEndAt(ServerDateTime.Now);
}
