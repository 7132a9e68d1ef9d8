/*
 * Names the message kinds that GuildTourMessageData rows refer to.
 */
namespace MasterData;

public enum GuildTourMessageType
{
    site_occupation_info = 1,
}
