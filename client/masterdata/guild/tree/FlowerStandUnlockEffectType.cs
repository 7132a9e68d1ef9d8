/*
 * Names the effects a flower stand level can unlock; guild_login_bonus is displayed differently
 * from the others.
 */
namespace MasterData;

public enum FlowerStandUnlockEffectType
{
    unlock_flower_stand = 1,
    backstage_add_slot_count = 2,
    guild_member_add_passive_skill = 3,
    guild_exp = 4,
    backstage_parameter_up_percentage = 5,
    guild_login_bonus = 6,
}
