/*
 * Identifies one player by player id and world id together.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressInitSetInitialDataRequestPlayerIdAndWorldIdList
{
    public string player_id = "";
    public int world_id;
}
