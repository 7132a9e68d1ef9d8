/*
 * Adds deck, guild and NPC data to OtherPlayerRecord for the rows shared by ranking and opponent
 * lists.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpRankingPlayer : OtherPlayerRecord
{
    public long deck_total_battle_point;
    public int emblem_id;
    public string guild_name = "";
    public bool is_join_guild;
    public bool is_npc;
    public string name = "";
    public int rank;
    public int ranking;
    public int world_group_id;
}
