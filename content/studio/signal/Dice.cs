namespace Korvane.Studio;

/// <summary>Chance that falls the same way on every build.</summary>
sealed class Dice(long seed)
{
    const ulong Stride = 0x9E3779B97F4A7C15;

    ulong state = (ulong)seed * Stride + 0x1234567;

    /// <summary>From 0 to below 1.</summary>
    public double Next()
    {
        state += Stride;
        var mixed = (state ^ (state >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return ((mixed ^ (mixed >> 31)) >> 11) * (1.0 / (1UL << 53));
    }

    public int Sign() => Next() < .5 ? -1 : 1;

    /// <summary>Evenly around 0.</summary>
    public double Spread(double width = 1) => (Next() * 2 - 1) * width;

    /// <summary>Mostly near 0.</summary>
    public double Bell(double width = 1) => (Next() + Next() + Next() - 1.5) * 1.2 * width;
}
