/*
 * Edits the decks of an elemental event, one for each element tab, in two modes: Top, where a slot
 * opens the unit dialog, and Batch, where units are set through a grid. Edit makes an editable
 * deck for a setting, and ShowEdited builds a PartyBatch over its slots. Edits go through Change,
 * which saves them at once in Top mode only. RequestUpdate is called before another tab is opened
 * or the layer closes. Deck, mode and picked position live in the properties, so a layer that is
 * made again can go on with the edit.
 */
using Korvane.Town.Member;
using Korvane.Town.Member.PartySelect;

namespace Korvane.Town.Live.GameEvent;

public sealed class ElementalEventPartySelectProperties : Properties
{
    public int ConditionalDeckSettingId
    {
        get => Get<int>("KeyConditionalDeckSettingId");
        set => Set("KeyConditionalDeckSettingId", value);
    }
    public ElementalEventModel ElementalEvent { get; set; } = null!;

    // What is being edited, for the way back from deep below a performer's page.
    public ElementalEventEditableDeck? EditableDeck { get; set; }
    public TownGameEventElementalPartyLayer.Mode Mode { get; set; }
    /// <summary>
    /// Written just before the unit dialog is pushed and read when it returns with a unit, so it
    /// must outlive the layer in between.
    /// </summary>
    public int PickedPosition { get; set; }
}

/// <summary>The six casts of Daily Lights, a tab for each light. A cast's edits are sent when the player leaves it.</summary>
public sealed class TownGameEventElementalPartyLayer : ViewLayer<ElementalEventPartySelectProperties>
{
    const string Words = "TownMemberPartySelectLayer.Batch-Embedded-";

    public PartySelectTweenAnimation tweenAnimation = null!;
    [Below] public List<PartySlots> slotPanels = [];
    [Below] public List<ElementalButton> elementButtons = [];
    public List<Text> deckNameTexts = [];
    public PartySelectGrid grid = null!;
    public CommonPushButton autoSelectButton = null!;
    public CommonPushButton batchButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton clearButton = null!;
    public CommonPushButton cancelButton = null!;
    public CommonPushButton configureButton = null!;
    public CommonPushButton batchCloseButton = null!;

    /// <summary>
    /// Bound to the slots of one editable deck, so ShowEdited makes a new one for each deck. The
    /// handlers read the field when they run and so reach the current one.
    /// </summary>
    PartyBatch batch = null!;

    public enum Mode { Top, Batch }

    public Mode CurrentMode { get => Properties.Mode; private set => Properties.Mode = value; }

    ElementalEventEditableDeck EditableDeck => Properties.EditableDeck!;
    /// <summary>
    /// Null when the deck has no conditional setting; no tab is then shown as chosen.
    /// </summary>
    UnitElementType? ElementType => EditableDeck.Deck.ConditionalDeckSetting?.ElementType;

    protected override void InitializeOnce()
    {
        var town = TownBroker.Current;
        this.WhileOnTop<PartySelectThumbnailMessage>(town, message => OnClickSlot((DeckSlot)message.Thumbnail));
        this.WhileOnTop<PartyHeldThumbnailMessage>(town, message =>
            (message.Thumbnail as IPlayerPartySelectBatchThumbnail)?.PushEntityUnitDetail());
        this.WhileOnTop<PartySelectItemSlotMessage>(town, message =>
            Change(() => batch.ClickUnit(message.ItemSlot.PlayerUnit!.UniqueUnitId)));
        slotPanels.ForEach(panel => panel.OnDragged.AddListener((before, after) => Change(() => batch.SwapUnits(before, after))));
        // Edit replaces the editable deck, so it must wait in the callback until the update of the
        // old one has been answered.
        elementButtons.ForEach(tab => tab.button.OnClickUp.AddListener(() => RequestUpdate(() => Edit(SettingOf(tab.elementType)))));
        autoSelectButton.OnClickUp.AddListener(() => Change(AutoSelect));
        batchButton.OnClickUp.AddListener(() => SetMode(Mode.Batch));
        closeButton.OnClickUp.AddListener(Leave);
        clearButton.OnClickUp.AddListener(() => Change(() =>
        {
            EditableDeck.Clear();
            batch.MoveCursorToFirstEmpty();
        }));
        configureButton.OnClickUp.AddListener(Configure);
        // Both buttons drop unsaved grid work after the same kind of question, but this one
        // returns to Top mode, while the next leaves the layer.
        cancelButton.OnClickUp.AddListener(() => Discard("TownMemberPartySelectCancel", "01", "02", () => SetMode(Mode.Top)));
        batchCloseButton.OnClickUp.AddListener(() => Discard("TownMemberPartySelectClose", "03", "04", Leave));
        // A deck in the properties means that an edit was under way when the layer was made again.
        // Calling Edit here would put a fresh one in its place and lose unsaved changes.
        if (Properties.EditableDeck is null)
            Edit(Properties.ConditionalDeckSettingId);
        else
            ShowEdited();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Only a slot clicked in Top mode opens the unit dialog, so Change saves the picked unit
        // at once.
        if (properties is TownMemberUnitDialogExitProperties picked)
            Change(() => EditableDeck.SetSubUnit(Properties.PickedPosition, picked.UnitId, isAlign: true));
    }

