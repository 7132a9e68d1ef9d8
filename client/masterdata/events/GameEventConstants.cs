namespace MasterData;

public static class GameEventConstants
{
    /// <summary>An end of 21:00 means 21:00:59.</summary>
    public const int EndSeconds = 59;

    public const string RaidBossLockKey = "RaidBoss";
    public const int NotRequiredMinimumTotalBattlePoint = 0;
    public const int RequiredPasswordLength = 4;

    /// <summary>In seconds.</summary>
    public const int RaidRoomCheckStatusInterval = 3;

    /// <summary>The hours at which challenge counts are reset.</summary>
    public static readonly int[] ResetHours = [5, 12, 19];

    public static DateTimeOffset[] ResetDates() => [.. ToResetDates(ResetHours)];

    /// <summary>The given hours of the server's calendar day.</summary>
    public static IEnumerable<DateTimeOffset> ToResetDates(int[] resetHours)
    {
        var midnight = ServerDateTime.MoveToServerTimeZone(ServerDateTime.Now.Date);
        return resetHours.Select(hour => midnight.AddHours(hour));
    }
}
