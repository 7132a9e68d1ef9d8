/*
 * Describes one world and the player's standing in it; last_loggedin_at stays text until
 * LastLoginAt parses it.
 */
namespace Korvane.Network.Apis;

public sealed partial class WorldWorld
{
    public bool is_full;
    public bool is_new;
    public string last_loggedin_at = "";
    public int player_count;
    public string player_name = "";
    public int player_rank;
    public int profile_icon_id;
    public int world_group_id;
    public int world_id;
}
