using R3;

namespace Korvane.Engine;

/// <summary>An event that a layout can bind operations to (<c>onClickUp=menu.Play(in)</c>) and that code observes.</summary>
public sealed class LayoutEvent : Observable<Unit>, IAuthoredEvent
{
    Action[] listeners = [];

    public int ListenerCount => listeners.Length;

    /// <summary>Runs the listeners in order; one that throws is logged.</summary>
    public void Invoke()
    {
        foreach (var listener in listeners)
            Guard.Run(listener, "an event");
    }

    public void AddListener(Action listener) => listeners = [.. listeners, listener];

    public void RemoveListener(Action listener) => listeners = Array.FindAll(listeners, other => other != listener);

    void IAuthoredEvent.Bind(Action<object?[]> call) => AddListener(() => call([]));

    protected override IDisposable SubscribeCore(Observer<Unit> observer)
    {
        Action listener = () => observer.OnNext(Unit.Default);
        AddListener(listener);
        return Disposable.Create(() => RemoveListener(listener));
    }
}
