/*
 * Numbers battle outcomes with gaps; zero is undefined, so an unset value is no outcome.
 */
namespace MasterData;

public enum BattleResultType
{
    win = 10,
    lose = 11,
    escape = 50,
    force_end = 99,
}
