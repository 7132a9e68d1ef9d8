/*
 * Holds one row of the fight history as plain data, seen from the player's side against one
 * opponent. Its history_id and pvp_ex_group_id are the pair that PvpExHistoryPlaybackRequest takes
 * to replay the fight.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExBattleHistory
{
    public int battle_result_type;
    public int change_point;
    public int change_ranking;
    public int history_id;
    public long opponent_deck_total_battle_point;
    public int opponent_emblem_id;
    public string opponent_guild_name = "";
    public string opponent_player_id = "";
    public string opponent_player_name = "";
    public int opponent_player_rank;
    public int opponent_profile_icon_frame_id;
    public int opponent_profile_icon_id;
    public int opponent_world_id;
    public int pvp_ex_group_id;
    public string started_at = "";
}
