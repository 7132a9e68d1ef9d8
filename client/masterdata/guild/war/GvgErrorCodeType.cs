/*
 * Numbers the error codes that GvgErrorCodeData rows map to a client reaction and a message. The
 * two kicked codes have other numbers than in GvgKickType, so the enums can't be cast to each
 * other.
 */
namespace MasterData;

public enum GvgErrorCodeType
{
    failure_declare_war = 1,
    failure_defender_stack = 2,
    failure_attacker_stack = 3,
    battle_log_not_exists = 4,
    server_is_busy = 5,
    unauthorized = 6,
    prepared_state = 7,
    outside_the_declare_war_period = 8,
    insufficient_number_declare_war = 9,
    already_declare_war = 10,
    invalid_unit_stack_type = 11,
    counterattack_wait_time = 12,
    unit_stack_limit_over = 13,
    already_unit_stacked = 14,
    kicked_for_scaling = 15,
    kicked_for_maintenance = 16,
    unauthenticated = 17,
    stack_limit_over = 18,
    declare_war_is_during_cooldown = 19,
}
