/*
 * Wraps one group of guild ranking rows, empty until filled.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventRankingGroup
{
    public GameEventGuildEventRankingEntity[] ranking_entities = [];
}
