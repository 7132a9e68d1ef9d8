/*
 * Lists the sites of the current group, optionally only the contested ones that involve the
 * player's guild. Refresh fills shown from the master data, and cells find their site there by
 * index. A click stores the site's id in answer and closes the dialog, and the map layer receives
 * that object on resuming and focuses the site. The filter is kept in the settings, so it outlasts
 * the dialog.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>All sites, or those for which the player's guild plays. A click takes the map there.</summary>
public sealed class TownGvgLandmarkListDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public CommonPushButton filterButton = null!;
    public Node goEmptyMessage = null!;

    readonly PopLandmarkListDialogProperties answer = new();
    GvgSiteData[] shown = [];

    static bool IsFilter
    {
        get => Settings.GetInt(PlayerPrefsKeys.GvgLandmarkListFilterFlag) != 0;
        set => Settings.SetInt(PlayerPrefsKeys.GvgLandmarkListFilterFlag, value ? 1 : 0);
    }

    protected override void InitializeOnce()
    {
        // Attached once for each created cell, before Refresh first sizes the scroll. The index is
        // read at the click, because a cell can stand for another site by then.
        scroll.Settings.OnCellCreated.AddListener(cell => ((LandmarkListCell)cell).button.OnClickUp.AddListener(() =>
        {
            answer.FocusSiteId = shown[cell.Index].Id;
            dialog.Close();
        }));
        scroll.Fill<LandmarkListCell>(cell => cell.Setup(shown[cell.Index]));
        filterButton.SetStateOn(IsFilter);
        filterButton.OnClickUp.AddListener(() =>
        {
            IsFilter = filterButton.IsOn;
            Refresh();
        });
        this.OnSiteChanged(_ => Refresh());
        Refresh();
        this.OpenUntilClosed(dialog, answer);
    }

    /// <summary>
    /// An open site with an attacker, where the player's guild is on either side.
    /// </summary>
    static bool IsFighting(int siteId) => War.GetSite(siteId) is { IsOwnerFixed: false, AttackGuildId: not 0 } site
        && (IsOwn(site.AttackGuildId) || IsOwn(site.DefenseGuildId));

    void Refresh()
    {
        // With an equal count the cells only need to be filled again, even if the sites differ,
        // since they read shown by index. Going from 8 sites to 3 needs a new Setup.
        var count = shown.Length;
        shown = [.. MasterDataManager.Current.GvgSite.Where(row =>
            row.SiteGroupId == War.SiteGroupId && (!IsFilter || IsFighting(row.Id)))];
        goEmptyMessage.SetActive(shown is []);
        if (shown.Length == count)
            scroll.Refresh();
        else
            scroll.Setup(shown.Length);
    }
}

public sealed class LandmarkListCell : InfiniteGridCell
{
    public LandmarkSign sign = null!;
    public LandmarkTeamParts teamParts = null!;
    public CommonPushButton button = null!;

    public void Setup(GvgSiteData site)
    {
        sign.Setup(site);
        teamParts.Setup(site.Id);
    }
}
