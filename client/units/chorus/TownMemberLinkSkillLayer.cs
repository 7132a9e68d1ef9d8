/*
 * Shows the places of a chorus above the thresholds that unlock them, and the Harmonies that are
 * active. For another player it draws the given units once and takes no clicks on places. For an
 * own deck a click opens the choice for that place, and when a stored change comes back, Refresh
 * reads the deck again and the list moves to the new performer. Closing reports whether anything
 * was stored.
 */
namespace Korvane.Town.Member.LinkSkill;

/// <summary>
/// The chorus of a cast and the Harmonies that it brings. Another player's is shown in the state "other", and "few" if it has one row.
/// </summary>
public sealed class TownMemberLinkSkillLayer : ViewLayer<MemberLinkSkillProperties>
{
    public LinkUnitScroll linkUnitScroll = null!;
    public ActiveLinkSkillScroll activeLinkSkillScroll = null!;
    public Text nextUnlockText = null!;
    public CommonPushButton closeButton = null!;

    IReadOnlyList<DeckLinkSkill> activeLinkSkills = [];

    protected override void OnLayerAppearOnce()
    {
        closeButton.OnClickUp.AddListener(() =>
            CloseView(new PopMemberLinkSkillProperties { IsUpdatedLinkSkill = Properties.IsUpdatedLinkSkill }));
        // The function reads the field at the click, so the sheets use the levels of the latest
        // Show.
        this.OpenDetailsOfLinkSkills(() => activeLinkSkills);
        if (Properties.LinkSkillUnits is { } units)
        {
            Node.SetState("other", true);
            Node.SetState("few", units.Length <= 2);
            Show(DeckLinkSkill.ActiveFor(units.Select(unit => unit.Avatar)), units.Select(unit => new LinkUnitModel(unit)));
            return;
        }
        this.WhileOnTop<ClickLinkUnitCellMessage>(TownBroker.Current, message => OpenChange(message.CellIndex));
        Refresh();
    }

    /// <summary>
    /// Returning from a sheet or an abandoned choice brings no such answer, so the list is left
    /// alone. ScrollToUnit follows Refresh because it searches the models that Refresh puts in.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is not PopChangeLinkSkillConfirmProperties { IsChange: true } change)
            return;
        Properties.IsUpdatedLinkSkill = true;
        Refresh();
        linkUnitScroll.ScrollToUnit(change.SelectedPlayerSubUnitId);
    }

    void Refresh()
    {
        var (deck, count) = (Properties.LinkUnitDeck!, EntityRepository.Get<DeckEntity>().LinkSkillConditionUnitCount);
        // The rows must ascend by DeckCount, since the searches below take the first match and the
        // last row gives the number of places. Take rows of 2 places at 10 performers and 4 places
        // at 20: with 15 performers, places 0 and 1 are open, 2 and 3 are locked with 20 as their
        // count, and the text names 20 as next.
        LinkSkillDeckCountData[] steps = [.. MasterDataManager.Current.LinkSkillDeckCount.OrderBy(row => row.DeckCount)];
        var nextUnlock = Array.Find(steps, row => row.UnitCountCondition > count);
        nextUnlockText.Node.SetActive(nextUnlock is not null);
        nextUnlockText.Format(count, nextUnlock?.UnitCountCondition, CommonSettingType.link_skill_condition_breakthrough_count.ToValue());

        // The badge needs a deck in use that has somebody to set, and then goes on open places
        // without a unit.
        var hasSettable = Properties.IsDeckAssignment && deck.HasSettableLinkUnit();
        Show(deck.ActiveLinkSkills, Enumerable.Range(0, steps.LastOrDefault()?.DeckCount ?? 0).Select(index =>
        {
            var unit = EntityRepository.Get<PlayerUnitEntity>().GetSubUnitOrNull(deck.LinkPlayerSubUnitIds.ElementAtOrDefault(index));
            var needed = steps.First(row => row.DeckCount > index).UnitCountCondition;
            var isOpen = count >= needed;
            return new LinkUnitModel(unit) { UnlockCount = isOpen ? null : needed, IsBadgeOn = hasSettable && isOpen && unit is null };
        }));
    }

    void Show(IReadOnlyList<DeckLinkSkill> skills, IEnumerable<LinkUnitModel> places)
    {
        activeLinkSkillScroll.Setup(activeLinkSkills = skills);
        linkUnitScroll.Setup([.. places]);
    }

    void OpenChange(int cellIndex)
    {
        var properties = new MemberChangeLinkUnitProperties { SelectCellIndex = cellIndex };
        properties.Merge(Properties);
        ViewDirector.Push("TownMemberChangeLinkUnit", properties);
    }
}
