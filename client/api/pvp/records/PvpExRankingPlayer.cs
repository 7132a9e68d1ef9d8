/*
 * Declares the flat data of a ranked player, with identity, icons, guild, deck power and score
 * side by side; text fields start empty.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExRankingPlayer
{
    public int combo_count;
    public long deck_total_battle_point;
    public int emblem_id;
    public string guild_name = "";
    public string name = "";
    public string player_id = "";
    public int point;
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int pvp_ex_group_id;
    public int rank;
    public int ranking;
    public int world_id;
}
