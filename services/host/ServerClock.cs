namespace Korvane.Services;

/// <summary>The server's time. Shift it to see a day change or an event end.</summary>
public sealed class ServerClock
{
    static readonly TimeSpan Zone = TimeSpan.FromHours(9);

    public TimeSpan Shift { get; set; }

    /// <summary>Setting it moves the clock, which runs on from there.</summary>
    public DateTimeOffset Now
    {
        get => (DateTimeOffset.UtcNow + Shift).ToOffset(Zone);
        set => Shift = value - DateTimeOffset.UtcNow;
    }
}
