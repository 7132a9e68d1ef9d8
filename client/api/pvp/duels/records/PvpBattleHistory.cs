/*
 * Holds the raw fields behind the IPvpBattleHistory properties of this class. The battle_type is
 * an uncast enum number and started_at is unparsed text, so typed values come from BattleType and
 * BattleStartedAt.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpBattleHistory
{
    public int battle_details_id;
    public int battle_type;
    public int change_ranking;
    public bool is_opponent_join_guild;
    public bool is_opponent_player_npc;
    public bool is_win;
    public long opponent_deck_total_battle_point;
    public int opponent_emblem_id;
    public string opponent_guild_name = "";
    public string opponent_player_id = "";
    public string opponent_player_name = "";
    public int opponent_player_rank;
    public int opponent_profile_icon_frame_id;
    public int opponent_profile_icon_id;
    public int opponent_world_id;
    public string started_at = "";
    public int world_group_id;
}
