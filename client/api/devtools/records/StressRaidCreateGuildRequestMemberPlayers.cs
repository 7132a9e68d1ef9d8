/*
 * Identifies one guild member by player id and world id together.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressRaidCreateGuildRequestMemberPlayers
{
    public string player_id = "";
    public int world_id;
}
