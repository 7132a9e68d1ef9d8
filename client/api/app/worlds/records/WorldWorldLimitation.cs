/*
 * Holds the logged-in world ids and the text that ExpireAt parses.
 */
namespace Korvane.Network.Apis;

public sealed partial class WorldWorldLimitation
{
    public string limitation_expire_at = "";
    public int[] loggedin_world_ids = [];
}
