/*
 * Stores the deck type as a number, beside its members.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckAllUnitDeckPlayerDeckInfo
{
    public int all_unit_deck_type;
    public DeckAllUnitDeckPlayerDeckUnit[] player_deck_units = [];
}
