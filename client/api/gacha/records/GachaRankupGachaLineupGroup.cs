/*
 * Ties a group id to its lineup, whose id the rate request needs.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaRankupGachaLineupGroup
{
    public bool is_exist_treasure_chest;
    public int lineup_group_id;
    public int lineup_id;
    public GachaPickup pickup = new();
}
