/*
 * Holds the game event part of the home answer, false and zero until filled.
 */
namespace Korvane.Network.Apis;

public sealed partial class HomeResponseGameEvent
{
    public bool has_physical_reward;
    public bool raid_boss_has_coop;
    public int raid_boss_remaining_count;
}
