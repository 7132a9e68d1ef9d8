/*
 * Map change section listing weekly ranking points per player, flagged by is_updated.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifferencePlayerWeekRankingPointInfo
{
    public bool is_updated;
    public MultiPvpMapDifferencePlayerWeekRankingPointInfoPlayerPoint[] player_week_ranking_point_list = [];
}
