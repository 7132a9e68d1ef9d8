namespace Thandry.Services.Core;

/// <summary>An operation whose routine yields a result as its last value. Without one it is an error, and still calls back.</summary>
public class Operation<T> : Operation where T : class
{
    readonly Action<T?>? action;

    public Operation(IEnumerator routine, Action<T?>? action = null) : base(routine) => this.action = action;

    public Operation(Func<bool> keepWaiting, Action<T?>? action = null) : base(keepWaiting) => this.action = action;

    /// <summary>Waits until somebody calls <see cref="Done"/>.</summary>
    public Operation(Action<T?>? action = null) => this.action = action;

    public T? Result { get; set; }

    public override void Done()
    {
        if (HasEnded)
            return;
        if (HasRoutine && (Result = Current as T) is null)
        {
            Fail();
            CallBack();
        }
        else
            base.Done();
    }

    /// <inheritdoc cref="Operation.GetObserver"/>
    public new Operation<T> GetObserver() => Observe(new Operation<T>());

    private protected override void CallBack() => action?.Invoke(Result);

    private protected override void CopyOutcome(Operation observed)
    {
        Result = ((Operation<T>)observed).Result;
        base.CopyOutcome(observed);
    }
}
