/*
 * Names one queried player by player id and world id together.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerMultiplePlayersDataRequestPlayers
{
    public string player_id = "";
    public int world_id;
}
