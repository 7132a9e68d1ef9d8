using R3;

namespace Korvane.Engine;

/// <summary>
/// Carries messages, synchronously and in order of subscription. The key is the type named at <see cref="Publish"/>, never the
/// run-time type. Who subscribes during a delivery does not get it; who leaves is skipped.
/// </summary>
public sealed class Broker
{
    readonly Dictionary<Type, object> channels = [];

    /// <summary>The broker of the whole process.</summary>
    public static Broker Default { get; } = new();

    /// <summary>Sees every message before its subscribers do; for inspectors and recordings.</summary>
    public event Action<Type, object?>? Publishing;

    /// <summary>A handler that throws is logged and the next one runs, so a broken widget cannot fail the publisher.</summary>
    public void Publish<T>(T message) => Deliver(message, isStrict: false);

    /// <summary>Stops at the first handler of <see cref="Subscribe"/> that throws, and lets the error reach the publisher.</summary>
    public void PublishStrict<T>(T message) => Deliver(message, isStrict: true);

    public IDisposable Subscribe<T>(Action<T> handler) => ChannelOf<T>().Add(handler);

    /// <summary>Reaches those of <see cref="SubscribeAwaited"/>. The wait is over when all that they began has ended.</summary>
    public WaitCondition PublishAwaited<T>(T message)
    {
        var delivery = new Awaited<T>(message, []);
        Publish(delivery);
        return Wait.While(() => delivery.Work.Exists(static work => work is { KeepWaiting: true }));
    }

    /// <param name="handler">Answers what the publisher is to wait for, if anything.</param>
    public IDisposable SubscribeAwaited<T>(Func<T, WaitCondition?> handler) =>
        Subscribe<Awaited<T>>(delivery => delivery.Work.Add(handler(delivery.Message)));

    /// <summary>The messages as an observable, for filtering and joining.</summary>
    public Observable<T> Receive<T>() => ChannelOf<T>();

    /// <summary>Drops every subscription.</summary>
    public void Clear()
    {
        channels.Clear();
        Publishing = null;
    }

    void Deliver<T>(T message, bool isStrict)
    {
        Publishing?.Invoke(typeof(T), message);
        if (!channels.TryGetValue(typeof(T), out var channel))
            return;
        foreach (var subscription in ((Channel<T>)channel).Subscriptions)
        {
            if (isStrict)
                subscription.Handler?.Invoke(message);
            else
                Guard.Run(subscription.Handler, message, typeof(T));
        }
    }

    Channel<T> ChannelOf<T>()
    {
        if (!channels.TryGetValue(typeof(T), out var channel))
            channels[typeof(T)] = channel = new Channel<T>();
        return (Channel<T>)channel;
    }

    sealed record Awaited<T>(T Message, List<WaitCondition?> Work);

    sealed class Channel<T> : Observable<T>
    {
        // Replaced, never changed, so that a delivery keeps the list it began with.
        public Subscription<T>[] Subscriptions { get; private set; } = [];

        public Subscription<T> Add(Action<T> handler)
        {
            var subscription = new Subscription<T>(this, handler);
            Subscriptions = [.. Subscriptions, subscription];
            return subscription;
        }

        public void DropDisposed() => Subscriptions = Array.FindAll(Subscriptions, static subscription => !subscription.IsDestroyed);

        protected override IDisposable SubscribeCore(Observer<T> observer) => Add(observer.OnNext);
    }

    sealed class Subscription<T>(Channel<T> channel, Action<T> handler) : IDisposable, IDestructible
    {
        public Action<T>? Handler { get; private set; } = handler;
        public bool IsDestroyed => Handler is null;

        public void Dispose()
        {
            Handler = null;
            channel.DropDisposed();
        }
    }
}
