/*
 * Keeps the settings the server has acknowledged apart from the player's pending toggles, so that
 * only real differences are sent. Update merely records a toggle; RequestPushNotificationSettings
 * sends, and its answer moves the sent values into the acknowledged state. The overall switch has
 * no pending copy here: it is read from NotificationUserSettings and compared with the
 * acknowledged value.
 */
namespace Korvane.Network.Entities;

/// <summary>The notification choices that the server knows, and the changes it has yet to hear of.</summary>
public sealed class PushNotificationEntity(PlayerSigninResponse response) : Entity<PushNotificationEntity>
{
    readonly PushNotificationSetting[] sent = response.Request.push_notification_settings;
    /// <summary>
    /// A toggle that is switched back stays here but is filtered out on comparison: with true
    /// acknowledged, Update to false and then to true leaves an entry of true, which counts as no
    /// change.
    /// </summary>
    readonly OrderedDictionary<PushNotificationType, bool> changes = [];
    bool isEnableNotifications = response.Request.enable_notifications;

    /// <summary>
    /// Answers from the acknowledged state, so a pending toggle does not show here; a type the
    /// server did not list gives false.
    /// </summary>
    public bool CanPushNotification(PushNotificationType type) => Find(type) is { is_receive: true };

    public void Update(PushNotificationType type, bool isOn)
    {
        if (Find(type) is null)
            Log.Error($"指定された PushNotificationType {type} が見つかりません");
        else
            changes[type] = isOn;
    }

    public bool IsModified() =>
        NotificationUserSettings.IsReceiveAll != isEnableNotifications || GetModifiedPushNotificationSettings() is not [];

    public PushNotificationSetting[] GetModifiedPushNotificationSettings() =>
    [
        .. changes
            .Where(change => change.Value != CanPushNotification(change.Key))
            .Select(change => new PushNotificationSetting { type = (int)change.Key, is_receive = change.Value }),
    ];

    /// <summary>Sends the changes; without any it calls back at once.</summary>
    public void RequestPushNotificationSettings(Action? onFinish)
    {
        if (!IsModified())
        {
            onFinish?.Invoke();
            return;
        }
        var request = new PushNotificationSettingEditRequest
        {
            enable_notifications = NotificationUserSettings.IsReceiveAll,
            push_notification_settings = GetModifiedPushNotificationSettings(),
        };
        request.ToTask(isBlockTap: true).OnResponse(_ =>
        {
            // Taken from the request, not from the settings, which may have changed while the
            // answer was awaited.
            isEnableNotifications = request.enable_notifications;
            foreach (var setting in request.push_notification_settings)
                Find(setting.PushNotificationType)?.is_receive = setting.is_receive;
            changes.Clear();
            onFinish?.Invoke();
        }).AddToTaskQueue();
    }

    PushNotificationSetting? Find(PushNotificationType type) => sent.FirstWith(setting => setting.PushNotificationType, type);
}
