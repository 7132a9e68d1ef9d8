/*
 * Builds one model for each opened unit found in the master data and keeps two lists: the full set
 * and the part now shown after filter and sort. Initialize must run first, since it fills the full
 * set, marks the unit that now stands on the card and draws the list. A click on a thumbnail then
 * moves SelectModel, and the owner of the tab reads the choice from there. Nothing is written to
 * the profile here.
 */
namespace Korvane.Town.Profile;

/// <summary>Everybody whom the player has met, to choose who stands on the card.</summary>
public sealed class ProfileUnitStillTab : Component
{
    public const string SortViewName = "TownSelectProfileStillSortDialogAvatarStillTab";

    public SortFilterBar tools = null!;
    public CommonAvatarThumbnailList list = null!;

    ProfileUnitStillModel[] originalModels = [];

    public ProfileUnitStillModel[] Models { get; private set; } = [];
    public ProfileUnitStillModel? SelectModel { get; private set; }

    static PlayerProfileBadgeHandler Badges => ComponentLocator.Get<PlayerProfileBadgeHandler>();

    public void Initialize(int subUnitId)
    {
        // IsBadgeOn is worked out once, here, from the ids viewed so far. Later changes to the
        // viewed ids do not touch these models, so a redraw shows the same badges.
        originalModels = [..
            from id in PlayerProfileBadgeHandler.OpenedUnitIds
            let unit = MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(id)
            where unit is not null
            select new ProfileUnitStillModel(unit, IsBadgeOn: !Badges.ViewedProfileUnitIds.Contains(id))];
        // The choice comes before the first UpdateSortFilter, which hands SelectModel to LedBy and
        // compares each thumbnail with it.
        Choose(subUnitId);
        tools.Initialize(SortViewName, UpdateSortFilter, filter => Passing(filter).Count(), () => originalModels.Length);
        UpdateSortFilter();
        this.WhileShown<AvatarThumbnailClickMessage>(Broker.Default, message =>
        {
            // A click only redraws the list. The order is left alone until the next sort or
            // filter, so the thumbnails do not move under the player's finger.
            Choose(message.SubUnitId);
            list.Refresh();
        });
    }

    /// <summary>The tab has come to the front. Its badges stay until the selector is opened again.</summary>
    public void Refresh()
    {
        Badges.ViewProfileUnitStill();
        list.Refresh();
    }

    /// <summary>
    /// Searches the full set and not the shown one, so a filter cannot lose the choice. An id that
    /// is not among the opened units gives null.
    /// </summary>
    void Choose(int subUnitId) => SelectModel = originalModels.FirstOrDefault(model => model.SubUnit.Id == subUnitId);

    IEnumerable<ProfileUnitStillModel> Passing(FilterData filter) => originalModels.OfWeapons(filter, model => model.SubUnit);

    void UpdateSortFilter()
    {
        Models = ProfileSortFilter.ExecuteSort(Passing(tools.Filter), tools.Sort).LedBy(SelectModel);
        list.Setup(Models.Length, index => ThumbnailOf(Models[index]), originalModels.Length);
        list.SetPossessionText(Models.Length, Models.Length);
    }

    ThumbnailModel ThumbnailOf(ProfileUnitStillModel model) => new(model.SubUnit.FirstAvatar!)
    {
        AvatarRarity = null,
        SortValue = model.SubUnit.Character?.Name ?? "",
        IsBadge = model.IsBadgeOn,
        SelectInfo = new(isEnable: model == SelectModel),
    };
}
