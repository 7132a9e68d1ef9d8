/*
 * One player's weekly points and battle group rank, with player id and world id to match them.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifferencePlayerWeekRankingPointInfoPlayerPoint
{
    public string player_id = "";
    public int week_multi_pvp_battle_group_rank;
    public int week_ranking_point;
    public int world_id;
}
