/*
 * Holds one raw ranking row; a token_id above 0 is read as awakened, and the 64-bit score is cast
 * to int for Rank.
 */
namespace Korvane.Network.Apis;

public sealed partial class WorldGroupRankingPlayerRanking : OtherPlayerRecord
{
    public int avatar_id;
    public int emblem_id;
    public string guild_name = "";
    public bool is_lite_awakened;
    public string player_name = "";
    public int player_sub_unit_id;
    public int ranking;
    public long score;
    public long token_id;
}
