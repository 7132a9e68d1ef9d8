/*
 * Runs the preparation screen for the room's owner, who can start, dissolve, dismiss members,
 * invite and edit the entry conditions. Each refresh of the members redraws the seats and then
 * checks whether the battle should start by itself. Requests go through Interrupt, which stops the
 * polling; afterwards the context either ends or calls GoOn.
 */
using Pellox.Common.Chat;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The room that the player has opened.</summary>
public sealed class RaidPreparationMultiRoomOwnerContext(TownGameEventCorpsChoiceLayer owner, IGameEventRoom room)
    : RaidPreparationMultiRoomContext(owner, room)
{
    /// <summary>
    /// Taken from the room at the start and replaced only by UpdateConditionView. Rooms that arrive
    /// by polling don't change it, so inviting and editing go by this copy.
    /// </summary>
    GameEventRoomViewCondition condition = room.Condition;
    bool wasComplete;

    public override bool IsRoomOwner => true;

    /// <summary>The chat takes invitations only to rooms that ask for some Presence and for no password.</summary>
    bool MayInvite => condition is { is_password_required: false, required_minimum_deck_total_battle_point: > 0 };

    public override void Setup()
    {
        Panel.SetButtons("TownGameEventCorpsChoiceLayer-ButtonDissolve", "TownGameEventCorpsChoiceLayer-ButtonChallenge");
        base.Setup();
        Panel.condition.Setup(RoomModel.RoomId, condition, Properties.Password);
    }

    /// <summary>
    /// Dissolving closes the whole view, whereas a member who leaves returns to the room list.
    /// </summary>
    public override void Leave() => AskToLeave("GameEventPreparation-DissolutionConfirmMessage", () => Interrupt().Leave(RoomModel, () =>
    {
        End();
        Owner.CloseView();
    }));

    public override void GoOrReady()
    {
        if (RoomModel.IsReady())
            Interrupt().Start(RoomModel, ShowBattle);
        else
            Owner.ShowLocalizedToast("TownGameEventCorpsChoiceLayer-ThereIsMemberNotReadyMessage");
    }

    /// <summary>
    /// GoOn polls at once rather than after the interval, so the freed seat shows up with the next
    /// changed status.
    /// </summary>
    public void Kick(IGameEventRoomMember member) => Interrupt().Dismiss(RoomModel, member, GoOn);

    public void Invite()
    {
        if (!MayInvite)
        {
            Owner.ShowLocalizedToast("RoomRecruitingButton-InvalidToastMessage");
            return;
        }
        Broker.Default.Publish(
            new OpenChatMessage(IsOpen: true, IsSelectTab: true, ChatTabType.RaidEventUniversal, IsCheckNewMessage: true));
        // The cast holds for raid boss rooms only, and ShowSeats offers inviting only in those.
        ViewDirector.Current.Push(
            "TownGameEventInviteInputLayer", new GameEventInviteProperties { Room = (IGameEventRaidBossRoom)RoomModel });
    }

    /// <summary>
    /// False marks the invitation as sent, which turns the offer on a raid boss's seats to Open;
    /// true takes that back.
    /// </summary>
    public void EnableInviting(bool isEnabled)
    {
        Properties.HasInvited = !isEnabled;
        ShowSeats();
    }

    public void EditCondition() => ViewDirector.Current.Push("TownGameEventCorpsConditions", new GameEventCorpsConditionsProperties
    {
        DisplayMode = GameEventCorpsConditionsDisplayMode.ChangeConditions,
        RoomId = RoomModel.RoomId,
        RoomKey = RoomModel.Key(),
        RequiredMinimumTotalBattlePoint = condition.required_minimum_deck_total_battle_point,
        Password = Properties.Password,
    }.For(Properties));

    /// <summary>
    /// Both values are stored before the panel is drawn, so that a later EditCondition starts from
    /// what was just accepted.
    /// </summary>
    public void UpdateConditionView(GameEventRoomViewCondition changed, string changedPassword)
    {
        (condition, Properties.Password) = (changed, changedPassword);
        Panel.condition.Setup(RoomModel.RoomId, condition, changedPassword);
        TownBroker.Current.Publish(new UpdateRaidBossRoomInviteButton(IsEnabled: true));
    }

    /// <summary>Starts once each time that the room becomes full with everybody ready, or that the setting is switched on.</summary>
    public void UpdateAutoRoomStart()
    {
        // With the setting on and five places, the fifth member being ready makes this true while
        // wasComplete is false, so the battle starts. The next refresh finds both true and does
        // nothing. Once somebody leaves, wasComplete falls back to false, and a refilled room
        // starts again.
        var isComplete = GameEventBattlePlaySettings.IsAutoRoomStart
            && RoomModel.SortedMembers.Length == Panel.FullMembersCount() && RoomModel.IsReady();
        var isNews = isComplete && !wasComplete;
        // Stored before GoOrReady, so that a refresh caused by the start can't start it twice.
        wasComplete = isComplete;
        if (isNews)
            GoOrReady();
    }

    protected override void RefreshMembers()
    {
        ShowSeats();
        UpdateAutoRoomStart();
    }

    void ShowSeats()
    {
        // Rooms of other kinds always get Open. For a raid boss not yet invited to, a minimum of 1
        // without a password gives Invite; a minimum of 0, or any password, gives InviteLater.
        var offer = !IsRaidBoss || Properties.HasInvited ? SeatOffer.Open : MayInvite ? SeatOffer.Invite : SeatOffer.InviteLater;
        Panel.RefreshMembers(RoomModel.SortedMembers, isRoomOwner: true, offer);
        Panel.okButton.SetColor(RoomModel.IsReady());
        Panel.SetStartNote(RoomModel.IsReady() ? "events.room.all_ready" : "events.room.tea");
    }
}
