/*
 * Kinds of target for a passive skill effect, whose row pairs the kind with a TargetId.
 */
namespace MasterData;

public enum SkillTarget
{
    avatar = 1,
    unit = 2,
    character = 3,
    main_unit = 4,
    sub_unit = 5,
    own = 6,
    character_sub_unit_only = 7,
    weapon_type = 8,
    tag_group = 9,
    element = 10,
}
