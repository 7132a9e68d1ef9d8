/*
 * Holds the raw data of one battle group player; the other half of this partial class exposes it
 * through IOtherPlayerProfile, reading the name from name.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMultiPvpBattleGroupPlayer
{
    public int matching_id;
    public int[] multi_pvp_site_ids = [];
    public string name = "";
    public string player_id = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int rank;
    public int week_multi_pvp_battle_group_rank;
    public int week_ranking_point;
    public int world_id;
}
