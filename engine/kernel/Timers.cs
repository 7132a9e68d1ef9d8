using R3;

namespace Korvane.Engine;

/// <summary>
/// Main-thread timers. None fires inside the call that arms it or more than once a frame. Bind one to its owner with
/// <see cref="Lifetime.AddTo"/>.
/// </summary>
public static class Timers
{
    /// <summary>The default of every observable operator that takes a time provider.</summary>
    public static TimeProvider Scaled { get; } = new ScaledProvider();

    public static IDisposable After(double seconds, Action tick, Clock clock = Clock.Scaled) =>
        new FrameTimer(clock, tick).Arm(seconds, null);

    /// <param name="atOnce">The first tick comes with the next frame, not after one period.</param>
    public static IDisposable Every(double seconds, Action tick, Clock clock = Clock.Scaled, bool atOnce = false) =>
        new FrameTimer(clock, tick).Arm(atOnce ? 0 : seconds, seconds);

    sealed class ScaledProvider : TimeProvider
    {
        public override long TimestampFrequency => TimeSpan.TicksPerSecond;

        public override long GetTimestamp() => (long)(Time.Scaled * TimeSpan.TicksPerSecond);

        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
        {
            var timer = new FrameTimer(Clock.Scaled, () => callback(state));
            timer.Change(dueTime, period);
            return timer;
        }
    }

    sealed class FrameTimer(Clock clock, Action tick) : ITimer, IFrameRunnerWorkItem, IDestructible
    {
        double? dueTime;
        double? period;
        long armedFrame;
        bool isRegistered;
        bool isDisposed;

        public bool IsDestroyed => dueTime is null;

        public FrameTimer Arm(double seconds, double? repeat)
        {
            (dueTime, period, armedFrame) = (Time.Now(clock) + seconds, repeat, Time.Frame);
            if (!isRegistered)
                FrameStreams.Instance.Register(this);
            isRegistered = true;
            return this;
        }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            if (isDisposed || dueTime == Timeout.InfiniteTimeSpan)
                this.dueTime = null;
            else
                Arm(dueTime.TotalSeconds, period > TimeSpan.Zero ? period.TotalSeconds : null);
            return !isDisposed;
        }

        public bool MoveNext(long frame)
        {
            var now = Time.Now(clock);
            if (frame != armedFrame && now >= dueTime)
            {
                // Ticks keep their beat, but those missed in a long frame are not made up for.
                dueTime = dueTime + period > now ? dueTime + period : now + period;
                Guard.Run(tick, "a timer");
            }
            return isRegistered = dueTime is not null;
        }

        public void Dispose() => (isDisposed, dueTime) = (true, null);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
