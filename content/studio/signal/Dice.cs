using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>Chance that falls the same way on every build.</summary>
sealed class Dice(long seed)
{
    const ulong Stride = 0x9E3779B97F4A7C15, FirstFactor = 0xBF58476D1CE4E5B9, SecondFactor = 0x94D049BB133111EB;
    const double Unit = 1.0 / (1UL << 53);

    ulong state = (ulong)seed * Stride + 0x1234567;

    /// <summary>From 0 to below 1.</summary>
    public double Next()
    {
        state += Stride;
        var mixed = (state ^ (state >> 30)) * FirstFactor;
        mixed = (mixed ^ (mixed >> 27)) * SecondFactor;
        return ((mixed ^ (mixed >> 31)) >> 11) * Unit;
    }

    public int Sign() => Next() < .5 ? -1 : 1;

    /// <summary>Evenly around 0.</summary>
    public double Spread(double width = 1) => (Next() * 2 - 1) * width;

    /// <summary>Fills them with what as many calls of the other would give, eight at once.</summary>
    public void Spread(Span<double> values)
    {
        var lanes = Vector512<ulong>.Count;
        for (; Vector512.IsHardwareAccelerated && values.Length >= lanes; values = values[lanes..], state += (ulong)lanes * Stride)
        {
            var mixed = Vector512.CreateSequence(state + Stride, Stride);
            mixed = (mixed ^ (mixed >> 30)) * FirstFactor;
            mixed = (mixed ^ (mixed >> 27)) * SecondFactor;
            var next = Vector512.ConvertToDouble((mixed ^ (mixed >> 31)) >> 11) * Unit;
            (next * 2 - Vector512<double>.One).CopyTo(values);
        }
        foreach (ref var value in values)
            value = Spread();
    }

    /// <summary>Mostly near 0.</summary>
    public double Bell(double width = 1) => (Next() + Next() + Next() - 1.5) * 1.2 * width;
}
