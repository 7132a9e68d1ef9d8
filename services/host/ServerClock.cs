namespace Korvane.Services;

/// <summary>The server's time. Shift it to see a day change or an event end.</summary>
public sealed class ServerClock(TimeProvider source)
{
    public TimeSpan Shift { get; set; }

    /// <summary>Setting it moves the clock, which runs on from there.</summary>
    public DateTimeOffset Now
    {
        get => (source.GetUtcNow() + Shift).ToOffset(ServerDateTime.ServerTimeZone);
        set => Shift = value - source.GetUtcNow();
    }

    internal TimeProvider Source => source;
}
