/*
 * Lets the player pick a half of next week and sends the choice only if it differs from the week's
 * present one. On appearing it shows two entry conditions with their progress, preselects a half,
 * and describes the map with a count of lamps per element. The decision ends in a refusal toast, a
 * plain close, or a request whose success closes the dialog.
 */
using Korvane.Town.Mission;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>Chooses the half of next week in which the player takes part.</summary>
public sealed class TownMultiPvpEntryDialogLayer : ViewLayer
{
    /// <summary>
    /// These are button indexes in selectButtonGroup and must match the order of its buttons.
    /// </summary>
    const int FirstHalf = 0, SecondHalf = 1;

    public CommonUniqueDialog dialog = null!;
    public CommonPushButtonGroup selectButtonGroup = null!;
    public CommonPushButton limitedMissionButton = null!;
    public Text mapNameText = null!;
    public Text entryDataText = null!;
    public UITextureLoader mapTexture = null!;
    [Below] public List<SiteElement> siteElements = [];
    public Text limitedMissionCondition = null!;
    public Text deckCondition = null!;

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        dialog.OnAnswer(ButtonType.Normal1, OnClickDecision);
        limitedMissionButton.OnClickUp.AddListener(() =>
            ViewDirector.Replace("TownMissionDialog", new TownMissionDialogProperties { IsFromMultiPvpEntry = true }));
        SetupCondition(
            limitedMissionCondition, Round.CanEntryByLimitedMission, Round.CurrentLimitedMissionPoint,
            MultiPvpSettingType.mission_achieved_count_threshold);
        SetupCondition(deckCondition, Round.CanEntryByDeck, Round.DeckPlayerUnits.Count, MultiPvpSettingType.min_deck_select_count);
        selectButtonGroup.SelectedIndex(Round.Overview.next_multi_pvp_entry.is_first_half ? FirstHalf : SecondHalf);
        // Called before the check below, so it happens even when next week or its map is missing.
        Round.ViewedEntry();
        // Without a week and a map the date, name, picture and element counts are left untouched.
        if (Round.NextWeek is not { MultiPvpMap: { } map } week)
            return;
        entryDataText.Format(week.StartAt);
        mapNameText.Value = map.Name;
        mapTexture.Show(PathType.MultiPvpMapThumbnail, map.ResourceId);
        var sites = MasterDataManager.Current.MultiPvpSite.AllWith(site => site.MapId, map.Id);
        siteElements.ForEach(widget => widget.Setup(sites.Count(site => site.IsElementBonus(widget.element))));
    }

    /// <summary>
    /// The On state follows isAchieved as the round judges it, not a comparison of the two numbers
    /// shown. It is set on the parent of the text, so the text must have one.
    /// </summary>
    static void SetupCondition(Text text, bool isAchieved, int reached, MultiPvpSettingType needed)
    {
        text.Format(reached, needed.ToValue());
        text.Node.Parent!.SetState(States.On, isAchieved);
    }

    void OnClickDecision()
    {
        var isFirstHalf = selectButtonGroup.SelectButton?.Index == FirstHalf;
        // The right to enter is tested first, so a player who lacks it gets the toast even with an
        // unchanged choice, and the dialog stays open.
        if (Round.NextWeek is not { CanEntry: true } week)
            this.ShowLocalizedToast("TownMultiPvpEntryDialogLayer-NotEntryToastMessage");
        else if (week.IsFirstHalf == isFirstHalf)
            dialog.Close();
        else
            this.Send(new MultiPvpUpdateEntryRequest { is_first_half = isFirstHalf }, _ =>
            {
                this.ShowLocalizedToast("TownMultiPvpEntryDialogLayer-EntryToastMessage");
                dialog.Close();
            });
    }
}

/// <summary>How many lamps of a map favour one light.</summary>
public sealed class SiteElement : Component
{
    public UnitElementType element;
    public ElementTypeIcon icon = null!;
    public Text countText = null!;

    /// <summary>
    /// A count of zero hides the whole widget, so only elements that some lamp favours are seen.
    /// </summary>
    public void Setup(int count)
    {
        Node.SetActive(count > 0);
        icon.Setup(element);
        countText.Format(count);
    }
}
