/*
 * Holds the Gvg section of a battle list answer: the current season with its ranking and points,
 * the previous season's, and the schedule. Nested objects and arrays start as empty instances, not
 * null.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleListResponseGvg
{
    public int current_battle_group_id;
    public BattleListResponseGvgCurrentSeason current_season = new();
    public int[] current_season_player_reward_ids = [];
    public GvgRankingInfo current_season_ranking = new();
    public int current_season_total_tour_point;
    public int current_week_number;
    public bool is_gvg_participant;
    public GvgRankingInfo previous_season_ranking = new();
    public int previous_season_total_tour_point;
    public GvgSchedule schedule = new();
    public int tour_status;
}
