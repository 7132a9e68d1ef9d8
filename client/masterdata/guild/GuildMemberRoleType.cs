/*
 * Names the guild roles; admin has the lowest number, not the highest.
 */
namespace MasterData;

public enum GuildMemberRoleType
{
    admin = 1,
    sub_admin = 2,
    member = 3,
}