    /// <summary>
    /// An element without a setting gives 0, and Refresh hides its tab for that.
    /// </summary>
    int SettingOf(UnitElementType element) => Properties.ElementalEvent.Areas
        ?.Select(area => area.Area?.ConditionalDeckSetting).FirstOrDefault(setting => setting?.ElementType == element)?.Id ?? 0;

    void Edit(int settingId)
    {
        // The assignment inside the call also stores the id, so the properties name the deck now
        // edited and not the one the layer was opened with.
        var deck = Properties.ElementalEvent.GetDeck(Properties.ConditionalDeckSettingId = settingId);
        Properties.EditableDeck = new(Properties.ElementalEvent.ElementalEventId, deck, deck.IsEmptyDeckUnitSlots());
        ShowEdited();
    }

    void ShowEdited()
    {
        // Units placed through the batch are set with isAlign false, unlike one picked in the
        // dialog; Configure looks at the alignment afterwards.
        batch = new(EditableDeck.SubUnitSlots, (position, unitId) => EditableDeck.SetSubUnit(position, unitId, isAlign: false));
        // Reached in Batch mode when the layer is made again or the tab changes there. The new
        // batch needs its cursor, and the animation must show the grid, as in SetMode.
        if (CurrentMode == Mode.Batch)
        {
            batch.MoveCursorToFirstEmpty();
            tweenAnimation.PlayForward();
        }
        Refresh();
    }

    /// <summary>On the cast's own page every change is kept at once.</summary>
    void Change(Action change)
    {
        // The change must come before both the save and the redraw. In Batch mode it stays
        // unsaved, which is what leaves Discard something to cancel.
        change();
        if (CurrentMode == Mode.Top)
            EditableDeck.Save();
        Refresh();
    }

    void Refresh()
    {
        slotPanels.ForEach(panel => panel.Setup(EditableDeck.SubUnitSlots, EditableDeck.TotalDeckPower));
        deckNameTexts.ForEach(text => text.Value = EditableDeck.DeckName);
        foreach (var tab in elementButtons)
        {
            tab.Node.SetActive(SettingOf(tab.elementType) != 0);
            tab.button.SetStateOn(tab.elementType == ElementType, isIgnoreEvent: true);
        }
        if (CurrentMode == Mode.Batch)
            grid.Setup(View!.Name, EditableDeck.Deck, linkUnitIds: []);
    }

    void OnClickSlot(DeckSlot slot)
    {
        if (CurrentMode == Mode.Batch)
        {
            Change(() => batch.ClickSlot(slot));
            return;
        }
        Properties.PickedPosition = slot.DeckUnit.Position;
        var picker = slot.ToUnitDialogProperties(EditableDeck.Deck);
        (picker.IsAllowEmptyDeck, picker.DisablePromotionDialog) = (true, true);
        ViewDirector.Push("TownMemberUnitDialog", picker);
    }

    /// <summary>
    /// Takes the units of the deck's element that are not in it yet, strongest first. With units of
    /// 900, 700 and 500 points and the 700 one already placed, the ids of 900 and 500 are passed
    /// on.
    /// </summary>
    void AutoSelect() => EditableDeck.SetUnitsAtEmpty([..
        from unit in EntityRepository.Get<PlayerUnitEntity>().SubUnits
        where unit.Unit?.ElementType == ElementType && EditableDeck.GetDeckUnit(unit.id) is null
        orderby unit.character.total_battle_point descending
        select unit.id]);

    void SetMode(Mode mode)
    {
        CurrentMode = mode;
        // Saving on the way into Batch mode means that the grid work starts from a saved deck;
        // saving on the way out keeps that work. Discard cancels before it calls this, so the
        // cancelled edits are not saved here.
        EditableDeck.Save();
        batch.Cursor = null;
        if (mode == Mode.Batch)
        {
            batch.MoveCursorToFirstEmpty();
            tweenAnimation.PlayForward();
        }
        else
            tweenAnimation.PlayBackwards();
        Refresh();
    }

    void Configure()
    {
        // The toast is only a notice: the deck is saved and Top mode returns either way.
        if (!EditableDeck.IsAligned())
            this.ShowLocalizedToast($"{Words}05");
        SetMode(Mode.Top);
    }

    /// <summary>Drops what was done in the grid, after a question if that is anything.</summary>
    void Discard(string tag, string title, string message, Action then)
    {
        // With nothing unsaved, the next step runs without a question. Otherwise Drop runs only
        // from the question: it cancels through Change, so the page is redrawn before the next
        // step.
        if (EditableDeck.IsSaveRequired())
            this.Ask(UnitUtility.Question(tag, Words + title, Words + message), Drop);
        else
            then();

        void Drop()
        {
            Change(EditableDeck.Cancel);
            then();
        }
    }

    void Leave() => RequestUpdate(() => CloseView());

    /// <summary>
    /// The answer can arrive after the layer has been destroyed, and then nothing more may be done
    /// with its nodes.
    /// </summary>
    void RequestUpdate(Action then) => EditableDeck.RequestUpdate(_ =>
    {
        if (!IsDestroyed)
            then();
    });
}

public sealed class ElementalButton : Component
{
    public CommonPushButton button = null!;
    public UnitElementType elementType;
}
