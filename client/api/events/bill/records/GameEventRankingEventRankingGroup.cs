/*
 * The raw block of ranked players in ranking events.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventRankingGroup
{
    public GameEventRankingEventRankingEntity[] ranking_entities = [];
}
