/*
 * The player's own place and score in a ranking.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventMyRanking
{
    public bool is_ranked_in;
    public int rank;
    public long score;
}
