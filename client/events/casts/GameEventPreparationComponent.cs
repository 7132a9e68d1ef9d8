/*
 * Runs the panel of one fight for a context that can be exchanged. Initialize must come first,
 * since it stores the layer whose quest and event the other methods read. Show then puts a context
 * in place, and its Setup calls back to fill buttons, seats and tries. Clicks and broker messages
 * go to whichever context is current, and those meant for a room's host are dropped while another
 * kind is shown.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>One prepared fight. It has no rules: its context fills it and hears its buttons.</summary>
public sealed class GameEventPreparationComponent : Component
{
    [Below] public List<GameEventPreparationMember> members = [];

    /// <summary>Stands where the other seats would, for a fight alone.</summary>
    public Node opponentsRoot = null!;

    [Below, Prototype] public CommonUnitProfile opponentCell = null!;
    public Node portraitRoot = null!;
    public AvatarLargeMask opponent = null!;

    /// <summary>In the picture, for a fight against another troupe.</summary>
    public Text hourText = null!;

    public RaidCorpsPreparationCondition condition = null!;
    public Node triesRoot = null!;
    public GameEventQuestChallengeCount challengeCount = null!;
    public GameEventPresentChanceTag presentChanceTag = null!;
    public CommonPushButton autoRoomStartButton = null!;
    public CommonPushButton cancelButton = null!;
    public CommonPushButton okButton = null!;
    public Text okText = null!;
    public Text okNoteText = null!;
    public Node waitingNote = null!;

    TownGameEventCorpsChoiceLayer ownerLayer = null!;

    public GameEventPreparationContextBase? Context { get; private set; }

    RaidPreparationMultiRoomOwnerContext? Hosting => Context as RaidPreparationMultiRoomOwnerContext;

    /// <summary>
    /// Meant to run once for a panel, as each call adds the listeners and opponent cells again. The
    /// listeners look up Context when they fire, so Show can swap it without wiring anything anew.
    /// </summary>
    public void Initialize(TownGameEventCorpsChoiceLayer layer)
    {
        ownerLayer = layer;
        cancelButton.OnClickUp.AddListener(() => Context?.Leave());
        okButton.OnClickUp.AddListener(OnClickOk);
        autoRoomStartButton.OnClickUp.AddListener(OnClickAutoRoomStart);
        condition.settingsButton.OnClickUp.AddListener(() => Hosting?.EditCondition());
        // These subscriptions are tied to the layer, so they last while the panel is hidden.
        TownBroker.Current.Subscribe<GameEventCorpsKickMemberClickMessage>(message => Hosting?.Kick(message.Member)).AddTo(layer);
        TownBroker.Current.Subscribe<OnClickRaidBossRoomInviteButton>(_ => Hosting?.Invite()).AddTo(layer);
        TownBroker.Current.Subscribe<UpdateRaidBossRoomInviteButton>(message => Hosting?.EnableInviting(message.IsEnabled)).AddTo(layer);
        foreach (var npc in GameEventUtility.NpcsOf(layer.Quest.NpcDeckId))
            opponentCell.Copy(opponentCell.Node.Parent).Setup(npc);
    }

    public void Show(GameEventPreparationContextBase context)
    {
        // Lets the outgoing context hear Disabled before the new one takes its place.
        Hide();
        Context = context;
        // Context is already set here, so OnEnabled reaches the new one; its Enabled can therefore
        // come before its Setup.
        Node.SetActive(true);
        condition.Node.SetActive(false);
        portraitRoot.SetActive(ownerLayer.Quest.AvatarId > 0);
        if (portraitRoot.ActiveSelf)
            opponent.Setup(ownerLayer.Quest.AvatarId);
        autoRoomStartButton.Node.SetActive(context.IsRoomOwner);
        RefreshAutoRoomStart();
        context.Setup();
    }

    public void Hide()
    {
        // Deactivated before Context is cleared, or OnDisabled would find null and the context
        // would miss its Disabled.
        Node.SetActive(false);
        Context = null;
    }

    /// <param name="okKey">Null for somebody who can only wait.</param>
    public void SetButtons(string cancelKey, string? okKey)
    {
        cancelButton.LabelText = LocalizationText.Get(cancelKey);
        okButton.Node.SetActive(okKey is not null);
        waitingNote.SetActive(okKey is null);
        // Resets the colour that an earlier context may have left on the button.
        okButton.SetColor(true);
        if (okKey is not null)
            okText.SetLocalizationKey(okKey);
    }

    public void SetStartNote(string key) => okNoteText.SetLocalizationKey(key);

    public void RefreshTries()
    {
        var gameEvent = ownerLayer.Properties.GameEvent;
        // Also false without a context, because the pattern fails on null; the lines after the
        // return rely on both the event and the context being there.
        triesRoot.SetActive(gameEvent is not null && Context is { ChallengeCountVisibility: true });
        if (!triesRoot.ActiveSelf)
            return;
        challengeCount.Setup(gameEvent!, Context!.AddChallengeCountButtonVisibility);
        presentChanceTag.DisableImmediateSetup = true;
        if (Context.PresentChanceTagVisibility)
            presentChanceTag.Setup(gameEvent!, hideWhenNotAppear: true);
        else
            presentChanceTag.Hide();
    }

    /// <summary>
    /// The first seats take the models in order and the rest take the offer: one model and three
    /// seats give one filled seat and two empty ones. Models beyond the last seat are not shown.
    /// </summary>
    public void RefreshMembers(IGameEventRoomMember[] models, bool isRoomOwner, SeatOffer offer)
    {
        foreach (var (index, seat) in members.Index())
        {
            if (index < models.Length)
                seat.Setup(models[index], isRoomOwner, showsReadiness: Context is RaidPreparationMultiRoomContext);
            else
                seat.SetEmpty(offer);
        }
        // The opponents appear when the other seats are hidden, exactly one member is shown and
        // the quest has an NPC deck.
        opponentsRoot.SetActive(offer == SeatOffer.None && models.Length == 1 && ownerLayer.Quest.NpcDeckId != 0);
    }

    /// <summary>The performers of another troupe stand where a quest has its opponents.</summary>
    public void ShowRivals(BattleUnitDeck deck)
    {
        var rows = MasterDataManager.Current.SubUnitAvatar;
        // Forward units come before reserves, and units without a master row drop out, so the star
        // is the first one found.
        SubUnitAvatarData[] rivals = [.. deck.forward_units.Concat(deck.reserve_units)
            .Select(unit => rows.FirstOrDefaultWithErrorLog(unit.avatar_id)).OfType<SubUnitAvatarData>()];
        // With no rival found, the panel stays as RefreshMembers left it.
        if (rivals is not [var star, ..])
            return;
        foreach (var rival in rivals)
        {
            var cell = opponentCell.Copy(opponentCell.Node.Parent);
            cell.Setup(new AvatarThumbnailModel(rival), title: "", rival.Name, level: null);
            cell.nameText.SetPerformerName(rival.Name);
        }
        // Overrides what Show and RefreshMembers decided from the quest, so this has to run after
        // them.
        opponentsRoot.SetActive(true);
        portraitRoot.SetActive(true);
        opponent.Setup(star.UnitId);
        hourText.Value = ownerLayer.Quest.Name;
    }

    /// <summary>
    /// The event is ignored, so that showing the saved setting is not taken for a change by the
    /// player.
    /// </summary>
    public void RefreshAutoRoomStart() => autoRoomStartButton.SetStateOn(GameEventBattlePlaySettings.IsAutoRoomStart, isIgnoreEvent: true);

    public int FullMembersCount() => members.Count;

    protected override void OnEnabled() => Context?.Enabled();

    protected override void OnDisabled() => Context?.Disabled();

    void OnClickOk()
    {
        // A tap while the director is busy is dropped, so no fight starts in the middle of a
        // change of screen.
        if (ViewDirector.Current.IsIdle)
            Context?.GoOrReady();
    }

    void OnClickAutoRoomStart()
    {
        // The setting follows the button's state at the click and is stored before the host's
        // context is told.
        GameEventBattlePlaySettings.SetIsAutoRoomStart(autoRoomStartButton.IsOn);
        if (autoRoomStartButton.IsOn)
            this.ShowLocalizedToast("GameEventAutoRoomStartToast");
        Hosting?.UpdateAutoRoomStart();
    }
}
