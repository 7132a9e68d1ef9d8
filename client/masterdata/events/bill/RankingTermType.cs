/*
 * Tells apart the two terms that RaidRankingEventData looks up.
 */
namespace MasterData;

public enum RankingTermType
{
    qualifying = 1,
    final = 2,
}
