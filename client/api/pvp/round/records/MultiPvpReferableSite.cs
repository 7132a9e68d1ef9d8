/*
 * One site with its level, conquest state and the ids of its first-conquest and owned reward
 * groups.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpReferableSite
{
    public int first_conquest_site_reward_group_id;
    public bool is_conquered;
    public int owned_site_reward_group_id;
    public int resource_setting_id;
    public int site_id;
    public int site_level;
}
