/*
 * Identifies a ranked player by player id and world id, without display data.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExTopPlayer
{
    public string player_id = "";
    public int ranking;
    public int world_id;
}
