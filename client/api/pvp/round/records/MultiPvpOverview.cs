/*
 * Summary of the mode for one player: current and next entry, league standing, mission points of
 * this and the previous period, and flags for maintenance, suspension and usable units. Both
 * entries start as objects, not null.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpOverview
{
    public MultiPvpOverviewEntry current_multi_pvp_entry = new();
    public float earn_bonus_rate;
    public bool exists_usable_unit;
    public bool is_multi_pvp_maintenance;
    public bool is_multi_pvp_suspension;
    public bool is_played_last_week;
    public int league;
    public int league_ranking;
    public int limited_mission_point;
    public long multi_pvp_battle_group_id;
    public MultiPvpOverviewEntry next_multi_pvp_entry = new();
    public int prev_limited_mission_point;
    public int season_ranking_point;
}
