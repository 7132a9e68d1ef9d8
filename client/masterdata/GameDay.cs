namespace MasterData;

/// <summary>The game's day runs from 05:00 to 05:00, server time.</summary>
public static class GameDay
{
    public static readonly TimeSpan ChangeDayClock = TimeSpan.FromHours(5);

    /// <summary>The calendar date on which the current game day began.</summary>
    public static DateTime Today => Of(ServerDateTime.Now);

    /// <summary>The calendar date on which the game day of that instant began.</summary>
    public static DateTime Of(DateTimeOffset instant) => (ServerDateTime.MoveToServerTimeZone(instant) - ChangeDayClock).Date;
}
