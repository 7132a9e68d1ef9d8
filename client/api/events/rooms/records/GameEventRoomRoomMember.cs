/*
 * Describes one room member: deck and its total battle point, owner and ready flags, and join time
 * as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomRoomMember : OtherPlayerRecord
{
    public long deck_total_battle_point;
    public int emblem_id;
    public bool is_owner;
    public bool is_ready;
    public string joined_at = "";
    public GameEventPlayerDeck player_deck = new();
    public string player_name = "";
    public int player_rank;
}
