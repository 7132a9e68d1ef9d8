/*
 * One campaign's missions split into day groups, with its points and period as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListCampaign
{
    public MissionListDayGroup[] day_groups = [];
    public string end_at = "";
    public MissionPointInfo point_info = new();
    public int schedule_id;
    public string start_at = "";
}
