/*
 * Passes Invoke's argument to listeners from three sources: code, observers that subscribe, and
 * layouts through IAuthoredEvent.Bind. All end up in one array, which is replaced on each change
 * and never altered in place. The two-argument form packs its arguments into a tuple, reuses that
 * path and unpacks them for listeners and bound operations.
 */
using R3;

namespace Korvane.Engine;

/// <summary>A <see cref="LayoutEvent"/> with an argument, which goes to every operation that takes exactly that.</summary>
public class LayoutEvent<T> : Observable<T>, IAuthoredEvent
{
    Action<T>[] listeners = [];

    /// <inheritdoc cref="LayoutEvent.Invoke"/>
    public void Invoke(T argument)
    {
        // A listener added during a call waits for the next Invoke, and one removed may still run,
        // as the loop keeps its array.
        foreach (var listener in listeners)
        {
            try
            {
                listener(argument);
            }
            catch (Exception exception)
            {
                Log.Error("A listener of an event failed.", exception);
            }
        }
    }

    public void AddListener(Action<T> listener) => listeners = [.. listeners, listener];

    public void RemoveListener(Action<T> listener) => listeners = Array.FindAll(listeners, other => other != listener);

    void IAuthoredEvent.Bind(Action<object?[]> call) => AddListener(argument => call(Spread(argument)));

    protected override IDisposable SubscribeCore(Observer<T> observer)
    {
        Action<T> listener = observer.OnNext;
        AddListener(listener);
        return Disposable.Create(() => RemoveListener(listener));
    }

    private protected virtual object?[] Spread(T argument) => [argument];
}

/// <summary>The same with two arguments, which observers get as a pair.</summary>
public sealed class LayoutEvent<TFirst, TSecond> : LayoutEvent<(TFirst, TSecond)>
{
    public void Invoke(TFirst first, TSecond second) => Invoke((first, second));

    public void AddListener(Action<TFirst, TSecond> listener) => AddListener(pair => listener(pair.Item1, pair.Item2));

    /// <summary>
    /// Invoke(3, true) reaches a bound operation as [3, true], not as one tuple.
    /// </summary>
    private protected override object?[] Spread((TFirst, TSecond) argument) => [argument.Item1, argument.Item2];
}

interface IAuthoredEvent
{
    void Bind(Action<object?[]> call);
}
