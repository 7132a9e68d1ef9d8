/*
 * Map change section listing site entries, with the next request time kept as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifferenceSiteEntryInfo
{
    public bool is_updated;
    public string next_request_at = "";
    public MultiPvpSiteEntry[] site_entries = [];
}
