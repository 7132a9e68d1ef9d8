/*
 * Pairs a player id with a world id for one block-list entry.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerInitializeResponseBlockList
{
    public string player_id = "";
    public int world_id;
}
