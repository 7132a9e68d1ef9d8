/*
 * Missions of one campaign day, with a lock for the day.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListDayGroup
{
    public int day;
    public MissionListEntity[] entities = [];
    public bool is_locked;
}
