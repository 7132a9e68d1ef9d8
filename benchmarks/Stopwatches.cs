using System.Diagnostics;

namespace Korvane.Benchmarks;

static class Stopwatches
{
    /// <summary>The best milliseconds of each. They take turns, so that a busy machine slows both alike.</summary>
    public static (double Ours, double Reference) Best(int rounds, Action ours, Action reference)
    {
        var best = (Ours: double.MaxValue, Reference: double.MaxValue);
        for (var round = 0; round < rounds; round++)
            best = (Math.Min(best.Ours, Milliseconds(ours)), Math.Min(best.Reference, Milliseconds(reference)));
        return best;
    }

    public static double Milliseconds(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
