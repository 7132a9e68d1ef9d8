/*
 * Lists the lamps of the round in a scrolling grid, highest level first, and lets a cell lead back
 * to the map. A nonzero FilterSiteId narrows the list to that one lamp; zero offers an owner-only
 * toggle instead. UpdateDisplayModels rebuilds the shown array on appearing and on each toggle,
 * and the cells read it by index.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>All lamps of the map, or the one at which a performer is.</summary>
public sealed class TownMultiPvpSiteListLayer : ViewLayer<MultiPvpSiteListProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButton ownerSiteOnlyButton = null!;
    public Text filterText = null!;
    public InfiniteGridScroll scroll = null!;
    public Node goEmptyMessage = null!;

    MultiPvpSiteData[] shown = [];

    protected override void OnLayerAppearOnce()
    {
        var isFiltered = Properties.FilterSiteId != 0;
        ownerSiteOnlyButton.Node.SetActive(!isFiltered);
        ownerSiteOnlyButton.SetStateOn(Properties.IsOwnerSiteOnly);
        ownerSiteOnlyButton.OnClickUp.AddListener(() =>
        {
            Properties.IsOwnerSiteOnly = !Properties.IsOwnerSiteOnly;
            UpdateDisplayModels();
        });
        filterText.SetOrHide(isFiltered
            ? MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(Properties.AvatarId)?.Character?.Name : null);
        // The callback reads the field when a cell is filled, so the new array must be in place
        // before scroll.Setup gets its length.
        scroll.Fill<MultiPvpSiteListCell>(cell => cell.Setup(shown[cell.Index]));
        this.OpenUntilClosed(dialog);
        UpdateDisplayModels();
    }

    void UpdateDisplayModels()
    {
        // A start position can appear only when it is asked for by id. Equal levels fall back to
        // ascending id.
        shown = [.. Sites
            .Where(site => Properties.FilterSiteId != 0 ? site.Id == Properties.FilterSiteId : !site.StartPosition)
            .Where(site => !Properties.IsOwnerSiteOnly || Map.IsOwnerSite(site.Id))
            .OrderByDescending(site => LevelOf(site.Id)).ThenBy(site => site.Id)];
        goEmptyMessage.SetActive(shown is []);
        scroll.Setup(shown.Length);
    }
}

public sealed class MultiPvpSiteListCell : InfiniteGridCell
{
    public MultiPvpSiteInformation information = null!;
    public CommonPushButton mapButton = null!;

    int siteId;

    public void Setup(MultiPvpSiteData site)
    {
        // Kept in a field because the click listener is added in OnCreated and looks up the id
        // only when clicked.
        siteId = site.Id;
        information.Setup(site);
    }

    protected override void OnCreated() =>
        mapButton.OnClickUp.AddListener(() =>
            ReturnToMap(new PopMultiPvpMapFocusSiteProperties { FocusSiteId = siteId, IsShowDetail = true }));
}
