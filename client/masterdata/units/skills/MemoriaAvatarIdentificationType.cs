/*
 * Lists the ways to identify the avatars that a memoria skill concerns, such as by unit,
 * character, rarity, group or element.
 */
namespace MasterData;

public enum MemoriaAvatarIdentificationType
{
    main_unit = 1,
    main_unit_unit = 2,
    main_unit_avatar = 3,
    sub_unit = 4,
    sub_unit_unit = 5,
    sub_unit_avatar = 6,
    character = 7,
    unit_type = 8,
    rarity_type = 9,
    character_group = 10,
    avatar_group = 11,
    everyone = 12,
    tag_group = 13,
    element = 14,
}
