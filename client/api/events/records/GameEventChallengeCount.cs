/*
 * Holds how many challenges remain and whether they are unlimited.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventChallengeCount
{
    public bool is_unlimited;
    public int remaining_count;
}
