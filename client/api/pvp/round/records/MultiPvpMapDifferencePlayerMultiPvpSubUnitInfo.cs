/*
 * Map change section with the player's sub units and the passed phase count, flagged by
 * is_updated.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifferencePlayerMultiPvpSubUnitInfo
{
    public bool is_updated;
    public int passed_phase_count;
    public MultiPvpPlayerMultiPvpSubUnitForTop[] player_multi_pvp_sub_units = [];
}
