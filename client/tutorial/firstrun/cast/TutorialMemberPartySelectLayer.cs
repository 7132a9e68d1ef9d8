/*
 * Lets the newcomer fill two places of the produce deck, led step by step. InitializeOnce builds
 * an EditableDeck and the cells around it, StepAction does what the current step asks, and
 * NextStep picks the step that follows. A clicked slot opens the unit dialog, and the id picked
 * there comes back through OnLayerResumeFrom, which writes it into the deck and the entity
 * repository.
 */
using Korvane.Town.Member.PartySelect;
using static MasterData.TutorialStepType;

namespace Korvane.Tutorial;

/// <summary>The first cast is filled, on this device alone.</summary>
public sealed class TutorialMemberPartySelectLayer : TutorialStepLayer
{
    public const string ViewName = "TutorialMemberPartySelect";

    [Below] public List<LockableTab> tabs = [];
    [Below, Prototype] public PartySelectTopParticipateCell participateTemplate = null!;
    public PartySlots slots = null!;
    public Text deckNameText = null!;
    public PartySelectLinkSkill linkSkill = null!;
    public CommonPushButton closeButton = null!;
    public string memberJoin1GuideFocusId = "";
    public string memberJoin2GuideFocusId = "";
    public string closeGuideFocusId = "";

    EditableDeck deck = null!;

    // In the bag, because this layer may be unloaded under the choice.
    int SelectedPosition { get => Properties.Get<int>("KeySelectedPosition"); set => Properties.Set("KeySelectedPosition", value); }

    static DeckEntity Decks => EntityRepository.Get<DeckEntity>();

    protected override void InitializeOnce()
    {
        deck = new(Decks.ProduceDeck!, isEmptyDeck: false);
        var number = deck.Deck.DeckNumber;
        deckNameText.Value = deck.DeckName;
        // Deck numbers count from one and the list from zero: for deck number 1 the tab at index 0
        // is the open one, and the others are set up closed.
        foreach (var (index, tab) in tabs.Index())
            tab.Setup(index + 1, isOpen: index + 1 == number, isBadge: false);

        var pool = new ComponentPool(participateTemplate);
        foreach (var row in EntityRepository.Get<DeckAssignmentEntity>().DeckAssignments)
            pool.Get<PartySelectTopParticipateCell>().Setup(new(row.GameMode, number, row.deck_number == number));

        closeButton.OnClickUp.AddListener(() => CloseView());
        TownBroker.Current.Subscribe<PartySelectThumbnailMessage>(message => OnThumbnailSelected(message.Thumbnail)).AddTo(this);
        UpdateDeck();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The base looks only at the view's name, so the step moves on here even if no choice has
        // come back with it.
        base.OnLayerResumeFrom(viewName, properties);
        if (properties is not TutorialMemberUnitDialogExitProperties choice)
            return;

        // The position was stored when the slot was clicked, before the dialog opened. The
        // repository gets a clone of the changed deck, while this layer goes on editing and
        // drawing its own.
        deck.SetSubUnit(SelectedPosition, choice.PlayerSubUnitId, isAlign: true);
        Decks.Update(deck.ModifiedDeckClone());
        UpdateDeck();
    }

    protected override void StepAction()
    {
        switch (Step)
        {
            // Home leaves the step at DeckEditGuide. It is set to DeckEditMessage2 before the
            // message shows, because NextStep reads it once that has been read: from
            // DeckEditMessage2 it goes to MemberJoin1, but from DeckEditGuide it would fall
            // through to FromDeckEditBackToHome and pass over both joins.
            case DeckEditGuide or DeckEditMessage2:
                Step = DeckEditMessage2;
                Say(TutorialMessageType.DeckEdit2);
                break;
            case MemberJoin1:
                Focus(memberJoin1GuideFocusId);
                break;
            case DeckEditMessage3:
                Say(TutorialMessageType.DeckEdit3);
                break;
            case MemberJoin2:
                Focus(memberJoin2GuideFocusId);
                break;
            case BeforeProduceAdv:
                Tell(TutorialAdvType.Produce);
                break;
            case FromDeckEditBackToHome:
                Focus(closeGuideFocusId);
                break;
            default:
                ReportUnknownStep();
                break;
        }
    }

    protected override void NextStep()
    {
        // Has to come before the switch below, which replaces the step that is tested here.
        if (Step == MemberJoin2)
            Tutorial.Report(TutorialLogPassingPointType.EditDeck, EventStatus.TutorialUnit);

        Step = Step switch
        {
            DeckEditMessage2 => MemberJoin1,
            MemberJoin1 => DeckEditMessage3,
            DeckEditMessage3 => MemberJoin2,
            MemberJoin2 => BeforeProduceAdv,
            _ => FromDeckEditBackToHome,
        };
    }

    void UpdateDeck()
    {
        slots.Setup(deck.SubUnitSlots, deck.TotalDeckPower);
        linkSkill.Setup(deck, isBadge: false);
    }

    void OnThumbnailSelected(IPartySelectBatchThumbnail thumbnail)
    {
        // Clicks on anything but an unlocked slot are dropped, and so are those made while views
        // are changing, which could otherwise push a second dialog.
        if (thumbnail is not DeckSlot { IsLocked: false } slot || !ViewDirector.IsIdle)
            return;

        SelectedPosition = slot.DeckUnit.Position;
        Open("TutorialMemberUnitDialog", new TutorialMemberUnitDialogProperties { DeckNumber = deck.Deck.DeckNumber });
    }
}
