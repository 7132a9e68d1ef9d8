/*
 * Lists the units of the deck in Properties and returns one choice to the opener. models is filled
 * once, and sortFilterModels is the sorted and filtered selection from it that the cells index. A
 * tap or the remove button leads, after a question where one is needed, to Answer, which stores
 * the exit properties and closes the dialog; OnClosed then passes them on. A dialog closed in
 * another way passes null, so the opener's cast stays as it is.
 */
using Korvane.Common.Filter;
using Korvane.Town.Member.PartySelect;

namespace Korvane.Town.Member;

public sealed record UnitDialogModel(TeamUnit TeamUnit, bool IsBonusUnit) : DeckMemberSortFilter.IModel;

/// <summary>Picks the performer for one place of a cast, or nobody. It only answers; its opener changes the cast.</summary>
public class TownMemberUnitDialogLayer : ViewLayer<TownMemberUnitDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public SortFilterBar tools = null!;
    public CommonAvatarThumbnailList thumbnailList = null!;
    public Text disabledNoteText = null!;

    readonly BattleStateFilter battleStateFilter = new();
    UnitDialogModel[] models = [];
    UnitDialogModel[] sortFilterModels = [];
    PartyBonus bonus = null!;
    TownMemberUnitDialogExitProperties? exitProperties;

    BaseDeck Deck => Properties.Deck!;
    /// <summary>
    /// True if nobody is left to choose. In a cast of units 11 and 12, with 11 selected and 12
    /// disabled, neither is interactable, so the place can't be emptied.
    /// </summary>
    bool WouldBeEmpty => !Properties.IsAllowEmptyDeck && !Deck.SubUnits.Any(IsInteractable);

    /// <summary>
    /// True if a front unit is selected or disabled while the cast has support units, one of which
    /// would have to move up.
    /// </summary>
    bool WouldPromote =>
        Deck.SubUnits.Any(unit => unit.TeamType == TeamType.Front && !IsInteractable(unit))
        && Deck.SubUnits.Any(unit => unit.TeamType == TeamType.Support);

    protected override void OnLayerAppearOnce()
    {
        bonus = new(Properties, isEnabled: !Properties.IsBonusIgnored);
        models = [.. Deck.Teams.SelectMany(team => team.TeamUnits).Where(unit => !unit.IsEmpty)
            .Select(unit => new UnitDialogModel(unit, bonus.IsBonus(unit.PlayerUnit!)))];
        // The handler reads sortFilterModels when a cell updates, so index and array must match:
        // UpdateSortFilter replaces the array before it sets up the list.
        thumbnailList.OnCustomizeCellUpdated += (index, cell) => ((BonusMark)cell)
            .Setup(sortFilterModels[index].IsBonusUnit, bonus.GetBonusPercentage(sortFilterModels[index].TeamUnit.PlayerUnit!));
        // The count is taken by filtering all models afresh, so a filter can be tried without
        // touching the shown list.
        tools.Initialize(View!.Name, UpdateSortFilter,
            filter => DeckMemberSortFilter.ExecuteFilter(models, filter, battleStateFilter).Count(), () => models.Length);
        // Runs after the handler and the tools are set up, because it fills the first cells and
        // reads the filter and sort.
        UpdateSortFilter();

        disabledNoteText.Node.SetActive(models.Any(model => Properties.DisabledUnitIds.Contains(model.TeamUnit.PlayerSubUnitId)));
        disabledNoteText.Value = LocalizationText.Get(Properties.DisabledNoteKey);

        this.WhileOnTop<AvatarThumbnailClickMessage>(Broker.Default, message => OnClickUnit(message.PlayerSubUnitId));
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.Node.SetActive(Properties.DisplayMode == UnitDialogDisplayMode.EditRemovable);
        // Only the colour changes; OnClickRemove tests WouldBeEmpty again and explains the
        // refusal.
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, !WouldBeEmpty);
        dialog.OnAnswer(ButtonType.Normal1, OnClickRemove);
        dialog.OnClosed.AddListener(() => CloseView(exitProperties));
        dialog.Open(new(LocalizationText.Get(Properties.TitleKey)));
    }

    bool IsInteractable(TeamUnit unit) =>
        !Properties.SelectedUnitIds.Contains(unit.PlayerSubUnitId) && !Properties.DisabledUnitIds.Contains(unit.PlayerSubUnitId);

    void UpdateSortFilter()
    {
        sortFilterModels =
            [.. DeckMemberSortFilter.ExecuteSortFilter(models, tools.Filter, tools.Sort, battleStateFilter,
                Properties.EnableBonusUnitDescending)];
        thumbnailList.Setup(sortFilterModels.Length, index => ThumbnailOf(sortFilterModels[index].TeamUnit));
    }

    /// <summary>
    /// Selected and disabled units both refuse a choice, but only disabled ones are greyed: a
    /// selected unit gets isEnable true, isInteractable false and isGrayout false.
    /// </summary>
    ThumbnailModel ThumbnailOf(TeamUnit unit) => new(unit, Deck.IsLinkUnit(unit.PlayerSubUnitId))
    {
        SortValue = SortLabels.CaptionOf(unit.PlayerUnit!, tools.Sort),
        SelectInfo = new(
            isEnable: Properties.SelectedUnitIds.Contains(unit.PlayerSubUnitId),
            isInteractable: IsInteractable(unit),
            isGrayout: Properties.DisabledUnitIds.Contains(unit.PlayerSubUnitId)),
    };

    /// <summary>
    /// A link unit already serves in this cast, so taking it for the place needs a yes first.
    /// </summary>
    void OnClickUnit(int playerSubUnitId)
    {
        if (Deck.IsLinkUnit(playerSubUnitId))
            this.Ask(UnitUtility.Question("ConfirmChangesLinkUnitViewName", "ConfirmChanges", "ConfirmChangesLinkUnit"),
                () => Answer(playerSubUnitId));
        else
            Answer(playerSubUnitId);
    }

    void OnClickRemove()
    {
        // The refusal comes before the question, so nobody confirms a promotion that can't happen.
        if (WouldBeEmpty)
            this.ShowLocalizedToast("TownMemberUnitDialogLayer-10");
        else if (WouldPromote && !Properties.DisablePromotionDialog)
            this.Ask(UnitUtility.Question("ConfirmPromotionViewName", "ConfirmChanges", "picker.promotion"),
                () => Answer(UnitConstants.EmptyUnitId));
        else
            Answer(UnitConstants.EmptyUnitId);
    }

    void Answer(int unitId)
    {
        // Has to be set before Close, since the OnClosed listener reads it.
        exitProperties = new() { DisplayMode = Properties.DisplayMode, UnitId = unitId };
        dialog.Close();
    }
}
