/*
 * Map change section listing the defense state of sites, flagged by is_updated.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifferenceSiteDefenseInfo
{
    public bool is_updated;
    public MultiPvpSiteForMap[] site_defense_list = [];
}
