/*
 * Carries the deck number so NotifyUpdate can ignore other decks.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckUpdatedDeckName
{
    public string deck_name = "";
    public int deck_number;
}
