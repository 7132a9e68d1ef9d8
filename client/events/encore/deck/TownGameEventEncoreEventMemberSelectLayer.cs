/*
 * Lets the player fill the twelve places from the night's units and sends the cast to battle.
 * Clicks, drags and taps in the list change deck, and ShowDeck then redraws the thumbnails, the
 * total power and the battle button from it. The list below is drawn apart from that, by ShowList,
 * when the sort or filter changes. The night must already be in GameEventEntity when this layer
 * opens.
 */
using Korvane.Town.Battle;
using static Korvane.Town.Live.GameEvent.EncoreEventMemberSortFilterManager;

namespace Korvane.Town.Live.GameEvent;

/// <summary>Who goes on for one floor. The cast is kept on the device from one floor to the next.</summary>
public sealed class TownGameEventEncoreEventMemberSelectLayer : ViewLayer<EncoreEventMemberSelectProperties>
{
    const string SortFilterKeyVersion = "v2.3.0";

    public Text questNameText = null!;
    public Text totalDeckPowerText = null!;
    public Text editableUnitNumberText = null!;
    public Text possessionText = null!;
    [Below] public List<EncoreEventMemberSelectThumbnail> unitThumbnails = [];
    public CommonDragButtonGroup dragButtonGroup = null!;
    public SortFilterBar tools = null!;
    public InfiniteGridScroll batchScroll = null!;
    public Node emptyAlertObject = null!;
    public CommonPushButton tipsButton = null!;
    public CommonPushButton rewardButton = null!;
    public CommonPushButton rivalButton = null!;
    public CommonPushButton clearButton = null!;
    public CommonPushButton autoEditButton = null!;
    public CommonPushButton battleButton = null!;
    public CommonPushButton closeButton = null!;

    EncoreEventModel night = null!;
    EncoreEventDeck deck = null!;
    /// <summary>
    /// Has to be a slot of the current deck, because ShowDeck finds it by reference. Whoever
    /// replaces deck must select again.
    /// </summary>
    EncoreEventDeckUnit selectedSlot = null!;
    /// <summary>
    /// What the cells index into. ShowList fills it before it gives the scroll the new count, so
    /// that no index runs past its end.
    /// </summary>
    GameEventEncoreEventUnit[] displayUnits = [];

    GameEventEncoreEventUnit[] Pool => night.Units ?? [];
    EncoreEventMapQuestModel Floor => Properties.EncoreEventMapQuest!;

    protected override void InitializeOnce()
    {
        night = EntityRepository.Get<GameEventEntity>().EncoreEvent!;
        deck = EncoreEventDeck.Load(Properties.EncoreEventId, Pool);
        questNameText.Value = Floor.Quest.Name;
        editableUnitNumberText.Format(Pool.Count(unit => !unit.IsDead), Pool.Length);
        ListenToWidgets();
        ListenToButtons();
        tools.Initialize(View!.Name + SortFilterKeyVersion, ShowList, filter => ExecuteFilter(Pool, filter).Count(), () => Pool.Length);
        batchScroll.Fill<EncoreEventMemberSelectCell>(cell => cell.Setup(displayUnits[cell.Index], (SortType)tools.Sort.SortType));
        SelectFirstEmpty();
        ShowList();
    }

    protected override void OnLayerPause() => deck.Save();

    protected override void OnFinishEnterAnimation() =>
        EncoreEventTipsManager.OpenEventTipsIfNeeded(RaidEncoreEventTipsType.member_select, isFromTipsButton: false);

    void ListenToWidgets()
    {
        var town = TownBroker.Current;
        this.WhileOnTop<EncoreEventMemberSelectThumbnailMessage>(town, message => OnClickSlot(message.Thumbnail));
        this.WhileOnTop<EncoreEventMemberHeldThumbnailMessage>(town, message => message.Thumbnail.Unit?.PushDetail());
        // The selection stays where it is, so a second tap in the list replaces the member just
        // seated.
        this.WhileOnTop<EncoreEventMemberSelectCellMessage>(town, message => Seat(selectedSlot, message.Unit));
        this.WhileOnTop<EncoreEventMemberHeldSelectCellMessage>(town, message => message.Unit.PushDetail());
        // From and To count from 1, the list from 0. Dragging place 3 onto place 7 seats the unit
        // of DeckUnits[2] in DeckUnits[6], and whoever stood there goes back to DeckUnits[2]. The
        // thumbnail of an empty place can't be dragged, so Unit is there.
        dragButtonGroup.OnChangesEvent.AddListener(changes =>
            Seat(deck.DeckUnits[changes[0].To - 1], deck.DeckUnits[changes[0].From - 1].Unit!));
    }

