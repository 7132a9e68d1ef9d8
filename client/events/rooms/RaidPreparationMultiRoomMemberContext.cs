/*
 * Runs the preparation screen for a player in another's room. The base class polls the room; this
 * class acts on a started battle and on dismissal, and leaves the other statuses to the base.
 * Leaving goes through a question and a request whose errors may themselves show that the room is
 * gone or already fighting.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Somebody else's room. There is nothing to press but the way out.</summary>
public sealed class RaidPreparationMultiRoomMemberContext(TownGameEventCorpsChoiceLayer owner, IGameEventRoom room)
    : RaidPreparationMultiRoomContext(owner, room)
{
    /// <summary>
    /// Failures 1 and 2 ask the player to try again; the third opens the dialog back to the title.
    /// The count is kept for the whole life of the context.
    /// </summary>
    const int LeaveRetryCount = 2;

    int leaveErrorCount;

    public override bool ChallengeCountVisibility => !Properties.IsRelieveRaidBoss;

    public override void Setup()
    {
        Panel.SetButtons("TownGameEventCorpsChoiceLayer-ButtonMemberLeave", okKey: null);
        base.Setup();
        Panel.condition.Setup(RoomModel.RoomId, RoomModel.Condition, password: null);
    }

    public override void Leave() => AskToLeave("GameEventPreparation-LeaveConfirmMessage", RequestLeave);

    /// <summary>
    /// The battle start reaches a member through polling, as the started status.
    /// </summary>
    public override void GoOrReady() { }

    protected override void RefreshMembers() => Panel.RefreshMembers(RoomModel.SortedMembers, isRoomOwner: false, SeatOffer.Open);

    protected override void OnStatus(RaidCheckStatus status, IGameEventRoom room)
    {
        if (status == RaidCheckStatus.started)
            RequestMemberBattle();
        else if (status == RaidCheckStatus.dismissed)
            OnDismissed();
        else
            base.OnStatus(status, room);
    }

    void OnDismissed() => BackToList("TownGameEventCorpsChoiceLayer-DismissedMessage");

    // Polling again after a failure would only find the same battle, and ask for it without end.
    void RequestMemberBattle()
    {
        // Sets IsOver, so that Enabled can't start the polling again after the next line stops it.
        // It empties Properties.Room but not RoomModel, which the request below still needs.
        End();
        Disabled();
        new GameEventRoomProxy(Owner, Properties) { OnGivenUp = () => Owner.CloseViewWhenOnTop() }.StartAsMember(RoomModel, ShowBattle);
    }

    /// <summary>
    /// Also the retry action of ShowLeaveError. If the battle has meanwhile been fought, the member
    /// fetches its result instead of leaving.
    /// </summary>
    void RequestLeave() => Interrupt(new()
    {
        IsToastRoomDissolutionOnTop = true,
        OnErrorDissolution = _ => OnDissolution(),
        OnErrorDismissed = _ => OnDismissed(),
        OnErrorBattleExecuted = _ => RequestMemberBattle(),
        OnErrorRoomInBattle = ShowLeaveError,
        OnErrorRoomNotExited = ShowLeaveError,
    }).Leave(RoomModel, () => BackToList());

    void ShowLeaveError(ErrorData error)
    {
        if (++leaveErrorCount > LeaveRetryCount)
        {
            ComponentLocator.Get<AppTasksSupervisor>().OpenBackTitleDialog(LocalizationText.Get("dialog_message_connection_failed"));
            return;
        }
        var question = Questions.Of("LeaveRoomAgain", "dialog_title_confirm", "dialog_title_confirm", "dialog_button_retry", "door");
        question.Message = error.Message;
        Owner.Ask(question, RequestLeave);
    }
}
