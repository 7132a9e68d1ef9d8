/*
 * Selects where a defeat tip leads; none is zero, so it is also the default value.
 */
namespace MasterData;

public enum BattleFailedTipsTransitionType
{
    none = 0,
    inventory = 1,
    mission = 2,
    gacha = 3,
    memoria = 4,
    member = 5,
}
