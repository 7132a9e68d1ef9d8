/*
 * Wraps a deck's units; a new deck starts with an empty array.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventPlayerDeck
{
    public GameEventPlayerDeckUnit[] units = [];
}
