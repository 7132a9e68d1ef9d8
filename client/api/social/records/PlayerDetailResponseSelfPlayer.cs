/*
 * Holds one's own guild, with the role, for a player lookup.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerDetailResponseSelfPlayer
{
    public GuildGuildBasicWithRole guild = new();
}
