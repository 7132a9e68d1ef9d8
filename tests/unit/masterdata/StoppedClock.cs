namespace Korvane.Tests;

/// <summary>Holds the server clock at one instant until the test ends.</summary>
public sealed class StoppedClock(DateTimeOffset now) : TimeProvider
{
    /// <param name="time">Server time, unless it names an offset.</param>
    public static void At(string time) => ServerDateTime.DeviceClock = new StoppedClock(ServerDateTime.ParseOrDefault(time));

    public override DateTimeOffset GetUtcNow() => now.ToUniversalTime();
}
