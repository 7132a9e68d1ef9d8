/*
 * Compact site state for the map: defense count and NPC setting id.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteForMap
{
    public int defense_count;
    public int npc_setting_id;
    public int site_id;
}
