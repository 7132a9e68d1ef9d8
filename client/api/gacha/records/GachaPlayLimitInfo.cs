/*
 * Gives the plays left, which matter when is_limited is set.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaPlayLimitInfo
{
    public bool is_limited;
    public int remaining_play_count;
}
