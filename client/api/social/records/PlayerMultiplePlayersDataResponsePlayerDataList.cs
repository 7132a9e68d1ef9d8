/*
 * Gives one queried player's last login and total power beside both ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerMultiplePlayersDataResponsePlayerDataList
{
    public string last_loggedin_at = "";
    public string player_id = "";
    public long total_battle_point;
    public int world_id;
}
