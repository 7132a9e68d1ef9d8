/*
 * Chooses, when the layer first appears, between the room list and a preparation panel, and swaps
 * between the two from then on. A replay, a solo mode or a room already given in the properties
 * goes straight to `corpsPreparation` under a context object; otherwise `SetupCorpsChoice` shows
 * the list. Creating, quick joining or picking a room ends in `HostRoom` or `EnterRoom`, which
 * bring in the multiplayer contexts. Screens pushed above answer through `OnLayerResumeFrom`,
 * which chooses the next step by the type of the properties it is handed.
 */
using Korvane.Town.Battle;
using Korvane.Town.Produce;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The last screen before an event's fight: the list of rooms, or the prepared fight under one of its contexts.</summary>
public sealed class TownGameEventCorpsChoiceLayer : ViewLayer<GameEventCorpsChoiceProperties>
{
    /// <summary>Behind the screen, and behind each portrait of the opponent.</summary>
    public List<UITextureLoader> places = [];

    public Text questNameText = null!;
    public Text roomNameText = null!;
    public RaidCorpsChoice corpsChoice = null!;
    public GameEventPreparationComponent corpsPreparation = null!;
    public BattleChallengeCounter challengeCounter = null!;

    /// <summary>
    /// Track that was playing when the layer was initialized; it is put back after a battle has
    /// played its own.
    /// </summary>
    string currentBgm = "";

    public GameEventQuestRef Quest { get; private set; } = null!;

    /// <summary>
    /// Null is read as no preparation being open: the menu button is then allowed, and the
    /// owner-only branches on resume do not match.
    /// </summary>
    GameEventPreparationContextBase? Context => corpsPreparation.Context;
    GameEventRoomProxy Rooms => new(this, Properties, Properties.RaidQuestId);

    public void SetupCorpsChoice()
    {
        // Recorded before the fight: true only for a raid boss event with no tries left, and false
        // when there is no event. `OnResumeFromResult` reads it afterwards to choose which test
        // allows another round.
        Properties.IsRelieveRaidBoss = Properties.GameEvent is { IsRaidBoss: true, HasRemainsChallengeCount: false };
        corpsPreparation.Hide();
        roomNameText.Set(LocalizationText.Get("events.rooms.title"));
        corpsChoice.Show(Properties, Quest.AvatarId);
        // Has to follow `Hide`, because the message is worked out from `Context` at the moment of
        // the call.
        ShowGlobalMenuButton();
    }

    protected override void InitializeOnce()
    {
        currentBgm = ComponentLocator.Get<BgmSwitcher>().CurrentBgm;
        // Built before the title below and `SetupCorpsChoice` read it; until this line it is null.
        Quest = new(Properties.RaidType, Properties.RaidId, Properties.QuestOrStageId);
        Node.SetKind(Properties.RaidType);
        places.ForEach(place => place.ShowPlaceOf(Properties.RaidId));
        questNameText.Format(Properties.GameEvent?.GameEvent?.NameOneliner(), Quest.Name);
        corpsPreparation.Initialize(this);
        corpsChoice.cancelButton.OnClickUp.AddListener(() => CloseView());
        corpsChoice.createButton.OnClickUp.AddListener(() => Rooms.AskAndCreate(HostRoom));
        corpsChoice.quickJoinButton.OnClickUp.AddListener(OnClickQuickJoin);
        // A room picked in the list arrives as a message and goes through `Join`, not straight to
        // `EnterRoom`, because the request can still be refused.
        this.WhileOnTop<GameEventCorpsChoiceEmptyMemberMessage>(TownBroker.Current, message => Join(message.Room));
    }

