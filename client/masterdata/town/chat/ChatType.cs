/*
 * Numbers the chat channels explicitly, so reordering the members leaves their values unchanged.
 */
namespace MasterData;

public enum ChatType
{
    universal = 1,
    world_group = 2,
    guild = 3,
    guild_fixed = 4,
    gvg = 5,
    world_group_strategy = 6,
    all = 7,
}
