/*
 * One unit campaign with missions per avatar; the gacha has its own end time and open flag,
 * separate from the campaign's end.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListUnitCampaign
{
    public MissionListAvatarGroup[] avatar_groups = [];
    public string end_at = "";
    public string gacha_end_at = "";
    public int gacha_menu_group_id;
    public bool is_open_gacha;
    public int schedule_id;
    public int[] target_avatar_ids = [];
}
