/*
 * Carries one ranked player's name and avatar beside the player and world ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExRealtimeTopPlayer
{
    public string name = "";
    public string player_id = "";
    public int ranking;
    public int sub_unit_avatar_id;
    public int world_id;
}
