namespace Thandry.Services.Core;

/// <summary>A routine, a condition or a completion by hand, as something to wait for with a callback and an error flag.</summary>
public class Operation : IEnumerator, IRoutineErrorListener, IDisposable
{
    /// <summary>Yield this to end the operation as an error, without its callback.</summary>
    public static readonly object Cancel = new();

    readonly IEnumerator? routine;
    readonly Func<bool>? keepWaiting;
    readonly Action? action;

    public Operation(IEnumerator routine, Action? action = null) => (this.routine, this.action) = (routine, action);

    public Operation(Func<bool> keepWaiting, Action? action = null) => (this.keepWaiting, this.action) = (keepWaiting, action);

    /// <summary>Waits until somebody calls <see cref="Done"/>.</summary>
    public Operation(Action? action = null) => this.action = action;

    public bool IsDone { get; protected set; }
    public bool IsError { get; protected set; }

    /// <summary>What the routine yielded last.</summary>
    public object? Current { get; private set; }

    protected bool HasRoutine => routine is not null;
    protected bool HasEnded => IsDone || IsError;

    /// <summary>Brings the observers up to date.</summary>
    private protected Action? Ended { get; set; }

    public bool MoveNext()
    {
        if (HasEnded)
            return false;
        if (Current == Cancel)
        {
            Dispose();
            return false;
        }
        if (Advance())
            return true;
        Done();
        return false;
    }

    public void Reset() => routine?.Reset();

    public virtual void Done()
    {
        if (HasEnded)
            return;
        IsDone = true;
        Ended?.Invoke();
        CallBack();
    }

    /// <summary>Something to yield that waits as long as this runs, without stepping it a second time. It is done either way.</summary>
    public Operation GetObserver() => Observe(new Operation());

    /// <summary>Stopped before its end, it counts as cancelled, so that no observer waits for ever.</summary>
    public void Dispose()
    {
        if (!HasRoutine)
            return;
        if (!HasEnded)
            Fail();
        (routine as IDisposable)?.Dispose();
    }

    void IRoutineErrorListener.OnRoutineError(Exception error)
    {
        if (HasEnded)
            return;
        Fail();
        CallBack();
    }

    private protected virtual void CallBack() => action?.Invoke();

    private protected void Fail()
    {
        IsError = true;
        Ended?.Invoke();
    }

    private protected TObserver Observe<TObserver>(TObserver observer) where TObserver : Operation
    {
        if (HasEnded)
            observer.CopyOutcome(this);
        else
            Ended += () => observer.CopyOutcome(this);
        return observer;
    }

    private protected virtual void CopyOutcome(Operation observed)
    {
        (IsDone, IsError) = (true, observed.IsError);
        Ended?.Invoke();
    }

    bool Advance()
    {
        if (routine is null)
            return keepWaiting?.Invoke() ?? true;
        if (!routine.MoveNext())
            return false;
        Current = routine.Current;
        return true;
    }
}
