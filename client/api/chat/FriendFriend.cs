/*
 * Presents a friend record as an IOtherPlayerProfile by forwarding its raw fields, so code written
 * for that interface can show friends too.
 */
namespace Korvane.Network.Apis;

public partial class FriendFriend : IOtherPlayerProfile
{
    public int WorldId => world_id;
    public string PlayerId => player_id;
    public string PlayerName => name;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public int EmblemId => emblem_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => rank;
    /// <summary>
    /// Parsed again at each read, so it follows the text field.
    /// </summary>
    public DateTimeOffset LastLoginAt => ServerDateTime.ParseOrDefault(last_loggedin_at);
}
