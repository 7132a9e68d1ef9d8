using System.Text.Json;

namespace Pellox.Outside;

/// <summary>Keeps the schedule in the settings. What comes due while the window is minimised or closed shows when it is back.</summary>
public sealed class DesktopNotifications : INotificationService
{
    const string ScheduleKey = "desktop_notification_schedule";

    readonly List<Notification> scheduled = Load();

    public event Action<Notification>? Received;

    /// <summary>The earliest first.</summary>
    public IReadOnlyList<Notification> Scheduled => scheduled;

    public void Register(NotificationChannel channel) => Timers.Every(1, FireDue, Clock.Unscaled);

    public void Schedule(Notification notification)
    {
        scheduled.Insert(scheduled.FindLastIndex(other => other.FireAt <= notification.FireAt) + 1, notification);
        Store();
    }

    public void CancelAll()
    {
        FireDue();
        scheduled.Clear();
        Store();
    }

    /// <summary>Shows it now, whenever it is due.</summary>
    public void Fire(Notification notification)
    {
        scheduled.Remove(notification);
        Store();
        NotificationTray.Show(notification.Title, notification.Text);
        Received?.Invoke(notification);
    }

    static List<Notification> Load()
    {
        try
        {
            return JsonSerializer.Deserialize<List<Notification>>(Settings.GetString(ScheduleKey, "[]")) ?? [];
        }
        catch (JsonException)
        {
            return [];
        }
    }

    void Store() => Settings.SetString(ScheduleKey, JsonSerializer.Serialize(scheduled));

    void FireDue()
    {
        while (!Application.IsPaused && scheduled is [var next, ..] && next.FireAt <= ServerDateTime.DeviceClock.GetUtcNow())
        {
            DropDue(next.Text);
            Fire(next);
        }
    }

    // After a day away one text may have come due several times.
    void DropDue(string text)
    {
        var now = ServerDateTime.DeviceClock.GetUtcNow();
        scheduled.RemoveAll(notification => notification.Text == text && notification.FireAt <= now);
    }
}
