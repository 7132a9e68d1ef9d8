/*
 * Holds slots and link unit ids, without number or name.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckPlayerMultiPvpDeck
{
    public int[] deck_link_player_sub_unit_ids = [];
    public DeckMultiPvpDeckPlayerDeckUnit[] player_deck_units = [];
}
