/*
 * Adds a co-op flag and raid points to a raid's info.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossExtraInfo
{
    public bool has_coop;
    public int raid_point;
}
