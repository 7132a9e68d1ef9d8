/*
 * Map change section listing players with their sites, flagged by is_updated.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifferencePlayerSiteInfo
{
    public bool is_updated;
    public MultiPvpMapDifferencePlayerSiteInfoPlayerSite[] player_site_list = [];
}
