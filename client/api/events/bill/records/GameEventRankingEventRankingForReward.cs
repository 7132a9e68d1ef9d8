/*
 * The raw place and score behind IRankingForReward for ranking events.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventRankingForReward
{
    public int rank;
    public long score;
}
