/*
 * Ranks a battle result from s, the lowest number, to c.
 */
namespace MasterData;

public enum RaidBattleScore
{
    s = 1,
    a = 2,
    b = 3,
    c = 4,
}
