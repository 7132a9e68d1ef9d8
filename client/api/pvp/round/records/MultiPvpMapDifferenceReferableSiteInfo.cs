/*
 * Map change section listing the referable sites, flagged by is_updated.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifferenceReferableSiteInfo
{
    public bool is_updated;
    public MultiPvpReferableSite[] referable_site_list = [];
}
