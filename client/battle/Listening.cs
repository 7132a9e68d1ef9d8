namespace Korvane.Town.Battle;

static class Listening
{
    /// <summary>Hears a message of the process for as long as the component lives, but only while it is showing.</summary>
    public static void WhileShowing<T>(this Component listener, Action<T> handler) => listener.WhileShown(Broker.Default, handler);
}
