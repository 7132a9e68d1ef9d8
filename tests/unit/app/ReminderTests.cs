/*
 * Schedules local notifications and reads back what the desktop service holds. The first test
 * fixes the device's clock and zone and checks quiet hours. The second walks through leaving and
 * returning: pausing plans the set, resuming shows what came due and clears the rest. Its steps
 * share one schedule, so their order matters.
 */
using Korvane.Tour;
using Pellox.AppConfigurations;
using Pellox.Common;
using Thandry.Services.Network;
using Pellox.Outside;

namespace Korvane.Tests;

public sealed class ReminderTests : ContentTest
{
    static IReadOnlyList<Notification> Scheduled => ((DesktopNotifications)OutsideServices.Notifications).Scheduled;

    /// <summary>
    /// The device stands at noon, -05:00. 03:15 waits until 07:00, while a second past seven stays.
    /// 03:15 at +09:00 is 13:15 here, so it is not quiet. 11:00 has already passed, so nothing is
    /// scheduled.
    /// </summary>
    [Theory]
    [InlineData("2024-06-02 03:15:00 -05:00", "2024-06-02 07:00:00 -05:00")]
    [InlineData("2024-06-02 07:00:01 -05:00", "2024-06-02 07:00:01 -05:00")]
    [InlineData("2024-06-03 03:15:00 +09:00", "2024-06-02 13:15:00 -05:00")]
    [InlineData("2024-06-01 11:00:00 -05:00", null)]
    public void QuietHoursAreThoseOfTheDevice(string at, string? expected)
    {
        ServerDateTime.DeviceClock = new WesternClock();
        NotificationUserSettings.SetLocalReceiveOn(PlayerPrefsKeys.ReceiveMidnightLocalNotification, false);
        ComponentLocator.Get<LocalNotificationHandler>().ScheduleNotification("Soup", DateTimeOffset.Parse(at));
        Assert.Equal(expected is null ? null : DateTimeOffset.Parse(expected), Scheduled.SingleOrDefault()?.FireAt);
    }

    [Fact]
    public void LeavingPlansOneSetAndReturningShowsWhatCameDue()
    {
        GameData.UseReal();
        AppService.Initialize(new(EnvironmentType.Production));
        BuiltContent.Speak("en");
        StoppedClock.At("2024-06-01 12:00");
        var reminders = ComponentLocator.Get<LocalNotificationHandler>();
        Broker.Default.Publish(new PreparationRebootMessage());
        Application.SetPaused(true);
        Assert.Equal([1, 7, 14], Scheduled.Select(reminder => (reminder.FireAt - ServerDateTime.Now).Days));
        // A fresh instance reads the same plan, so it outlives the object that made it.
        Assert.Equal(Scheduled, new DesktopNotifications().Scheduled);
        foreach (var hour in (int[])[1, 2])
            reminders.ScheduleNotification("Soup", ServerDateTime.Now.AddHours(hour));

        // Two days on, both Soups and the one-day reminder are due, but equal texts share a slip.
        // Those for days 7 and 14 are dropped.
        StoppedClock.At("2024-06-03 12:00");
        Application.SetPaused(false);
        Assert.Collection(
            Scenes.FindAll<NotificationSlip>().Where(slip => slip.Node.ActiveInHierarchy).Select(slip => slip.bodyText.Value),
            first => Assert.Equal("Soup", first), second => Assert.Contains("takings", second));
        Assert.Empty(Scheduled);

        // Neither message plans anything while the player is here.
        Broker.Default.Publish(new PreparationRebootMessage());
        Broker.Default.Publish(new ResponseApiMessage(typeof(PlayerSigninResponse)));
        Assert.Empty(Scheduled);

        NotificationUserSettings.SetLocalReceiveOn(PlayerPrefsKeys.ReceiveAllLocalNotification, false);
        Application.SetPaused(true);
        Assert.Empty(Scheduled);
    }

    sealed class WesternClock : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.CreateCustomTimeZone("West", TimeSpan.FromHours(-5), null, null);

        public override DateTimeOffset GetUtcNow() => new(2024, 6, 1, 17, 0, 0, TimeSpan.Zero);
    }
}
