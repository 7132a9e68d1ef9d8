/*
 * The raw ranked player used by the raid boss damage ranking.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingRankingEntity : OtherPlayerRecord
{
    public int emblem_id;
    public string player_name = "";
    public int player_rank;
    public int rank;
    public long score;
}
