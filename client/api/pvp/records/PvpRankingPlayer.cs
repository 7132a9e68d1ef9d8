/*
 * Declares the flat data of a duel player, with is_npc and is_join_guild as explicit flags, so
 * readers need not infer either from names or ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpRankingPlayer
{
    public long deck_total_battle_point;
    public int emblem_id;
    public string guild_name = "";
    public bool is_join_guild;
    public bool is_npc;
    public string name = "";
    public string player_id = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int rank;
    public int ranking;
    public int world_group_id;
    public int world_id;
}
