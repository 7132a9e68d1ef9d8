/*
 * Holds an area event's cleared quest ids and point total.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventAreaEventExtraInfo
{
    public int[] cleared_quest_ids = [];
    public int total_point;
}
