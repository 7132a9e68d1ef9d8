using Pellox.Outside;

namespace Pellox.Common;

/// <summary>The game's one channel of notifications, and its end of the push service.</summary>
public sealed class NotificationManager : Component
{
    public const string ChannelId = "ChannelId";

    const int HighImportance = 4;

    public PushNotification PushNotification { get; } = new();

    /// <param name="notificationAt">By the server's clock, which may be minutes or days from the device's.</param>
    public void ScheduleNotification(string title, string body, DateTimeOffset notificationAt) => OutsideServices.Notifications
        .Schedule(new(ChannelId, title, body, notificationAt.AddMinutes(-Math.Round(ServerDateTime.ServerLocalDifferenceTime / 60))));

    public void CancelAllScheduledNotifications() => OutsideServices.Notifications.CancelAll();

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        OutsideServices.Notifications.Register(new(ChannelId, "Default ChannelName", "Generic notifications", HighImportance));
        OutsideServices.Notifications.Received += static notification => Log.Info($"Received {notification}");
    }
}
