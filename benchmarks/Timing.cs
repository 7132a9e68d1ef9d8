using System.Diagnostics;

namespace Korvane.Benchmarks;

static class Timing
{
    /// <summary>In milliseconds. The median is not moved by warming up, nor by a moment in which the machine was busy.</summary>
    public static double Median(int rounds, Action action) => Enumerable.Range(0, rounds).Select(_ =>
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }).Order().ElementAt(rounds / 2);
}
