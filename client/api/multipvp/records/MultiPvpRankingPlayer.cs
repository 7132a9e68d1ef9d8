/*
 * Holds the raw ranking row; league is a plain int that LeagueType casts to an enum in the other
 * half.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpRankingPlayer
{
    public int league;
    public int league_ranking;
    public string player_id = "";
    public string player_name = "";
    public int point;
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int rank;
    public int world_id;
}
