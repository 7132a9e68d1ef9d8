/*
 * Daily missions with their point progress and schedule id.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListDaily
{
    public MissionListEntity[] entities = [];
    public MissionPointInfo point_info = new();
    public int schedule_id;
}
