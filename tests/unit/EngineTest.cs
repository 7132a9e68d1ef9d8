[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Korvane.Tests;

/// <summary>
/// Gives a test an empty world, and fails it on any error in the log that it did not claim with <see cref="TakeErrors"/>.
/// </summary>
public abstract class EngineTest : IDisposable
{
    readonly List<LogEntry> errors = [];
    readonly SynchronizationContext? runnerContext = SynchronizationContext.Current;

    protected EngineTest()
    {
        MainLoop.Start();
        // The runner awaits on this thread, and nothing steps the loop for it.
        SynchronizationContext.SetSynchronizationContext(runnerContext);
        ServerDateTime.DeviceClock = new Tour.FrameClock(hour: 12);
        Log.Written += Record;
    }

    public virtual void Dispose()
    {
        Log.Written -= Record;
        Assert.True(errors.Count == 0, string.Join('\n', errors));
    }

    protected List<LogEntry> TakeErrors()
    {
        List<LogEntry> taken = [.. errors];
        errors.Clear();
        return taken;
    }

    protected static void RunUntil(Func<bool> condition, float seconds = 60) =>
        Assert.True(Headless.RunUntil(condition, seconds), $"The condition did not come true within {seconds} s.");

    void Record(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
            errors.Add(entry);
    }
}
