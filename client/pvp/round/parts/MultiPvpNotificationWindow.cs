/*
 * Takes notifications from the map's queue one at a time and shows each for showDuration seconds,
 * then plays the animation backward before the next. An update message starts the routine only
 * while shownSiteId is 0, so that field is both the lamp being shown and the sign that a show is
 * running. A click publishes that id.
 */
namespace Korvane.Town.MultiPvp;

/// <summary>Tells what has just happened to the player's teams and lamps, one thing at a time. Its states are success and failed.</summary>
public sealed class MultiPvpNotificationWindow : Component
{
    public CommonPushButton button = null!;
    public Tween tweenAnimation = null!;
    public MultiPvpLandmarkIcon landmarkIcon = null!;
    public Text titleText = null!;
    public Text notificationText = null!;
    public float showDuration = 4;

    int shownSiteId;

    /// <summary>The lamp whose own page tells how its shows end; 0 for none.</summary>
    public int PageSiteId { get; set; }

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickMultiPvpNotificationWindowMessage(shownSiteId)));
        this.WhileShown<UpdateMultiPvpLogMessage>(Broker.Default, _ => StandbyShow());
    }

    /// <summary>
    /// Also called by Run when the queue is empty: setting the id back to 0 is what lets
    /// StandbyShow start a new routine.
    /// </summary>
    protected override void OnEnabled()
    {
        shownSiteId = 0;
        button.Node.SetActive(false);
    }

    void StandbyShow()
    {
        if (shownSiteId == 0)
            StartRoutine(Run());
    }

    IEnumerator Run()
    {
        while (LampRound.Map.DequeueNotification() is { Site: { } site } model)
        {
            var type = model.NotificationType;
            // The notification has already left the queue here, so one skipped for the lamp of the
            // open page is not shown later. A SiteRaid is shown even there.
            if (site.Id == PageSiteId && type != MultiPvpNotificationType.SiteRaid)
                continue;
            shownSiteId = site.Id;
            button.Node.SetActive(true);
            landmarkIcon.Setup(site);
            titleText.Value = LocalizationText.Get($"round.news.{type}");
            notificationText.Value =
                LocalizationText.Format($"round.news.{type}.text", site.Name, MultiPvpPlayerDisplayInformation.NameOf(this, model.Player));
            Node.SetState("success", type == MultiPvpNotificationType.ConqueredSuccess);
            Node.SetState("failed", type is MultiPvpNotificationType.ConqueredFailed or MultiPvpNotificationType.DefenseFailed);
            tweenAnimation.PlayAnimation();
            yield return Wait.Seconds(showDuration);
            tweenAnimation.PlayBackward();
            // Waits for the backward animation to end, so that the next texts do not replace these
            // while they are still leaving.
            yield return Wait.Seconds(tweenAnimation.Seconds);
        }
        OnEnabled();
    }
}
