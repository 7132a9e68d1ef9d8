/*
 * Adds deck, guild and score data to OtherPlayerRecord for one row of PvpExRankingResponse; rank
 * and ranking are separate values.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExRankingPlayer : OtherPlayerRecord
{
    public int combo_count;
    public long deck_total_battle_point;
    public int emblem_id;
    public string guild_name = "";
    public string name = "";
    public int point;
    public int pvp_ex_group_id;
    public int rank;
    public int ranking;
}
