/*
 * Short entry for an opened unit campaign, including its gacha menu group.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListOpenedUnitCampaign
{
    public string end_at = "";
    public int gacha_menu_group_id;
    public bool is_show_badge;
    public int schedule_id;
}
