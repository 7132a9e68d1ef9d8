namespace Korvane.Town;

/// <summary>How the widgets of one screen talk, when the same kind of screen may lie covered below.</summary>
static class TownMessages
{
    public static void PublishInTown<T>(this Component _, T message) => TownBroker.Current.Publish(message);

    /// <summary>Hears the Town's broker, but only while the listener is showing.</summary>
    public static void WhileShown<T>(this Component listener, Action<T> handler) => listener.WhileShown(TownBroker.Current, handler);
}
