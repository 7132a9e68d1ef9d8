/*
 * Tells who a chat message comes from; the value 0 names no member.
 */
namespace MasterData;

public enum ChatSenderType
{
    system = 1,
    player = 2,
    guild = 3,
}
