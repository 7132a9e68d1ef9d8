/*
 * Limited missions, held in groups with progress of their own.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListLimited
{
    public MissionListGroup[] mission_groups = [];
    public MissionPointInfo point_info = new();
    public int schedule_id;
}
