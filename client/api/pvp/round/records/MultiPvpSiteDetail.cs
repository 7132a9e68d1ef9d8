/*
 * Everything shown for one site: owner, level, reward groups, defense, entries heading there and
 * the last battle on it. Times are kept as text, and the nested defense and history start as empty
 * objects, so their presence alone does not prove that there was a battle.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteDetail
{
    public int first_conquest_site_reward_group_id;
    public bool is_conquered;
    public bool is_referable_site;
    public MultiPvpSiteHistory last_site_history = new();
    public string next_request_at = "";
    public int owned_site_reward_group_id;
    public string owner_player_id = "";
    public int owner_world_id;
    public int resource_setting_id;
    public MultiPvpJsonSchemaSiteDetailSiteDefenseInfo site_defense_info = new();
    public MultiPvpSiteDetailSiteEntry[] site_entries = [];
    public int site_id;
    public int site_level;
    public string site_replace_completed_at = "";
    public string site_replace_start_at = "";
}
