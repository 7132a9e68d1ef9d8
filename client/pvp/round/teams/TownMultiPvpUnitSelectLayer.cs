/*
 * Shows the cast with its link skills and sends the edited deck. Build returns the screen to the
 * stored deck: it sizes the slots, makes a new link deck and calls SetUnits, which sorts the
 * units, sets the cursor and calls Redraw. The editing methods work on the same slots and finish
 * in Build or RequestDeckEdit. A successful request leads to Build as well, and so does a refusal
 * because the deck can no longer be changed.
 */
using Korvane.Town.Member;
using Korvane.Town.Member.LinkSkill;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>The cast from which the teams of the Lamp Round are chosen. It holds the state "editing".</summary>
public sealed partial class TownMultiPvpUnitSelectLayer : ViewLayer<MultiPvpUnitSelectProperties>
{
    public InfiniteGridScroll scroll = null!;
    public Node emptyUnitMessageObject = null!;
    public ActiveLinkSkillScroll linkSkillScroll = null!;
    public CommonBadge linkSkillBadge = null!;
    public Text selectedCountText = null!;
    public Text commentText = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton linkSkillButton = null!;
    public CommonPushButton characterRankBonusButton = null!;

    /// <summary>
    /// An empty place is null. Build sets the length, to the maximum when the deck can be edited
    /// and otherwise to the number of stored units, so a closed deck shows no gaps.
    /// </summary>
    UnitPlayerSubUnit?[] slots = [];
    MultiPvpLinkUnitDeck linkUnitDeck = null!;

    bool CanDeckEdit => Properties.EditMode == UnitEditMode.Editable;
    /// <summary>
    /// Gaps are dropped, so an index here is not an index into slots.
    /// </summary>
    UnitPlayerSubUnit[] Placed => [.. slots.OfType<UnitPlayerSubUnit>()];

    static IReadOnlyList<UnitPlayerSubUnit> Owned => EntityRepository.Get<PlayerUnitEntity>().SubUnits;
    /// <summary>
    /// Runs anew each time it is enumerated and so follows the round's present deck. Stored ids
    /// that the player does not own fall out.
    /// </summary>
    static IEnumerable<UnitPlayerSubUnit> Stored =>
        Owned.Where(unit => Round.DeckPlayerUnits.Any(row => row.player_sub_unit_id == unit.id));

    /// <summary>
    /// The first-half text is for a deck closed by first-half matching, or by battle when the entry
    /// is for the first half. Any other closed mode gets the second-half text.
    /// </summary>
    string Comment => CanDeckEdit ? LocalizationText.Get("round.cast.note") : LocalizationText.Format(
        Properties.EditMode == UnitEditMode.UneditableByFirstHalfMatching
        || (Properties.EditMode == UnitEditMode.UneditableByInBattle && Entry.is_first_half)
            ? "TownMultiPvpUnitSelectLayer-FirstHalfEntryMessage"
            : "TownMultiPvpUnitSelectLayer-SecondHalfEntryMessage",
        MultiPvpTimeSettingType.entry_end_time.ToDateTime(),
        Round.EndBattlePhaseAt);