    void ListenToButtons()
    {
        tipsButton.OnClickUp.AddListener(() =>
            EncoreEventTipsManager.OpenEventTipsIfNeeded(RaidEncoreEventTipsType.member_select, isFromTipsButton: true));
        rewardButton.OnClickUp.AddListener(() => night.GameEvent.IfOpen(night.ShowRewardDialog));
        rivalButton.OnClickUp.AddListener(() => night.GameEvent.IfOpen(() => night.RequestAndPushRivalInformation(Floor, this)));
        battleButton.OnClickUp.AddListener(() => night.GameEvent.IfOpen(Battle));
        autoEditButton.OnClickUp.AddListener(() =>
        {
            // Takes the whole pool whatever the filter shows. The fallen needn't be removed first,
            // as SetupForAuto skips them.
            deck.SetupForAuto(ExecuteSort(Pool, SortType.TotalPower, isAscending: false));
            SelectFirstEmpty();
        });
        clearButton.OnClickUp.AddListener(() =>
        {
            // A new deck means new slots, so the old selection is void until SelectFirstEmpty has
            // run.
            deck = EncoreEventDeck.Empty(Properties.EncoreEventId);
            deck.Save();
            SelectFirstEmpty();
        });
        closeButton.OnClickUp.AddListener(() =>
        {
            deck.Save();
            CloseView();
        });
    }

    /// <summary>
    /// The first click on a place selects it, and a click on the place already selected empties it.
    /// The thumbnail must be one of unitThumbnails, as its index there is the index of the slot.
    /// </summary>
    void OnClickSlot(EncoreEventMemberSelectThumbnail thumbnail)
    {
        var slot = deck.DeckUnits[unitThumbnails.IndexOf(thumbnail)];
        if (slot == selectedSlot)
            slot.SetModel(null);
        selectedSlot = slot;
        ShowDeck();
    }

    void Seat(EncoreEventDeckUnit slot, GameEventEncoreEventUnit unit)
    {
        deck.Seat(slot, unit);
        ShowDeck();
    }

    void SelectFirstEmpty()
    {
        // With places 1 to 4 taken this selects place 5; with a full cast, place 1.
        selectedSlot = deck.DeckUnits.FirstOrDefault(slot => slot.IsEmpty) ?? deck.DeckUnits[0];
        ShowDeck();
    }

    void ShowDeck()
    {
        foreach (var (thumbnail, slot) in unitThumbnails.Zip(deck.DeckUnits))
            thumbnail.Setup(slot.Unit, slot == selectedSlot);
        totalDeckPowerText.Set(deck.TotalDeckPower);
        // The colour is only a hint: Battle checks for an empty cast itself and tells the player
        // why nothing happens.
        battleButton.SetColor(!deck.IsAllEmpty());
    }

    void ShowList()
    {
        displayUnits = [.. ExecuteSortFilter(Pool, tools.Filter, tools.Sort)];
        emptyAlertObject.SetActive(displayUnits is []);
        possessionText.Format(displayUnits.Length, Pool.Length);
        batchScroll.Setup(displayUnits.Length);
    }

    /// <summary>
    /// Sends only a cast whose living members stand without a gap from place 1. Units in places 1,
    /// 2 and 5 are moved to 1, 2 and 3, and the player sees the new order and has to press again.
    /// Empty places at the end are no gap.
    /// </summary>
    void Battle()
    {
        if (deck.IsAllEmpty())
            this.ShowLocalizedToast(Pool.All(unit => unit.IsDead) ? "night.cast.all_asleep" : "night.cast.nobody");
        else if (deck.NeedsLeftAdjust())
        {
            deck.LeftAdjust();
            SelectFirstEmpty();
            this.ShowLocalizedToast("TownGameEventEncoreEventMemberSelectLayer-LeftAdjustToast");
        }
        else
        {
            deck.Save();

            // A new rank would give the outcome away, so it waits until this screen has gone.
            var secrecy = this.SuppressRankUp();
            // If the request is given up this screen stays, so the rank-up is released at once.
            this.SendToEvent(
                new GameEventEncoreEventBattleRequest
                {
                    encore_event_id = Properties.EncoreEventId,
                    quest_id = Floor.Quest.Id,
                    unit_uuids = [.. deck.JoinDeckUnits.Select(slot => slot.Uuid)],
                },
                OnFought,
                onGivenUp: secrecy.Dispose);
        }
    }

    void OnFought(GameEventEncoreEventBattleResponse response)
    {
        night.UpdateBattledDeckUnits([.. deck.JoinDeckUnits]);
        // Either the battle is played in place of this screen, or the screen closes with
        // properties that make the map open the result by itself.
        if (GameEventBattlePlaySettings.IsOn)
            ViewDirector.Replace("Battle", new BattleProperties { BattleResult = response, RightPlayerName = Floor.Quest.Name });
        else
            CloseView(new PopEncoreEventMemberSelectProperties());
    }
}
