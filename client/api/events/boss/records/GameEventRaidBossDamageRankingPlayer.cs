/*
 * Adds damage and display details to the shared other-player record, for one ranking row.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossDamageRankingPlayer : OtherPlayerRecord
{
    public long damage;
    public int emblem_id;
    public string player_name = "";
    public int player_rank;
}
