namespace Korvane.Tour;

/// <summary>
/// The time of tests, for the client and the services alike. It begins on a fixed day and only frames move it, so that nothing depends
/// on the calendar or on the load of the machine.
/// </summary>
public sealed class FrameClock(int hour) : TimeProvider
{
    /// <summary>A Tuesday: the seventh day of a season of events, and the sixteenth of a round of contests.</summary>
    public static readonly DateOnly Day = new(2025, 6, 17);

    readonly DateTimeOffset start = new(Day, new TimeOnly(hour, 0), ServerDateTime.ServerTimeZone);
    readonly double startedAt = Time.Unscaled;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => start.AddSeconds(Time.Unscaled - startedAt).ToUniversalTime();

    /// <summary>For the services' slow answers, which come after that many frames, and for the pulse of the broker.</summary>
    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        period == Timeout.InfiniteTimeSpan ? new Delay(() => callback(state), dueTime) : new Pulse(() => callback(state), period);

    /// <summary>It beats on the main thread, so no frame passes while the broker is at work.</summary>
    sealed class Pulse : ITimer
    {
        volatile bool isStopped;

        public Pulse(Action beat, TimeSpan period) => MainLoop.Post(() => Timers.Every(period.TotalSeconds, () =>
        {
            if (!isStopped)
                beat();
        }, Clock.Unscaled));

        public bool Change(TimeSpan dueTime, TimeSpan period) => throw new NotSupportedException("A pulse keeps its pace.");

        public void Dispose() => isStopped = true;

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }

    sealed class Delay : ITimer
    {
        IDisposable? excuse = Headless.ExcuseJob();

        public Delay(Action end, TimeSpan length)
        {
            MainLoop.Post(() => Timers.After(length.TotalSeconds, End, Clock.Unscaled));

            void End()
            {
                Dispose();
                end();
            }
        }

        public bool Change(TimeSpan dueTime, TimeSpan period) => throw new NotSupportedException("A delay runs once.");

        public void Dispose() => Interlocked.Exchange(ref excuse, null)?.Dispose();

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
