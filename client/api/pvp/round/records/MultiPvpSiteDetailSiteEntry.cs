/*
 * One player's move between two sites as the site detail gives it, with entry and arrival times as
 * text plus the deck, stamina and combo count.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteDetailSiteEntry
{
    public string arrival_schedule_at = "";
    public int combo_count;
    public MultiPvpPlayerMultiPvpSubUnit[] deck_units = [];
    public string entered_at = "";
    public int from_master_site_id;
    public long id;
    public string player_id = "";
    public int stamina;
    public int to_master_site_id;
    public int world_id;
}
