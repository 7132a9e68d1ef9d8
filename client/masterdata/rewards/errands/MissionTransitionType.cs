/*
 * Names the screen a mission leads to.
 */
namespace MasterData;

public enum MissionTransitionType
{
    charge = 1,
    raid = 2,
    guild = 3,
    shop = 5,
    profile = 6,
    profile_select_icon = 7,
    friend = 8,
    inventory = 9,
    inventory_remake_design = 10,
    produce = 11,
    archive = 12,
    member = 13,
    member_library = 14,
    member_style = 15,
    option = 16,
    /// <summary>
    /// The no-destination value is 99, not zero; 0 and 4 have no member.
    /// </summary>
    none = 99,
}
