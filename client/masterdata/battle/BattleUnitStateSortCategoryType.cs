/*
 * Sorts states more finely than BattleUnitStateCategoryType; none is 1 here, not zero.
 */
namespace MasterData;

public enum BattleUnitStateSortCategoryType
{
    none = 1,
    buff = 2,
    condition_up = 3,
    debuff = 4,
    condition_down = 5,
    special = 6,
}
