/*
 * Bounds a prohibited period by a start and an end hour.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventProhibitedPeriod
{
    public int end_hour;
    public int start_hour;
}
