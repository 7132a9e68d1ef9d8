/*
 * A move between two sites without deck, stamina or combo count, unlike the entry in the site
 * detail.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteEntry
{
    public string arrival_schedule_at = "";
    public string entered_at = "";
    public int from_master_site_id;
    public long id;
    public string player_id = "";
    public int to_master_site_id;
    public int world_id;
}
