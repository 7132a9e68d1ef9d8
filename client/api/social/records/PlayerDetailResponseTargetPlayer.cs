/*
 * Groups what a lookup tells of the target: friend status, guild and profile.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerDetailResponseTargetPlayer
{
    public FriendStatus friend = new();
    public GuildGuildBasicWithRole guild = new();
    public PlayerPlayerForProfile profile = new();
}
