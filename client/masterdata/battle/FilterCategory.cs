/*
 * Groups filter entries. Its numbers differ from BattleUnitStateCategoryType, where debuff is 2
 * rather than 4, so never cast between them.
 */
namespace MasterData;

public enum FilterCategory
{
    Buff = 1,
    Enhancement = 2,
    Special = 3,
    Debuff = 4,
    Reduction = 5,
    SpecialPassive = 6,
}
