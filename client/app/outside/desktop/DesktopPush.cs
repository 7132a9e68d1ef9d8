namespace Pellox.Outside;

/// <summary>No server reaches a desktop this way: its messages are made in the gallery.</summary>
public sealed class DesktopPush : IPushService
{
    public event Action<PushMessage>? Received;

    public Job<string> RequestToken() => Job.Completed(StandIn.Identifier("desktop_push_address"));

    public void Deliver(PushMessage message)
    {
        if (message.Text is { } text)
            NotificationTray.Show("", text);
        Received?.Invoke(message);
    }
}