    protected override void InitializeOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        linkSkillButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownMemberLinkSkill",
                new MemberLinkSkillProperties { IsDeckAssignment = true, LinkUnitDeck = linkUnitDeck }));
        characterRankBonusButton.OnClickUp.AddListener(() => UnitUtility.PushRankBonus([.. Placed.Select(unit => unit.character.unit_id)]));
        this.WhileOnTop<ClickActiveLinkSkillMessage>(TownBroker.Current, message => ViewDirector.Push(
            "TownMemberLinkSkillDetailDialog",
            new LinkSkillDetailProperties
            {
                LinkSkillId = message.Model.DeckLinkSkill.LinkSkillId, ActiveLinkSkillLevel = message.Model.DeckLinkSkill.Level,
            }));
        scroll.Fill<MultiPvpUnitCell>(SetupSlot);
        InitializeEditing();
    }

    protected override void OnLayerAppearOnce() => Build();

    /// <summary>
    /// The link skill screen was handed linkUnitDeck itself, so its changes are already in there
    /// and are sent now along with the units in the slots.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopMemberLinkSkillProperties { IsUpdatedLinkSkill: true })
            RequestDeckEdit();
        else if (properties is TownMemberSubUnitDetailExitProperties { IsCreated: true })
            Redraw();
    }

    /// <summary>Shows the cast as it is stored.</summary>
    void Build()
    {
        // Cleared first, because the Redraw inside SetUnits would otherwise fill the troupe list
        // as well.
        Node.SetState("editing", false);
        // The length has to be right before SetUnits, which fills the existing places and adds
        // none.
        slots = new UnitPlayerSubUnit?[CanDeckEdit ? MultiPvpSettingType.max_deck_select_count.ToValue() : Round.DeckPlayerUnits.Count];
        linkUnitDeck = new(Round.DeckLinkPlayerSubUnitIds);
        SetUnits(Stored);
        emptyUnitMessageObject.SetActive(slots is []);
        linkSkillScroll.Setup(linkUnitDeck.ActiveLinkSkills);
        linkSkillButton.IsInteractable = CanDeckEdit;
        editButton.SetColor(CanDeckEdit);
        // HasSettableLinkUnit leaves out the placed units, which the link deck learns from the
        // Redraw inside SetUnits, so this must come after it.
        linkSkillBadge.SetActive(CanDeckEdit && linkUnitDeck.HasSettableLinkUnit());
        commentText.Value = Comment;
    }

    /// <summary>
    /// Puts the strongest first, leaves surplus places null and drops units beyond the length.
    /// Three units in five places leave 3 and 4 empty and the cursor at 3; with no gap the cursor
    /// goes to 0.
    /// </summary>
    void SetUnits(IEnumerable<UnitPlayerSubUnit> units)
    {
        var sorted = units.OrderByDescending(unit => unit.character.total_battle_point).ToList();
        slots = [.. slots.Select((_, index) => sorted.ElementAtOrDefault(index))];
        selectedIndex = Math.Max(0, Array.IndexOf(slots, null));
        Redraw();
    }

    /// <summary>
    /// Passes the draft on to the link deck, the count, the grid and, while editing, the troupe
    /// list. Without it the ticks there would still show the previous choice.
    /// </summary>
    void Redraw()
    {
        linkUnitDeck.SetTeamUnits(Placed);
        selectedCountText.Format(Placed.Length, MultiPvpSettingType.max_deck_select_count.ToValue());
        scroll.Setup(slots.Length);
        if (IsEditing)
            allUnitList.Setup([.. Placed.Select(unit => unit.id)], linkUnitDeck.LinkPlayerSubUnitIds);
    }

    void SetupSlot(MultiPvpUnitCell cell)
    {
        // The handlers below capture this pair, so each fill of the cell must set them again.
        var (index, unit) = (cell.Index, slots[cell.Index]);
        cell.Setup(unit is null ? null
            : new(unit) { SortValue = LocalizationText.Format("format_separator", unit.character.total_battle_point) });
        cell.Node.SetState("cursor", IsEditing && index == selectedIndex);
        cell.OnClick = () => OnClickSlot(index);
        cell.OnHold = unit is null || IsEditing ? null : () => MultiPvpUnitSelectAllUnitList.PushDetail(unit);
    }

    /// <summary>
    /// Sends units and link ids together as one deck, so a change to either sends both.
    /// </summary>
    void RequestDeckEdit()
    {
        var deck = new DeckPlayerMultiPvpDeck
        {
            player_deck_units = [.. Placed.Select(unit => new DeckMultiPvpDeckPlayerDeckUnit { player_sub_unit_id = unit.id })],
            deck_link_player_sub_unit_ids = [.. linkUnitDeck.LinkPlayerSubUnitIds],
        };
        this.Send(new DeckMultiPvpDeckEditRequest { update_deck = deck }, _ => Build(), error =>
        {
            // Other errors end here and the draft stays in the slots.
            if (error.NameType != ErrorNameType.KorvaneMultiPvpUnavailableUpdateDeckError)
                return;
            // The mode is read again before Build, because the length of the slots, the button
            // states and Comment depend on it. The dialog then gives Comment if editing is closed,
            // or else the error's own message.
            Properties.EditMode = MultiPvpUtility.GetEditMode();
            Build();
            ViewDirector.Push("CommonDialog", new CommonDialogProperties
            {
                ViewName = "UnavailableViewName",
                Title = LocalizationText.Get("dialog_title_confirm"),
                Message = CanDeckEdit ? error.Message : Comment,
                BackButton = LocalizationText.Get("dialog_button_close"),
            });
        });
    }
}
