/*
 * One group's lead mission with achieved and total counts for missions and points.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListGroup
{
    public int achieved_mission_count;
    public int current_mission_point;
    public MissionListEntity entity = new();
    public int total_mission_count;
    public int total_mission_point;
}
