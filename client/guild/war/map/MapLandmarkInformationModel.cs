/*
 * Joins a site's master data with its selection on the map, shared by the marker, the detail page
 * and the map layer.
 */
namespace Pellox.Town.Live.Gvg;

public sealed class MapLandmarkInformationModel(GvgSiteData site, int seasonId)
{
    public GvgSiteData Site => site;
    public Vector2 Location => new(site.LocationX, site.LocationY);
    public bool IsSelect { get; private set; }

    /// <summary>The latest that has begun by the season.</summary>
    public GvgSiteRewardData? SiteReward { get; } = MasterDataManager.Current.GvgSiteReward
        .Where(row => row.SiteId == site.Id && row.StartSeasonId <= seasonId).MaxBy(row => row.StartSeasonId);

    public void SetSelect(bool isSelect)
    {
        // Stored before the message goes out, because markers answer it by reading IsSelect from
        // their model.
        IsSelect = isSelect;
        TownBroker.Current.Publish(new UpdateSelectLandmarkMessage(site.Id));
    }
}
