namespace Pellox.Outside;

/// <summary>No push service reaches a desktop: its messages come from the local services, or are made in the gallery.</summary>
public sealed class DesktopPush : IPushService
{
    public event Action<PushMessage>? Received;

    public Job<string> RequestToken() => Job.Completed(StandIn.Identifier("desktop_push_address"));

    /// <summary>From any thread.</summary>
    public static void Receive(PushMessage message) => MainLoop.Post(() => (OutsideServices.Push as DesktopPush)?.Deliver(message));

    public void Deliver(PushMessage message)
    {
        if (message.Text is { } text)
            NotificationTray.Show("", text);
        Received?.Invoke(message);
    }
}
