/*
 * Selects the effect played for a state. Values 1 to 4 and 5 to 8 list the same four stats, first
 * up, then down.
 */
namespace MasterData;

public enum BattleUnitStatePlayEffectType
{
    none = 0,
    attack_up = 1,
    defense_up = 2,
    hit_up = 3,
    avoidance_up = 4,
    attack_down = 5,
    defense_down = 6,
    hit_down = 7,
    avoidance_down = 8,
    stop = 9,
    slip = 10,
    seal = 11,
    special_attack_up = 12,
    special_defense_up = 13,
    special_hit_up = 14,
    special_avoidance_up = 15,
}
