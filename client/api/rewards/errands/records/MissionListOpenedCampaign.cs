/*
 * Short entry for an opened campaign: end, badge flag and schedule id.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListOpenedCampaign
{
    public string end_at = "";
    public bool is_show_badge;
    public int schedule_id;
}
