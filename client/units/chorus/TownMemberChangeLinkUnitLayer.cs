/*
 * Lets the player pick, swap or clear the performer in one place, with the resulting Harmonies
 * beside the list. A click goes through LinkUnitChoice, which writes to the shared deck, and
 * Refresh then redraws from both. Since the deck is already changed while the player is choosing,
 * leaving with a changed choice asks first and cancels the edit, while deciding opens the
 * confirmation with the edit in place.
 */
namespace Korvane.Town.Member.LinkSkill;

/// <summary>Chooses who sings in one place of the chorus, and shows at once what the Harmonies would be.</summary>
public sealed class TownMemberChangeLinkUnitLayer : ViewLayer<MemberChangeLinkUnitProperties>
{
    public LinkUnitScroll linkUnitScroll = null!;
    public ActiveLinkSkillScroll activeLinkSkillScroll = null!;
    public SortFilterBar tools = null!;
    public Text selectCountText = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton clearButton = null!;
    public CommonPushButton cancelButton = null!;
    public CommonPushButton decisionButton = null!;

    LinkUnitChoice choice = null!;
    LinkUnitModel[] sortedModels = [];

    ILinkUnitDeck Deck => Properties.LinkUnitDeck!;

    protected override void OnLayerAppearOnce()
    {
        // The choice has to exist before the tools are set up and the list is first sorted, as
        // both read its models.
        choice = new(Deck, Properties.SelectCellIndex);
        this.OpenDetailsOfLinkSkills(() => Deck.ActiveLinkSkills);
        this.WhileOnTop<ClickLinkUnitCellMessage>(TownBroker.Current, message => OnClickCell(message.Model));
        clearButton.OnClickUp.AddListener(() => Select(null));
        decisionButton.OnClickUp.AddListener(OnClickDecision);
        cancelButton.OnClickUp.AddListener(() =>
            Leave("DiscardChangeConfirmAndPopViewName", "TownMemberChangeLinkUnitLayer-01", () => CloseView()));
        closeButton.OnClickUp.AddListener(() => Leave("DiscardChangeConfirmAndPopToViewName", "TownMemberChangeLinkUnitLayer-02", () =>
            ViewDirector.PopTo("TownMemberLinkSkill", includes: true, new PopMemberLinkSkillProperties
            {
                IsUpdatedLinkSkill = Properties.IsUpdatedLinkSkill,
            })));
        tools.Initialize(View!.Name, UpdateSortFilter,
            filter => MemberSortFilter.ExecuteFilter(choice.Models, filter).Count(), () => choice.Models.Length);
        tools.CountShown = () => sortedModels.Length;
        UpdateSortFilter();
    }

    /// <summary>The chosen one, then those who are free, then those who stand elsewhere in the cast.</summary>
    void UpdateSortFilter()
    {
        // These sorts are stable, so the order picked in the tools survives within each group.
        // With the chosen unit A, free units B and C, and D placed elsewhere, the result is A, B,
        // C, D.
        sortedModels = [.. MemberSortFilter.ExecuteSortFilter(choice.Models, tools.Filter, tools.Sort)
            .OrderByDescending(model => model.IsSelect).ThenByDescending(model => model.IsEditable)];
        foreach (var model in sortedModels)
        {
            // The name stands beside the portrait already.
            var caption = SortLabels.CaptionOf(model.Unit!, tools.Sort);
            model.ThumbnailModel!.SortValue = caption == model.Avatar?.Name ? "" : caption;
        }
        Refresh();
        linkUnitScroll.ResetScrollPosition();
    }

    /// <summary>
    /// Runs after each pick without sorting or filtering anew and without resetting the scroll. The
    /// list sent to the scroll is reordered by IsSelectable, but sortedModels itself is not, so
    /// units that become free return to their earlier order.
    /// </summary>
    void Refresh()
    {
        selectCountText.Format(choice.SelectCount, choice.MaxSelectCount);
        decisionButton.SetColor(choice.IsDirty);
        clearButton.SetColor(choice.CurrentModel is not null);
        // The other copies of somebody who sings step back.
        linkUnitScroll.Setup([.. sortedModels.OrderByDescending(model => model.IsSelectable)]);
        activeLinkSkillScroll.Setup(Deck.ActiveLinkSkills, Deck.SavedActiveLinkSkills);
    }

    /// <summary>
    /// Clicking the chosen unit clears the place. Somebody in another place of the chorus gives a
    /// toast; a unit that stands in the team, or another copy of a linked performer, gives no
    /// response.
    /// </summary>
    void OnClickCell(LinkUnitModel model)
    {
        if (model.IsSelectable)
            Select(model.IsSelect ? null : model);
        else if (choice.IsLinked(model))
            this.ShowLocalizedToast("AlreadyInDeck");
    }

    void Select(LinkUnitModel? model)
    {
        choice.Select(model);
        Refresh();
    }

    /// <summary>
    /// An unchanged choice opens nothing: it gives a toast if somebody is in the place and stays
    /// silent if it is empty. Merge passes on the deck, which the confirmation needs.
    /// </summary>
    void OnClickDecision()
    {
        if (choice.IsDirty)
        {
            var properties = new MemberChangeLinkSkillConfirmProperties { SelectedPlayerSubUnitId = choice.CurrentSelectPlayerSubUnitId };
            properties.Merge(Properties);
            ViewDirector.Push("TownMemberChangeLinkSkillConfirmDialog", properties);
        }
        else if (choice.CurrentModel is not null)
            this.ShowLocalizedToast("AlreadyInDeck");
    }

    /// <summary>
    /// Deck.Cancel comes before leave, so that the view returned to does not read the abandoned
    /// edit. An unchanged choice leaves without asking.
    /// </summary>
    void Leave(string tag, string messageKey, Action leave)
    {
        if (!choice.IsDirty)
        {
            leave();
            return;
        }
        this.Ask(UnitUtility.Question(tag, "dialog_title_confirm", messageKey), () =>
        {
            Deck.Cancel();
            leave();
        });
    }
}
