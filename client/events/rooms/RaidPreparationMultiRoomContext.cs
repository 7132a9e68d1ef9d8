namespace Korvane.Town.Live.GameEvent;

/// <summary>A room, kept in step with the server while its screen is uncovered and no request of its own is on the way.</summary>
public abstract class RaidPreparationMultiRoomContext : GameEventPreparationContextBase
{
    readonly RaidRoomCheckStatusPolling polling;
    bool isInitialized;
    bool isRequesting;

    protected RaidPreparationMultiRoomContext(TownGameEventCorpsChoiceLayer owner, IGameEventRoom room) : base(owner)
    {
        RoomModel = room;
        polling = new(owner.corpsPreparation, () => RoomModel, OnStatus);
    }

    public IGameEventRoom RoomModel { get; private set => field = Properties.Room = value; }
    public override bool AddChallengeCountButtonVisibility => !IsRaidBoss;

    /// <summary>The battle has begun, or the player is out.</summary>
    protected bool IsOver { get; private set; }

    protected bool IsRaidBoss => Properties.RaidType == RaidType.raid_boss;
    protected override IGameEventRoomMember? Host => RoomModel.GetOwner();

    public override void Setup()
    {
        InitializeHeader(RoomModel.GetRoomName());
        RefreshMembers();
        isInitialized = true;
    }

    public override void Enabled()
    {
        if (!IsOver && !isRequesting && Panel.Node.ActiveInHierarchy)
            polling.Start(immediate: isInitialized);
    }

    public override void Disabled() => polling.Stop();

    public void OnDissolution() => BackToList("TownGameEventCorpsChoiceLayer-DissolutionMessage");

    protected abstract void RefreshMembers();

    protected virtual void OnStatus(RaidCheckStatus status, IGameEventRoom room)
    {
        if (status == RaidCheckStatus.dissolution)
            OnDissolution();
        else if (status == RaidCheckStatus.changed)
        {
            RoomModel = room;
            RefreshMembers();
        }
    }

    /// <summary>For one request, during which nobody polls. If it fails and the player is still in the room, polling goes on.</summary>
    protected GameEventRoomProxy Interrupt(GameEventRoomErrorHandler? errors = null)
    {
        isRequesting = true;
        polling.Stop();
        return new(Owner, Properties)
        {
            Errors = errors ?? new() { IsToastRoomDissolutionOnTop = true, OnErrorDissolution = _ => OnDissolution() },
            OnGivenUp = GoOn,
        };
    }

    protected void GoOn()
    {
        isRequesting = false;
        Enabled();
    }

    protected void End() => (IsOver, Properties.Room, Properties.HasInvited) = (true, null, false);

    protected void BackToList(string? toastKey = null)
    {
        End();
        Owner.SetupCorpsChoice();
        if (toastKey is not null)
            Owner.ShowLocalizedToast(toastKey);
    }

    protected void AskToLeave(string questionKey, Action leave) =>
        Owner.Ask(Questions.Of("LeaveRoom", "dialog_title_confirm", questionKey, "dialog_button_ok", "door"), leave);

    /// <summary>A raid boss's screen stays below its battle, for the next room.</summary>
    protected void ShowBattle(IGameEventBattleResponse response)
    {
        End();
        Broker.Default.Publish(new OpenChatMessage(IsOpen: false));
        if (IsRaidBoss)
            OpenBattleOrResult(response, isStay: true, isPopToEventTop: IsRoomOwner);
        else
            OnBattleResponseToQuestList(response, isStay: false);
    }
}
