/*
 * Plays the part of the outside world: it plans and fires notifications, delivers pushes, opens
 * links and sets whether a video is available. Services come from OutsideServices and are tested
 * for their Desktop types; with another implementation those calls are skipped. The schedule grid
 * reads the listed array, which ShowSchedule replaces after planning and after each firing.
 */
using Pellox.Outside;

namespace Pellox.Development;

/// <summary>The gallery's page on which a developer plays the outside world.</summary>
public sealed class GalleryOutside : Component
{
    public InfiniteGridScroll schedule = null!;
    public Node noSchedule = null!;
    public TextField linkField = null!;
    public CommonPushButton soldOutButton = null!;
    public Text folderText = null!;

    Notification[] listed = [];

    static DesktopNotifications? Notifications => OutsideServices.Notifications as DesktopNotifications;

    /// <summary>Plans the reminders as leaving the game would.</summary>
    public void Plan()
    {
        var reminders = ComponentLocator.Get<LocalNotificationHandler>();
        // Cancelling comes first, so that what was planned before does not stay beside the new
        // plan.
        reminders.CancelAll();
        reminders.CheckLocalNotification();
        ShowSchedule();
    }

    /// <summary>
    /// The type's name both picks the localized text and goes into the payload, beside the current
    /// world's id.
    /// </summary>
    public void Push(PushNotificationType type) => (OutsideServices.Push as DesktopPush)?.Deliver(new(
        LocalizationText.Get($"outside.push.{type}.text"),
        new Dictionary<string, string> { ["type"] = $"{type}", ["world_id"] = $"{WorldSettings.CurrentWorldId}" }));

    /// <param name="code">The campaign and its code, as in "1/LAMP213".</param>
    public void Compose(string code) =>
        linkField.Value = $"{Deployment.OfficialSiteUrl}/gift?id={code.Replace("/", "&serial=", StringComparison.Ordinal)}";

    /// <summary>The gallery goes first, so that the link finds the screen below it.</summary>
    public void OpenLink()
    {
        DevGalleryLayer.Toggle();
        (OutsideServices.Links as DesktopLinks)?.Open(linkField.Value);
    }

    public void ShowVideo() => ComponentLocator.Get<AdvertisementHandler>().LaunchTestSuite();

    public void AskForReview() => OutsideServices.Reviews.Prompt();

    public void SendReport()
    {
        ComponentLocator.Get<CrashReportHandler>().Send("A test from the gallery");
        this.ShowLocalizedToast("outside.written");
    }

    public void SendEvent()
    {
        AttributionEventTracker.SendCallbackEvent(EventStatus.TutorialStart, "source", "gallery");
        this.ShowLocalizedToast("outside.written");
    }

    public void CopyFolder()
    {
        Device.Current.Clipboard = StandIn.Folder;
        this.ShowLocalizedToast("outside.copied");
    }

    protected override void OnStart()
    {
        // The lambda reads the listed field each time it runs, so a cell filled after a refresh
        // takes from the new array.
        schedule.Fill<GalleryReminderCell>(cell => cell.Setup(listed[cell.Index], Fire));
        ShowSchedule();
        folderText.Value = StandIn.Folder;
        if (OutsideServices.Videos is not DesktopVideos videos)
            return;
        // On means sold out, so the state is the opposite of IsVideoAvailable, and a click flips
        // the availability.
        soldOutButton.SetStateOn(!videos.IsVideoAvailable);
        soldOutButton.OnClickUp.AddListener(() => videos.IsVideoAvailable = !videos.IsVideoAvailable);
    }

    void Fire(Notification notification)
    {
        Notifications?.Fire(notification);
        ShowSchedule();
    }

    /// <summary>
    /// Copies the schedule into an array, whose length then gives the grid its number of cells.
    /// Without a desktop service the array is empty and noSchedule appears.
    /// </summary>
    void ShowSchedule()
    {
        listed = [.. Notifications?.Scheduled ?? []];
        schedule.Setup(listed.Length);
        noSchedule.SetActive(listed is []);
    }
}
