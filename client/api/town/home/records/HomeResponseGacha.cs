/*
 * Holds the two free-play flags nested in the home answer.
 */
namespace Korvane.Network.Apis;

public sealed partial class HomeResponseGacha
{
    public bool has_free_playable;
    public bool has_free_playable_advertisement;
}
