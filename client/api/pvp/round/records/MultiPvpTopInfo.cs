/*
 * Full state of the top screen: battle group and its players, sub units, sites, entries and logs.
 * It uses the same element types for sub units, referable sites, entries and site defense as the
 * map difference sections, so a changed element type affects both.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpTopInfo
{
    public int battle_group_league;
    public MultiPvpMultiPvpBattleGroupPlayer[] battle_group_players = [];
    public int battle_group_server_level;
    public string last_log_display_at = "";
    public long last_log_id;
    public MultiPvpMultiPvpTopLog last_top_log = new();
    public string next_request_at = "";
    public int passed_phase_count;
    public MultiPvpPlayerMultiPvpSubUnitForTop[] player_multi_pvp_sub_units = [];
    public MultiPvpReferableSite[] referable_site_list = [];
    public MultiPvpSiteEntry[] site_entries = [];
    public MultiPvpSiteForMap[] site_info = [];
    public MultiPvpMultiPvpTopLog[] top_log_list = [];
}
