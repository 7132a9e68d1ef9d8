/*
 * Describes one chest reward; required_point counts from zero, not from the previous step.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaTreasureChestInfoStep
{
    public bool is_received;
    public int required_point;
    public ItemEntity[] reward_list = [];
}
