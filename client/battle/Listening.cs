namespace Korvane.Town.Battle;

static class Listening
{
    /// <summary>Hears a message of the process for as long as the component lives, but only while it is showing.</summary>
    public static void WhileShowing<T>(this Component listener, Action<T> handler) => Broker.Default.Subscribe<T>(message =>
    {
        if (listener.Node.ActiveInHierarchy)
            handler(message);
    }).AddTo(listener);

    /// <summary>Has the back key go to an overlay of the screen instead of the screen, or no longer.</summary>
    public static void TakeBackKey(this Component overlay, bool takes, Action onBack) => Broker.Default.Publish(
        new BackButtonScreenOverlayMessage(overlay, IsAdd: takes, overlay.Node.GetAbove<Canvas>(), onBack));
}
