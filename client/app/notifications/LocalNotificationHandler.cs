/*
 * Rebuilds the planned reminders at each pause and clears them at each return.
 * CheckLocalNotification picks the master data rows that the player's choices allow and hands each
 * to its category's method, which calculates times and ends in ScheduleNotification. There the
 * time is put into the device's zone, moved out of the quiet hours and registered. A reboot to the
 * title is treated as a pause, and a sign-in response withdraws what was planned then.
 */
using static Pellox.Common.NotificationUserSettings;

namespace Pellox.Common;

/// <summary>Plans the reminders afresh whenever the player leaves, and withdraws them when the player is back.</summary>
public sealed partial class LocalNotificationHandler : Component
{
    /// <summary>From midnight until this time of the device's day, the player may ask for quiet.</summary>
    static readonly TimeSpan MidnightEndAt = TimeSpan.FromHours(7);

    static TimeZoneInfo DeviceZone => ServerDateTime.DeviceClock.LocalTimeZone;
    static string WorldName => MasterDataManager.Current.World.FirstOrDefault(WorldSettings.CurrentWorldId)?.Name ?? "";

    /// <summary>
    /// A row that cannot be disabled passes regardless of the settings. Others need the general
    /// switch and, if ChoiceKeyOf names one, their own switch as well; a null key leaves only the
    /// general one.
    /// </summary>
    public static bool CanRegistered(LocalNotificationData row) =>
        !row.CanDisabled || (IsReceiveAll && (ChoiceKeyOf(row) is not { } key || IsReceiveLocalNotification(key)));

    public void CancelAll() => ComponentLocator.Get<NotificationManager>().CancelAllScheduledNotifications();

    public void CheckLocalNotification()
    {
        // The player's choices are read here, at planning time, so a changed switch takes effect
        // with the next pause.
        foreach (var row in MasterDataManager.Current.LocalNotification.Where(CanRegistered))
        {
            // The others need to know the player.
            if (row.Category != LocalNotificationCategoryType.Retention && !PlayerInitializeTask.IsInitialized)
                continue;
            switch (row.Category)
            {
                case LocalNotificationCategoryType.InventoryCapacityFull: InventoryCapacityFull(row); break;
                case LocalNotificationCategoryType.Retention: Retention(row); break;
                case LocalNotificationCategoryType.RegularGameEventStart: RegularGameEventStart(row); break;
                case LocalNotificationCategoryType.MultiPvpNextWeekEntry: MultiPvpNextWeekEntry(row); break;
                case LocalNotificationCategoryType.MultiPvpStartBattle: MultiPvpStartBattle(row); break;
                case LocalNotificationCategoryType.MultiPvpArrival: MultiPvpArrival(row); break;
                default: Log.Error($"未対応のローカル通知カテゴリ[{row.Category}]です!!"); break;
            }
        }
    }

    public void ScheduleNotification(string body, DateTimeOffset at)
    {
        // The conversion comes first because TimeOfDay follows the offset that the value carries,
        // and the quiet hours are meant in device time.
        at = TimeZoneInfo.ConvertTime(at, DeviceZone);
        // With quiet asked for, 02:30 gets 4:30 added and becomes 07:00 of the same day. Exactly
        // 07:00 gets nothing added.
        if (!IsReceiveLocalNotification(PlayerPrefsKeys.ReceiveMidnightLocalNotification) && at.TimeOfDay <= MidnightEndAt)
            at += MidnightEndAt - at.TimeOfDay;
        // Callers that skip Schedule rely on this check to drop past times.
        if (at <= ServerDateTime.Now)
            return;
        Log.Info($"ローカル通知登録\n{body}\n{at}");
        ComponentLocator.Get<NotificationManager>().ScheduleNotification("", body, at);
    }

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        // Whoever goes back to the title may leave from there, or sign in and play on.
        Broker.Default.Subscribe<PreparationRebootMessage>(_ => OnApplicationPause(true)).AddTo(this);
        Broker.Default.Subscribe<ResponseApiMessage>(message =>
        {
            if (message.ResponseType == typeof(PlayerSigninResponse))
                CancelAll();
        }).AddTo(this);
        // Starting the game is coming back too.
        OnApplicationPause(Application.IsPaused);
    }

    protected override void OnApplicationPause(bool isPaused)
    {
        // Cancelling comes before planning too, since the plan is built from scratch and would
        // otherwise double reminders still waiting.
        CancelAll();
        if (isPaused)
            CheckLocalNotification();
    }

    /// <summary>
    /// Gives the setting by which a player switches off one kind of reminder. Retention rows other
    /// than Retention1days fall to null, as do unknown categories.
    /// </summary>
    static string? ChoiceKeyOf(LocalNotificationData row) => row.Category switch
    {
        LocalNotificationCategoryType.InventoryCapacityFull => PlayerPrefsKeys.ReceiveEquipmentMaxLocalNotification,
        LocalNotificationCategoryType.Retention when row.LocalNotificationType == LocalNotificationType.Retention1days =>
            PlayerPrefsKeys.ReceiveElapsedDayLocalNotification,
        LocalNotificationCategoryType.RegularGameEventStart => PlayerPrefsKeys.ReceiveRegularRaidLocalNotification,
        LocalNotificationCategoryType.MultiPvpNextWeekEntry => PlayerPrefsKeys.ReceiveMultiPvpNextWeekEntryLocalNotification,
        LocalNotificationCategoryType.MultiPvpStartBattle => PlayerPrefsKeys.ReceiveMultiPvpStartBattleLocalNotification,
        LocalNotificationCategoryType.MultiPvpArrival => PlayerPrefsKeys.ReceiveMultiPvpArrivalLocalNotification,
        _ => null,
    };
}
