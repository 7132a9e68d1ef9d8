namespace Pellox.Outside;

public sealed record NotificationChannel(string Id, string Name, string Description, int Importance);

/// <param name="FireAt">By the device's clock.</param>
public sealed record Notification(string ChannelId, string Title, string Text, DateTimeOffset FireAt)
{
    public string SmallIcon { get; init; } = "local_notify_small_icon";
    public string LargeIcon { get; init; } = "local_notify_large_icon";
    public int Number { get; init; } = 1;
}

/// <summary>The device's scheduler of reminders, which outlives the game.</summary>
public interface INotificationService
{
    /// <summary>One has come due while the game runs.</summary>
    event Action<Notification>? Received;

    /// <summary>Also asks for the permission to notify, where the device wants that.</summary>
    void Register(NotificationChannel channel);

    void Schedule(Notification notification);
    void CancelAll();
}
