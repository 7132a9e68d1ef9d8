/*
 * Keeps link units as bare ids, apart from the units in slots.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckPlayerDeck
{
    public int[] deck_link_player_sub_unit_ids = [];
    public int deck_number;
    public string name = "";
    public DeckPlayerDeckUnit[] player_deck_units = [];
}
