/*
 * Extends OtherPlayerRecord with a battle group member's matching id, name, site ids, rank, and
 * weekly rank and points.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMultiPvpBattleGroupPlayer : OtherPlayerRecord
{
    public int matching_id;
    public int[] multi_pvp_site_ids = [];
    public string name = "";
    public int rank;
    public int week_multi_pvp_battle_group_rank;
    public int week_ranking_point;
}
