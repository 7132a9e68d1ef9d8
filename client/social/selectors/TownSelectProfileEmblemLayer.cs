/*
 * Lets the player try on a main and a second nickname and writes them to the profile edits only on
 * the Normal1 answer. The pair being tried lives in mainId and subId, and the open tab decides
 * which of the two a click changes. Emblems flow from master data through filter and sort into
 * DisplayEmblems, from which the grid fills its cells by index. A click or a change of tab only
 * redraws the cells, while a new sort or filter builds the list again.
 */
namespace Korvane.Town.Profile;

/// <summary>Chooses the card's two nicknames, of which the second may be left off.</summary>
public sealed class TownSelectProfileEmblemLayer : ViewLayer<SelectProfileEmblemProperties>
{
    public CommonUniqueDialog dialog = null!;
    public SortFilterBar tools = null!;
    public Text possessionText = null!;
    public CommonPushButton releaseSubEmblemButton = null!;
    public InfiniteGridScroll gridScroll = null!;

    ProfileEmblemModel[] emblems = [];
    int mainId;
    int subId;

    public ProfileEmblemModel[] DisplayEmblems { get; private set; } = [];

    EmblemTabType CurrentTabType => (EmblemTabType)dialog.ViewTabIndex;

    protected override void OnLayerAppearOnce()
    {
        var edits = Properties.ChangeDifferenceProfile!;
        var owned = EntityRepository.Get<PlayerEmblemEntity>().Emblems;
        (mainId, subId) = (edits.EmblemId, edits.SubEmblemId);
        // An owned emblem is listed even outside its region, an unowned one only where its region
        // is enabled; both need a valid row. Without ownership InsertedAt is null.
        emblems = [..
            from row in MasterDataManager.Current.ProfileEmblem
            let own = owned.Find(emblem => emblem.emblem_id == row.Id)
            where row.IsValid && (own is not null || row.LimitedRegion.IsEnabledRegion())
            select new ProfileEmblemModel(row, own?.InsertedAt)];

        gridScroll.Fill<ProfileEmblemCell>(cell => Fill(cell, DisplayEmblems[cell.Index]));
        tools.Initialize(tools.sortView, Arrange, filter => ProfileSortFilter.ExecuteFilter(emblems, filter).Count(), () => emblems.Length);
        Arrange();
        TownBroker.Current.Subscribe<ClickProfileEmblemMessage>(message => Wear(message.Model.Emblem.Id)).AddTo(this);
        // An id of 0 stands for no second nickname.
        releaseSubEmblemButton.OnClickUp.AddListener(() => Wear(0));
        dialog.OnTabChanged.AddListener((_, _) => Redraw());
        // Any other way of closing the dialog skips this step and leaves the edits as they were.
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            (edits.EmblemId, edits.SubEmblemId) = (mainId, subId);
            dialog.Close();
        });
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open(new() { StartTabIndex = (int)(Properties.IsSelectMainTab ? EmblemTabType.Main : EmblemTabType.Sub) });
    }

    /// <summary>
    /// Main is tested first, so an emblem whose id equals both would be marked as main. One that is
    /// neither gets null.
    /// </summary>
    void Fill(ProfileEmblemCell cell, ProfileEmblemModel model) => cell.Setup(
        model, model.Emblem.Id == mainId ? EmblemTabType.Main : model.Emblem.Id == subId ? EmblemTabType.Sub : null, CurrentTabType);

    void Arrange()
    {
        DisplayEmblems =
            [.. ProfileSortFilter.ExecuteSort(ProfileSortFilter.ExecuteFilter(emblems, tools.Filter), [mainId, subId], tools.Sort)];
        // Both numbers are taken after the filter: with 10 emblems shown of which 4 are owned,
        // they are 4 and 10.
        possessionText.Format(DisplayEmblems.Count(model => model.HasEmblem), DisplayEmblems.Length);
        gridScroll.Setup(DisplayEmblems.Length);
    }

    /// <summary>
    /// With main 5 and second 8, a click on 9 gives (9, 8) on the main tab and (5, 9) on the other.
    /// </summary>
    void Wear(int emblemId)
    {
        (mainId, subId) = CurrentTabType == EmblemTabType.Main ? (emblemId, subId) : (mainId, emblemId);
        Redraw();
    }

    void Redraw()
    {
        // Wear(0) on the main tab would clear the main nickname, so the button works only on the
        // second tab, and only while there is something to take off.
        releaseSubEmblemButton.IsInteractable = CurrentTabType == EmblemTabType.Sub && subId != 0;
        gridScroll.Refresh();
    }
}
