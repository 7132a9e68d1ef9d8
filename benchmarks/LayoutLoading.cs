/*
 * Writes a layout of 100 rows, compiles it, and takes the median time of compiling it and of
 * creating its widgets. Only the second is held to the limit of 5 ms.
 */
using System.Diagnostics;
using Korvane.Engine;

namespace Korvane.Benchmarks;

/// <summary>A layout of 500 widgets must come up, hooks included, within 5 ms once it has been compiled.</summary>
static class LayoutLoading
{
    const int Rows = 100, Rounds = 200;
    const double MostMilliseconds = 5;

    /// <summary>
    /// Each Line makes five widgets, three surfaces and two texts, so 100 rows give the 500.
    /// </summary>
    const string Row = """
        Line(text!) = Surface x84 radius=14 lined
          Surface 64 round left=12
          label: Text {text} size=20 strong left=92 top=16
          Surface 128x46 radius=12 right=14 + Across pad=28,0 place=middle align=middle
            Text "Collect" strong
          when hover y=-1 label.size=21
        """;

    public static bool Run()
    {
        MainLoop.Start();
        var text = $"Down gap=8\n{string.Concat(Enumerable.Range(0, Rows).Select(row => $"  Line \"Parcel {row}\"\n"))}{Row}";
        var template = Layouts.Parse(text);
        var compiling = Median(() => Layouts.Parse(text));
        // Destroying is timed as well, and keeps earlier copies from piling up over the rounds.
        var loading = Median(() => template.Instantiate().DestroyNow());
        Console.WriteLine($"500 widgets: compiled in {compiling:0.00} ms, loaded in {loading:0.00} ms (at most {MostMilliseconds}).");
        return loading <= MostMilliseconds;
    }

    /// <summary>
    /// Sorts the 200 times and takes the one at index 100, so a few slow first runs or pauses do
    /// not shift the result.
    /// </summary>
    static double Median(Action action) => Enumerable.Range(0, Rounds).Select(_ =>
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }).Order().ElementAt(Rounds / 2);
}
