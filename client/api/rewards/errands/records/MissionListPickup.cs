/*
 * Pickup missions of one schedule, with period texts and a badge flag.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListPickup
{
    public string end_at = "";
    public MissionListEntity[] entities = [];
    public bool is_show_badge;
    public int schedule_id;
    public string start_at = "";
}
