/*
 * Holds the two ends of an integer range, stored independently and both 0 until set.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceFilterIntRange
{
    public int max;
    public int min;
}
