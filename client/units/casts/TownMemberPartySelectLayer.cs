/*
 * Holds the state that both modes share and leads events to the mode that is open. OnLayerEnter
 * chooses the cast by game mode, and Edit builds buffer and batch around it. Handlers change
 * buffer, batch or assignments and then call Refresh, which redraws from them. RequestUpdate
 * carries the edits to the server and continues with the step it is given. The handlers are wired
 * once and read the fields when they fire, so Edit may replace buffer and batch at any time.
 */
namespace Korvane.Town.Member.PartySelect;

/// <summary>
/// The cast editor. It edits one numbered cast at a time, on its page or beside a grid of everybody, and sends the edits when the
/// player leaves that cast.
/// </summary>
public sealed partial class TownMemberPartySelectLayer : ViewLayer<TownMemberPartySelectProperties>
{
    public PartySelectTweenAnimation tweenAnimation = null!;

    /// <summary>Those of both modes.</summary>
    [Below] public List<PartySlots> slotPanels = [];

    readonly DeckAssignmentEdit assignments = new();
    EditableDeck buffer = null!;
    PartyBatch batch = null!;
    PartyBonus bonus = null!;
    PvpDeckSync sync = null!;

    public enum Mode { Top, Batch }

    public Mode CurrentMode { get; private set; }
    public int DeckNumber => buffer.Deck.DeckNumber;

    static DeckEntity Decks => EntityRepository.Get<DeckEntity>();

    bool IsDeckUpdateRequired => buffer.CanSendRequest(assignments.Rows) && buffer.IsUpdateRequired();

    protected override void InitializeOnce()
    {
        this.WhileOnTop<PartySelectThumbnailMessage>(TownBroker.Current, message => OnClickSlot(message.Thumbnail));
        this.WhileOnTop<PartyHeldThumbnailMessage>(TownBroker.Current,
            message => (message.Thumbnail as IPlayerPartySelectBatchThumbnail)?.PushEntityUnitDetail());
        foreach (var panel in slotPanels)
            panel.OnDragged.AddListener(SwapUnits);
        InitializeTop();
        InitializeBatch();
    }

    protected override void OnLayerEnter()
    {
        // The fallback is written into Properties before the bonus is made from them, so the
        // bonus, the badge and the picker all work with the stage mode too.
        if (!EntityRepository.Get<DeckAssignmentEntity>().HasDeckAssignment(Properties.GameMode))
            Properties.GameMode = GameMode.stage;
        (bonus, sync) = (new(Properties, Properties.EnableBonusMarker || Properties.EnableBonusValue), new());
        var number = assignments.DeckNumberOf(Properties.GameMode);
        Edit(Decks.GetDeckOrNull(number) ?? Decks.Decks[0]);

        // A new rank may have brought a cast or a place.
        this.Send(new DeckListRequest(), _ =>
        {
            // The answer may arrive when the player is already editing. Edit would throw that work
            // away, so the new list is then left for later.
            if (CurrentMode != Mode.Top || IsDeckUpdateRequired)
                return;
            // The snapshot is taken again from the new list; otherwise what the list itself
            // changed would count as the player's edits.
            sync = new();
            Edit(Decks.GetDeckOrNull(DeckNumber) ?? Decks.Decks[0]);
        });
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Rereading comes first, so that a picked unit goes into an up-to-date buffer.
        Reread();
        switch (properties)
        {
            case TownMemberUnitDialogExitProperties picked:
                PutInPickedSlot(picked.UnitId);
                break;
            case PopCommonDialogProperties { ViewName: SyncViewName } answer:
                Leave(isSync: answer.ClickButtonType == ViewButtonType.Primary);
                break;
        }
    }

    /// <summary>
    /// Both objects are replaced together, because batch works on the slots of this very buffer and
    /// writes back into it.
    /// </summary>
    void Edit(Deck deck)
    {
        buffer = new(deck, deck.IsEmptySubUnitSlots());
        batch = new(buffer.SubUnitSlots, (position, unitId) => buffer.SetSubUnit(position, unitId, isAlign: false));
        Refresh();
    }

    void Reread()
    {
        buffer.Reread();
        Refresh();
    }

    void Refresh()
    {
        // The panels of both modes are filled, the hidden one too, so either is current when the
        // mode changes.
        foreach (var panel in slotPanels)
            panel.Setup(buffer.SubUnitSlots, buffer.TotalDeckPower, slot => bonus.MarkOf(slot, buffer.Deck));
        RefreshTop();
        if (CurrentMode == Mode.Batch)
            RefreshBatch();
        PublishPartySelectThumbnailBadgeActive(Properties.GameMode);
    }

    void PublishPartySelectThumbnailBadgeActive(GameMode gameMode)
    {
        // The badge belongs to the bonus marker and stays untouched without it. With it, it lights
        // only if this cast plays the given mode and its bonus could be larger.
        if (!Properties.EnableBonusMarker)
            return;
        var isActive = assignments.DeckNumberOf(gameMode) == DeckNumber && bonus.CouldBeLarger(gameMode, buffer.Deck);
        TownBroker.Current.Publish(new PartySelectThumbnailBadgeActiveMessage(isActive));
    }

    void OnClickSlot(IPartySelectBatchThumbnail thumbnail)
    {
        // A place that the cast has is a DeckSlot; the locked ones come from PartySlots and carry
        // the rank for the toast.
        if (thumbnail is not DeckSlot slot)
            this.ShowLocalizationFormatToast("UnlockedPlayerRankFormat", thumbnail.FromRank);
        else if (CurrentMode == Mode.Top)
            OpenPicker(slot);
        else
        {
            batch.ClickSlot(slot);
            Refresh();
        }
    }

    void SwapUnits(int beforePosition, int afterPosition)
    {
        batch.SwapUnits(beforePosition, afterPosition);
        Refresh();
    }

    /// <summary>Sends the cast and then where it plays, as far as they have changed, and goes on only if the server takes both.</summary>
    void RequestUpdate(Action then)
    {
        // If the buffer may not be sent, the assignments still go out alone.
        if (buffer.CanSendRequest(assignments.Rows))
            buffer.RequestUpdate(_ => RequestAssignments());
        else
            RequestAssignments();

        void RequestAssignments() => assignments.RequestUpdate(() =>
        {
            // The layer may be gone by the time the server answers, and the next step would then
            // work on destroyed components.
            if (!IsDestroyed)
                then();
        });
    }

    void Ask(string tag, string titleKey, string messageKey, Action onYes, params ReadOnlySpan<object?> args) =>
        this.Ask(UnitUtility.Question(tag, titleKey, messageKey, args), onYes);
}
