/*
 * Splits battle states into three categories; BattleUnitStateData reads one per state.
 */
namespace MasterData;

public enum BattleUnitStateCategoryType
{
    buff = 1,
    debuff = 2,
    special = 3,
}
