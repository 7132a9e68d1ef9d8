/*
 * Tells for one entry of the overview whether it is the first half.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpOverviewEntry
{
    public bool is_first_half;
}
