namespace Korvane.Engine;

/// <summary>
/// The handle of a running iterator that is stepped once a frame; see <see cref="Wait"/> for what it may yield. A nested routine
/// starts at once and hands back in the same step, so it costs no frame of its own.
/// </summary>
public sealed class Routine : WaitCondition, IDisposable, IDestructible
{
    static readonly List<Routine> Running = [];

    readonly Stack<IEnumerator> chain = new();
    readonly Component? host;
    object? waitingFor;
    double dueTime;
    long lastStepFrame;
    bool isStepping;

    internal Routine(IEnumerator steps, Component? host)
    {
        chain.Push(steps);
        (Steps, this.host, IsRunning) = (steps, host, true);
    }

    Routine() => Steps = Array.Empty<object>().GetEnumerator();

    /// <summary>A handle whose routine is over.</summary>
    public static Routine Ended { get; } = new();

    /// <summary>The iterator it was started with.</summary>
    public IEnumerator Steps { get; }

    public bool IsRunning { get; private set; }

    /// <summary>What ended the routine, if it threw. The error has been logged.</summary>
    public Exception? Error { get; private set; }

    public override bool KeepWaiting => IsRunning;

    bool IDestructible.IsDestroyed => !IsRunning;

    /// <summary>Ends the whole nested chain, innermost first, running its <c>finally</c> blocks. A step under way finishes first.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        host?.Forget(this);
        if (!isStepping)
            Unwind();
    }

    void IDisposable.Dispose() => Stop();

    internal static void StepAll(bool atEndOfFrame)
    {
        for (int i = 0, count = Running.Count; i < count; i++)
        {
            var routine = Running[i];
            var wantsEndOfFrame = routine.waitingFor == Wait.EndOfFrame;
            if (routine.IsRunning && wantsEndOfFrame == atEndOfFrame && (atEndOfFrame || routine.lastStepFrame != Time.Frame))
                routine.Step();
        }
        Running.RemoveAll(static routine => !routine.IsRunning);
    }

    internal void Start()
    {
        Running.Add(this);
        Step();
    }

    void Step()
    {
        isStepping = true;
        try
        {
            if (!IsHeld())
                Advance();
        }
        catch (Exception exception)
        {
            Error = exception;
            Log.Error($"A routine of {host} failed.", exception);
            Stop();
        }
        isStepping = false;
        if (!IsRunning)
            Unwind();
    }

    bool IsHeld() => waitingFor switch
    {
        Wait.Duration duration => Time.Now(duration.Clock) < dueTime,
        WaitCondition condition => condition.KeepWaiting,
        _ => false,
    };

    void Advance()
    {
        lastStepFrame = Time.Frame;
        while (IsRunning)
        {
            var innermost = chain.Peek();
            if (!innermost.MoveNext())
            {
                (chain.Pop() as IDisposable)?.Dispose();
                if (chain.Count == 0)
                    Stop();
                continue;
            }
            switch (waitingFor = innermost.Current)
            {
                case WaitCondition { KeepWaiting: false }:
                    continue;
                case IEnumerator nested:
                    chain.Push(nested);
                    continue;
                case Wait.Duration duration:
                    dueTime = Time.Now(duration.Clock) + duration.Seconds;
                    return;
                default:
                    return;
            }
        }
    }

    void Unwind()
    {
        waitingFor = null;
        while (chain.TryPop(out var steps))
        {
            if (Error is not null && steps is IRoutineErrorListener listener)
                Guard.Run(listener.OnRoutineError, Error, host);
            if (steps is IDisposable disposable)
                Guard.Run(disposable.Dispose, host);
        }
    }
}

/// <summary>Hand-written steps that must tell an error, their own or a nested routine's, from being stopped.</summary>
public interface IRoutineErrorListener
{
    void OnRoutineError(Exception error);
}
