namespace Korvane.Engine;

/// <summary>A <see cref="LayoutEvent"/> with two arguments, which go to every operation that takes exactly those.</summary>
public sealed class LayoutEvent<TFirst, TSecond> : IAuthoredEvent
{
    Action<TFirst, TSecond>[] listeners = [];

    public int ListenerCount => listeners.Length;

    /// <inheritdoc cref="LayoutEvent.Invoke"/>
    public void Invoke(TFirst first, TSecond second)
    {
        foreach (var listener in listeners)
            Guard.Run(() => listener(first, second), "an event");
    }

    public void AddListener(Action<TFirst, TSecond> listener) => listeners = [.. listeners, listener];

    void IAuthoredEvent.Bind(Action<object?[]> call) => AddListener((first, second) => call([first, second]));
}

interface IAuthoredEvent
{
    void Bind(Action<object?[]> call);
}
