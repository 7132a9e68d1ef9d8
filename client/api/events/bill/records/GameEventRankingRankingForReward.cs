/*
 * The raw reward border used by the raid boss damage ranking.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingRankingForReward
{
    public int rank;
    public long score;
}
