/*
 * Lists the parameters that resist a harmful state. BattleUnitStateResistanceParameterData maps
 * each one to a state id, so these numbers are not state ids.
 */
namespace MasterData;

public enum BattleUnitStateResistanceParameterType
{
    attack_down = 1,
    defense_down = 2,
    physical_defense_down = 3,
    spiritual_defense_down = 4,
    accuracy_down = 5,
    evasion_down = 6,
    fall_down = 7,
    noise = 8,
    discouragement = 9,
    weakness = 10,
    anxiety = 11,
    envy = 12,
    hunger = 13,
    obsession = 14,
    confusion = 15,
    critical_rate_down = 16,
    highly_poisonous = 17,
}
