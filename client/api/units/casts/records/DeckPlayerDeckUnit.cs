/*
 * Stores a slot with its own copy of the deck number.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckPlayerDeckUnit
{
    public int deck_number;
    public int player_sub_unit_id;
    public int position;
}
