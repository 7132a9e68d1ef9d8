/*
 * Record of one battle on a site, with both sides' decks and ids. The defender has fields for a
 * player as well as for an NPC deck and setting, and log_id and multi_pvp_battle_log_id are
 * separate ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteHistory
{
    public MultiPvpSiteHistoryDeckUnit[] attack_deck_units = [];
    public string attack_player_id = "";
    public int attack_world_id;
    public int combo_count;
    public MultiPvpSiteHistoryDeckUnit[] defense_deck_units = [];
    public int defense_npc_deck_id;
    public int defense_npc_setting_id;
    public string defense_player_id = "";
    public int defense_world_id;
    public string log_display_at = "";
    public long log_id;
    public long multi_pvp_battle_log_id;
    public int progress_status;
    public int site_id;
}
