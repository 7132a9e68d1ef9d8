namespace Pellox.Common;

/// <summary>Which notifications the player wants, on this device, in every world.</summary>
public static class NotificationUserSettings
{
    const int OffValue = 0;
    const int OnValue = 1;

    public static bool IsReceiveAll => IsReceiveLocalNotification(PlayerPrefsKeys.ReceiveAllLocalNotification);

    /// <summary>All are on until the player says otherwise, except that of a team entering a site.</summary>
    public static bool IsReceiveLocalNotification(string key) =>
        Settings.GetInt(key, key == PlayerPrefsKeys.ReceiveMultiPvpSiteEntryNotification ? OffValue : OnValue) == OnValue;

    public static void SetLocalReceiveOn(string key, bool isOn)
    {
        if (isOn == IsReceiveLocalNotification(key))
            return;
        Settings.SetInt(key, isOn ? OnValue : OffValue);
        Settings.Save();
    }

    /// <summary>The choices that concern the server's own notifications.</summary>
    public static PushNotificationSetting[] CreateSigninNotificationSettings() =>
    [
        Choice(PushNotificationType.midnight, PlayerPrefsKeys.ReceiveMidnightLocalNotification),
        Choice(PushNotificationType.multi_pvp_site_entry, PlayerPrefsKeys.ReceiveMultiPvpSiteEntryNotification),
        Choice(PushNotificationType.guild_join_request, PlayerPrefsKeys.ReceiveGuildJoinRequestNotification),
    ];

    static PushNotificationSetting Choice(PushNotificationType type, string key) =>
        new() { type = (int)type, is_receive = IsReceiveLocalNotification(key) };
}
