namespace Korvane.Network.Models;

/// <summary>A place in an encore deck. Its unit may be borrowed, so it goes by the id that the event has given it.</summary>
public interface IEncoreEventDeckUnit
{
    int Uuid { get; }
}
