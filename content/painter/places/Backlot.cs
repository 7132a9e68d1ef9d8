using System.Collections.Concurrent;

namespace Korvane.Painter;

/// <summary>While somebody has it open, a place that several pictures show is painted once, and kept for the others.</summary>
public sealed class Backlot : IDisposable
{
    static readonly ConcurrentDictionary<(Place, float), Lazy<Painting>> Kept = [];
    static int users;

    public Backlot()
    {
        Interlocked.Increment(ref users);
        Memory.Keep();
    }

    public void Dispose()
    {
        if (Interlocked.Decrement(ref users) > 0)
            return;
        Memory.GiveBack();
        // Somebody may still be copying one, so they are left to the collector.
        Kept.Clear();
    }

    /// <summary>The caller's own copy of a whole place, with its <see cref="Life"/> as notes.</summary>
    internal static Painting Fetch(Place place, float density)
    {
        if (users == 0)
            return Paint();
        var painted = Kept.GetOrAdd((place, density), _ => new(Paint)).Value;
        return painted with { Pixels = painted.Pixels.Copy() };

        Painting Paint() => new(place.Paint(density, out var life), density, life);
    }
}
