/*
 * State of one deck unit in a site's history, including whether it is alive; npc_id sits beside
 * avatar_id.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteHistoryDeckUnit
{
    public int avatar_id;
    public bool is_alive;
    public bool is_awaken;
    public bool is_lite_awakened;
    public int npc_id;
    public int talent_type;
    public int total_battle_point;
}
