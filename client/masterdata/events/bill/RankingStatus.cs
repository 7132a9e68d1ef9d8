/*
 * Numbering starts at 1, so the default 0 matches no state.
 */
namespace MasterData;

public enum RankingStatus
{
    not_open = 1,
    non_aggregated = 2,
    aggregated = 3,
}
