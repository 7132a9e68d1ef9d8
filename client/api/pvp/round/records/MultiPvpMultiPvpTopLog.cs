/*
 * One log row about an attack on a site: the attacker by player and world id, the defender by
 * player and world id or by NPC setting id, plus phase, points and progress.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMultiPvpTopLog
{
    public string attack_player_id = "";
    public int attack_world_id;
    public int defense_npc_setting_id;
    public string defense_player_id = "";
    public int defense_world_id;
    public string log_display_at = "";
    public long log_id;
    public int phase;
    public int point;
    public int progress_status;
    public int site_id;
}
