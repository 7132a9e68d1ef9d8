/*
 * Main missions as a flat list, without points or schedule.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListMain
{
    public MissionListEntity[] entities = [];
}
