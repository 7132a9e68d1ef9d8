/*
 * Offers a friend record as a player profile by mapping its raw fields; the last login is parsed
 * on each read.
 */
namespace Korvane.Network.Apis;

public partial class FriendFriend : IOtherPlayerProfile
{
    public string PlayerName => name;
    public int EmblemId => emblem_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => rank;
    public DateTimeOffset LastLoginAt => ServerDateTime.ParseOrDefault(last_loggedin_at);
}
