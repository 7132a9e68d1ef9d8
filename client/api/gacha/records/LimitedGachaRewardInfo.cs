/*
 * Describes one limited gacha reward and whether it was a pickup.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaRewardInfo
{
    public ItemEntity conversion_item = new();
    public ItemEntity gain_item = new();
    public bool is_pickup;
}
