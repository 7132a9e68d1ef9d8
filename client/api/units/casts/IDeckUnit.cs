/*
 * Lets numbered, all-unit and other players' decks be read through one slot shape.
 */
namespace Korvane.Network.Apis;

/// <summary>One slot of a deck.</summary>
public interface IDeckUnit
{
    TeamType TeamType { get; }
    int Position { get; }
    int TeamPosition { get; }
    int UnitId { get; }
    IPlayerUnit? PlayerUnit { get; }
    bool IsEmpty { get; }
}
