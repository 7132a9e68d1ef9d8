/*
 * Names the function that a breakthrough step unlocks, as read by
 * BreakthroughUnlockFunctionSettingData.
 */
namespace MasterData;

public enum BreakthroughFunctionType
{
    active_talent_passive_skill = 1,
    lot_talent_type = 2,
    open_sub_equipment_slots = 3,
    lot_passive_skill = 4,
    lot_battle_skill = 5,
    set_passive_skill_group = 6,
    set_breed_value = 7,
}
