/*
 * The raw block of players in the raid boss damage ranking.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingRankingGroup
{
    public GameEventRankingRankingEntity[] ranking_entities = [];
}
