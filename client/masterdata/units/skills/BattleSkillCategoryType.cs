/*
 * Sorts battle skills into attack, buff, debuff and HP recovery.
 */
namespace MasterData;

public enum BattleSkillCategoryType
{
    attack = 1,
    buff = 2,
    debuff = 3,
    hp_recover = 4,
}
