/*
 * Numbers the effects that can occur during a battle action. The values have gaps, such as 11 to
 * 14 and 22 to 27, so each member keeps its explicit number.
 */
namespace MasterData;

public enum BattleActionEffectType
{
    damage = 1,
    avoid = 2,
    move_reserve_to_forward = 3,
    use_skill = 4,
    recover_hp = 5,
    add_state = 6,
    disappearance_state = 7,
    recover_sp = 8,
    resist_state = 9,
    damage_reflect = 10,
    absorb_hp = 11,
    target_not_exists = 14,
    decrement_state_remaining_count = 15,
    detach_state = 16,
    invoke_state = 17,
    revival = 18,
    queue_dead_unit_skill = 21,
    use_dead_unit_skill = 22,
    fail_add_state_probability = 27,
}