    protected override void OnLayerAppearOnce()
    {
        // The order of the tests decides: a replay wins over the mode, and a solo mode wins over a
        // given room. A room counts as the player's own only if both player id and world id of its
        // owner match; a room without an owner is therefore entered as a member. Only multi mode
        // with no room reaches the list.
        if (Properties.IsReplay)
            ShowPreparationAs(new RaidPreparationReplayContext(this));
        else if (Properties.RaidMode != RaidMode.multi)
            ShowPreparationAs(Properties.RaidType switch
            {
                RaidType.tower => new TowerPreparationSoloContext(this),
                RaidType.ranking_event => new RaidPreparationRankingSoloContext(this),
                RaidType.area_event => new AreaEventPreparationSoloContext(this),
                RaidType.elemental_event => new ElementalEventPreparationSoloContext(this),
                _ => new RaidPreparationSoloContext(this),
            });
        else if (Properties.Room is { } room && room.GetOwner() is { } host && Myself.Is(host.player_id, host.world_id))
            HostRoom(room, Properties.Password);
        else if (Properties.Room is { } joined)
            EnterRoom(joined);
        else
            SetupCorpsChoice();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        ShowGlobalMenuButton();
        corpsPreparation.RefreshTries();
        // Tested apart from the switch, so that restoring the music does not use up the one case
        // that may run below.
        if (properties is PopBattleProperties)
            ComponentLocator.Get<BgmSwitcher>().SetupBgmForFileName(currentBgm);
        switch (properties)
        {
            case PopTownRaidCorpsConditionsProperties conditions:
                OnResumeFromConditions(conditions);
                break;
            // A password screen that closes with neither a room nor an error matches neither of
            // these two cases, so no room is entered and no refusal is shown.
            case PopGameEventPasswordProperties { RoomJoinResponse: { } room }:
                EnterRoom(room);
                break;
            case PopGameEventPasswordProperties { ErrorData: { } error }:
                OnRefused(error);
                break;
            case PopRaidBattleProperties battle:
                // Only the host of a raid boss room is sent on to the event top after the result;
                // solo players, members and other event types are not.
                battle.OpenResult(isPopToEventTop: Properties.RaidType == RaidType.raid_boss && Context?.IsRoomOwner == true);
                break;
            case GameEventLiveResultProperties result:
                OnResumeFromResult(result);
                break;
            case not null when GameEventChallengeCountUtility.IsAddCountAnswer(properties):
                // Leaves only if there are still no tries after the answer and the event cannot be
                // skipped. One regained try, or `CanSkip`, keeps the player on this screen.
                if (Properties.GameEvent is { HasRemainsChallengeCount: false, GameEvent.CanSkip: false })
                    PopToEventTop();
                break;
        }
    }

    /// <summary>
    /// Turns the menu button on again, since a preparation may have turned it off and the screens
    /// below would inherit that.
    /// </summary>
    protected override void OnLayerExit() => Broker.Default.Publish(new GlobalMenuButtonActiveMessage(true));

    static void PopToEventTop() => ViewDirector.PopTo(GameEventTopProperties.ViewName);

    /// <summary>The menu would lead away without a word to the room.</summary>
    void ShowGlobalMenuButton() => Broker.Default.Publish(new GlobalMenuButtonActiveMessage(Context is null || Properties.IsReplay));

    /// <summary>
    /// Shared way into a preparation for replay, solo, host and member. The button comes last
    /// because its state depends on the context that `Show` is given.
    /// </summary>
    void ShowPreparationAs(GameEventPreparationContextBase context)
    {
        corpsChoice.Node.SetActive(false);
        corpsPreparation.Show(context);
        ShowGlobalMenuButton();
    }

    void HostRoom(IGameEventRoom room, string password)
    {
        // Kept in the properties as well, because `OnLayerAppearOnce` takes the password from
        // there when it opens the player's own room.
        Properties.Password = password;
        ShowPreparationAs(new RaidPreparationMultiRoomOwnerContext(this, room));
    }

    void EnterRoom(IGameEventRoom room) => ShowPreparationAs(new RaidPreparationMultiRoomMemberContext(this, room));

    // A toast has just said why the last room came to nothing, and is to be read first.
    void OnClickQuickJoin()
    {
        if (!this.HasToast() && !corpsChoice.HasToast())
            Rooms.QuickJoin(EnterRoom);
    }

