/*
 * Extends OtherPlayerRecord with one ranking row: name, points, rank and league standing.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpRankingPlayer : OtherPlayerRecord
{
    public int league;
    public int league_ranking;
    public string player_name = "";
    public int point;
    public int rank;
}
