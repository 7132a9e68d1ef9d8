/*
 * Links one game mode, stored as a number, to a deck.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckAssignmentDeck
{
    public int deck_number;
    public int game_mode;
}
