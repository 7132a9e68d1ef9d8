/*
 * Exposes a deck's members as IDeckUnit, with or without real positions.
 */
namespace Korvane.Network.Apis;

public abstract class BasePlayerDeck
{
    public abstract IDeckUnit[] Units { get; }
}
