/*
 * Shows whether the night may be started again, counts down to that moment and sends the reset
 * once the player has confirmed it. OnLoaded calls FollowReset after drawing the map, which starts
 * a timer that runs ShowReset every second. GoToDifficultySelect stops the timer.
 */
namespace Korvane.Town.Live.GameEvent;

// Starting the night again, and the wait until that is allowed.
public sealed partial class TownGameEventEncoreEventMapLayer
{
    const string EncoreEventResetConfirmDialogView = "EncoreEventResetConfirmDialog";

    public CommonPushButton resetButton = null!;
    public Text resettableAtText = null!;
    public CommonBadge resettableBadge = null!;

    IDisposable? countdown;

    /// <summary>
    /// A night without a resettable time can be reset right away.
    /// </summary>
    bool CanReset => !night.HasResettableAt || night.CanReset;

    void InitializeReset()
    {
        resetButton.OnClickUp.AddListener(() => gameEvent.IfOpen(OnClickReset));
        tipsButton.OnClickUp.AddListener(() =>
            EncoreEventTipsManager.OpenEventTipsIfNeeded(RaidEncoreEventTipsType.resettable, isFromTipsButton: true));
    }

    void FollowReset()
    {
        if (!CanReset)
            gameEvent?.UnsetForceBadge();
        // Each load comes through here, so the earlier timer has to go first or two would run. The
        // new one is stored before ShowReset is called, because that call may already dispose it.
        countdown?.Dispose();
        countdown = Timers.Every(1, ShowReset).AddTo(this);
        ShowReset();
    }

    void ShowReset()
    {
        resetButton.SetColor(CanReset);
        resettableBadge.SetActive(CanReset);
        var left = night.ResettableAt - ServerDateTime.Now;
        resettableAtText.Node.SetActive(!CanReset);
        resettableAtText.FormatLive(left.Hours, left.Minutes, left.Seconds);

        // The picture book waits until the map is looked at and at rest, and is offered once.
        if (!CanReset || View is not { IsTopView: true } || !ViewDirector.IsIdle || presentation.IsRunning)
            return;
        // Until this point is reached the timer keeps running and tries again each second;
        // stopping it is what makes the offer happen once.
        countdown?.Dispose();
        EncoreEventTipsManager.OpenEventTipsIfNeeded(RaidEncoreEventTipsType.resettable, isFromTipsButton: false);
    }

    void OnClickReset()
    {
        const string Words = "EncoreEventConfirmDialog-";
        if (!CanReset)
            this.ShowLocalizedToast("night.reset.early");
        else
            this.Ask(
                Questions.Of(EncoreEventResetConfirmDialogView, $"{Words}Title", $"{Words}Message", $"{Words}ButtonOk", "lampout"),
                () => this.SendToEvent(new GameEventEncoreEventResetRequest { encore_event_id = EventId }, _ => GoToDifficultySelect()));
    }
}
