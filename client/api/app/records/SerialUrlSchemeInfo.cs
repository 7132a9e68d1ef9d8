/*
 * Pairs one world with its is_received flag, which starts false.
 */
namespace Korvane.Network.Apis;

public sealed partial class SerialUrlSchemeInfo
{
    public bool is_received;
    public WorldWorld world_info = new();
}
