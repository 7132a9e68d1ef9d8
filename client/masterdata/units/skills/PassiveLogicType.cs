/*
 * Tells how the parameter strings of a passive skill effect are read.
 */
namespace MasterData;

public enum PassiveLogicType
{
    parameter = 1,
    state_resistance = 2,
    add_state_effect = 3,
    produce_exp_up_rate = 4,
    add_state = 5,
}
