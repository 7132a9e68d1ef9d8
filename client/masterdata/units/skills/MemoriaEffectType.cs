/*
 * Selects a memoria effect's kind, and with it how its parameters are read.
 */
namespace MasterData;

public enum MemoriaEffectType
{
    parameter_up = 1,
    state_resistance_up = 2,
    stage_gain_rate_up = 3,
    event_gain_bonus = 4,
    set_count_correction = 5,
}
