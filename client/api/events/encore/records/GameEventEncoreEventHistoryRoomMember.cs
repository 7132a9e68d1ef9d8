/*
 * Describes one participant of a past encore battle with the deck they used; a player is
 * identified by player id and world id.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventHistoryRoomMember
{
    public long deck_total_battle_point;
    public int emblem_id;
    public string joined_at = "";
    public GameEventPlayerDeck player_deck = new();
    public string player_id = "";
    public string player_name = "";
    public int player_rank;
    public int world_id;
}