    // It is the server that says whether a password is needed, for the list may be out of date.
    void Join(IGameEventRoom room)
    {
        // Checked locally first, which spares a request. A missing deck counts as 0, so it fails
        // for any room with a minimum above 0. With a minimum of 50000, a deck of 49999 is refused
        // and one of 50000 goes on.
        if ((GameEventUtility.EventDeck?.TotalBattlePoint ?? 0) < room.Condition.required_minimum_deck_total_battle_point)
        {
            // Uses the same error type the server can answer with, so both refusals get the same
            // treatment in `OnRefused`.
            OnRefused(ErrorNameType.KorvaneGameEventDeckTotalBattlePointNotEnoughError.ToErrorData()!);
            return;
        }
        // A wrong password is the one error here that does not end in `OnRefused`: it opens the
        // input screen for the same room, whose answer comes back through `OnLayerResumeFrom`.
        var errors = new GameEventRoomErrorHandler
        {
            OnErrorReachedRoomCapacity = OnRefused,
            OnErrorBattleExecuted = OnRefused,
            OnErrorDissolution = OnRefused,
            OnErrorDeckTotalBattlePointNotEnough = OnRefused,
            OnErrorPasswordNotMatchError = _ => ViewDirector.Push(
                "TownGameEventPasswordInput", new GameEventPasswordProperties { RaidType = Properties.RaidType, RoomToJoin = room }),
        };
        new GameEventRoomProxy(this, Properties) { Errors = errors }.Join(room, password: "", EnterRoom);
    }

    void OnRefused(ErrorData error)
    {
        // A weak deck gets a toast and the list is refreshed at once. Other refusals open a
        // notice, which receives the refresh as its callback.
        if (error.NameType == ErrorNameType.KorvaneGameEventDeckTotalBattlePointNotEnoughError)
        {
            this.ShowToast(error.Message);
            corpsChoice.Refresh();
            return;
        }
        GameEventErrorHandler.Notice(error.Title, error.Message, corpsChoice.Refresh, icon: "door").Push();
    }

    void OnResumeFromConditions(PopTownRaidCorpsConditionsProperties answer)
    {
        // A newly created room is hosted whatever the context was. The other answers concern a
        // room that is already open, so they are dropped unless the player is hosting one.
        if (answer.RoomCreateResponse is { } room)
            HostRoom(room, answer.Password);
        else if (Context is not RaidPreparationMultiRoomOwnerContext hosting)
            return;
        else if (answer.IsRoomDissolutionError)
            hosting.OnDissolution();
        else
        {
            // Without a change response the shown conditions stay as they are, but the automatic
            // start is still brought up to date below.
            if (answer.RoomChangeConditionResponse is { } change)
                hosting.UpdateConditionView(change.UpdatedCondition, answer.Password);
            corpsPreparation.RefreshAutoRoomStart();
            hosting.UpdateAutoRoomStart();
        }
    }

    /// <summary>
    /// For events other than raid bosses, tries left mean staying on the preparation. With none
    /// left, the offer of more tries comes first if the chance is active, then the event top if the
    /// context asks for it, and otherwise the layer just closes.
    /// </summary>
    void OnResumeFromResult(GameEventLiveResultProperties result)
    {
        if (Properties.RaidType == RaidType.raid_boss)
        {
            var top = EntityRepository.Get<GameEventEntity>().RaidBossEvents.Get(Properties.RaidId).TopResponse;
            // If the player went in with no tries, the boss must still be relievable to see the
            // list again; a missing top response counts as not relievable. If the player had
            // tries, at least one must be left.
            if (Properties.IsRelieveRaidBoss ? top?.is_relievable == true : !result.IsOutOfTries)
                SetupCorpsChoice();
            else
                PopToEventTop();
        }
        else if (!result.IsOutOfTries)
            return;
        else if (Properties.GameEvent is { IsPresentChanceActive: true } lucky)
            GameEventChallengeCountUtility.PushAddCountDialog(lucky);
        else if (Context?.PopToEventTopWhenNoRemainingCount == true)
            PopToEventTop();
        else
            CloseView();
    }
}
