/*
 * Holds the signed-in player's raw data, which the properties of the class read and its update
 * methods write. Nested objects start as new instances, so they can be read before a reply has
 * filled them.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerPlayer
{
    public string description = "";
    public int emblem_id;
    public int evolution_count;
    /// <summary>
    /// Writing this directly leaves the rank and its experience bounds behind; UpdateExp changes
    /// them together.
    /// </summary>
    public long exp;
    public TokenExportHimeToken export_himetoken = new();
    public int gem;
    public bool is_registered_birthdate;
    public string last_loggedin_at = "";
    public int legend_point;
    public long money;
    public string name = "";
    public string player_id = "";
    public PlayerProfileDisplayItem profile_display_item = new();
    public PlayerProfileDisplaySetting profile_display_setting = new();
    public int profile_frame_id;
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int profile_sub_unit_id;
    public int rank;
    public int remake_point;
    public int sub_emblem_id;
    public int vip_point;
    public int world_id;
}
