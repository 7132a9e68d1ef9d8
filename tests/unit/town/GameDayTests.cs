/*
 * Stops the clock at a given time and asks the date handler whether a stored choice has expired,
 * or whether a given hour has struck since a moment.
 */
using Pellox.Common;

namespace Korvane.Tests;

public sealed class GameDayTests : EngineTest
{
    /// <summary>
    /// 02:00 still belongs to the day before, so 08:00 ends it. The stamp with an offset has to be
    /// converted first: taken as 20:30 on the 1st it would have ended. Unreadable text ends
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData("2026-03-01 23:00", "2026-03-02 04:59", false)]
    [InlineData("2026-03-01 23:00", "2026-03-02 05:00", true)]
    [InlineData("2026-03-02 02:00", "2026-03-02 08:00", true)]
    [InlineData("2026-03-02 09:00", "2026-03-02 10:00", false)]
    [InlineData("2026-03-01T20:30:00+00:00", "2026-03-02 23:00", false)]
    [InlineData("2026-04-02 09:00", "2026-03-02 10:00", true)] // the clock was a month ahead
    [InlineData("soon", "2026-03-02 10:00", false)]
    public void AChoiceForTodayEndsAtFive(string stored, string now, bool hasEnded)
    {
        StoppedClock.At(now);
        Assert.Equal(hasEnded, ComponentLocator.Get<GameDateHandler>().CanResetDateTime(stored));
    }

    [Theory]
    [InlineData("2026-03-01 04:10", "2026-03-01 05:00", true)]
    [InlineData("2026-03-01 05:00", "2026-03-02 04:59", false)]
    [InlineData("2026-03-01 10:30", "2026-03-02 10:10", true)]
    [InlineData("2026-03-02 04:00", "2026-03-01 06:00", false)]
    public void AnHourIsOverOnceTheClockHasStruckIt(string since, string now, bool isOver)
    {
        StoppedClock.At(now);
        Assert.Equal(isOver, ComponentLocator.Get<GameDateHandler>().IsOverTargetHour(ServerDateTime.ParseOrDefault(since), 5));
    }
}
