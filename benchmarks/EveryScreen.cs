using Korvane.Engine;
using Korvane.Tour;
using Pellox.Views;
using Index = Pellox.Views.Index;

namespace Korvane.Benchmarks;

/// <summary>
/// Three walks through the tour's stops in one running game, drawn without a GPU. The home screen's first opening is the measure: no other
/// view's may hold a frame for longer, and no later one for a third of that, which is two frames of a window. The second walk may leave a
/// tenth more live memory than the first, of either kind.
/// </summary>
static class EveryScreen
{
    const double MostGrowth = 1.1, MostAgain = .33;

    /// <param name="features">As the tour calls them; all if there are none.</param>
    public static bool Run(string[] features)
    {
        Renderer.WarmUp();
        var warmUp = CodeWarmUp.Start(typeof(Index).Assembly);
        using var game = new GameSession();
        game.BeginSitting();

        // A player takes longer over the house rules and the title than this does.
        warmUp.Wait();
        var stops = Stop.All.Where(stop => features is [] || IsChosen(stop.Feature) || IsChosen(stop.Name));
        var first = Walk(game, stops.Where(stop => !IsForDevelopers(stop.Feature) && !IsForDevelopers(stop.Name)));
        var second = Walk(game, first.Stops);
        // These frames are so short that a moment's trouble of the machine shows.
        var again = second.BestWith(Walk(game, first.Stops));

        var views = Index.Entries.Values.Where(entry => entry.Type != ViewType.Resident && !IsForDevelopers(entry.Name));
        string[] missed = [.. views.Select(entry => entry.Name).Except(first.LongestFrames.Keys)];
        var (managed, native) = (second.Managed / first.Managed, second.Native / first.Native);
        Console.WriteLine($"{first.LongestFrames.Count} views were opened, and {second.LongestFrames.Count} again.");
        if (features is [])
            Console.WriteLine($"Not reached in one sitting: {string.Join(", ", missed)}.");
        Console.WriteLine($"The longest frame of a first opening takes {first.Against(first.Home)}; at most 1. "
            + $"Of a later one, {again.Against(first.Home)}; at most {MostAgain}.");
        Console.WriteLine($"Live memory after the second walk against the first: managed {managed:0.00} times ({first.Managed:0} MB), "
            + $"native {native:0.00} times ({first.Native:0} MB); at most {MostGrowth}.");
        return first.Slowest.Value <= first.Home && again.Slowest.Value <= MostAgain * first.Home
            && Math.Max(managed, native) <= MostGrowth;

        bool IsChosen(string name) => features.Contains(name, StringComparer.OrdinalIgnoreCase);
    }

    static bool IsForDevelopers(string name) =>
        name.StartsWith("Dev", StringComparison.Ordinal) || name.StartsWith("Test", StringComparison.Ordinal);

    static Findings Walk(GameSession game, IEnumerable<Stop> stops)
    {
        using var openings = new Openings();
        List<Stop> showingMore = [];
        game.StartOver();
        game.GoToTown();
        foreach (var stop in stops)
        {
            var known = openings.LongestFrames.Count;
            Follow(game, stop);
            if (openings.LongestFrames.Count > known)
                showingMore.Add(stop);
        }
        game.StartOver();
        game.GoToTown();

        // Bundles that nobody needs any more take a while to close, and the renderer holds on to what it painted last.
        Headless.Run(15);
        Renderer.Render();
        var (managed, native) = Meters.LiveMemory();
        return new(showingMore, openings.LongestFrames, managed, native);
    }

    // A stop is written for a fresh device and may lose its way on this one. What it has opened until then counts.
    static void Follow(GameSession game, Stop stop)
    {
        game.StartOver();
        try
        {
            stop.Walk(game);
        }
        catch (Exception exception)
        {
            Console.WriteLine($"{stop.Name} broke off: {exception.Message.Split('\n')[0]}");
        }
    }

    /// <param name="Stops">Those that opened a view which no earlier one had.</param>
    sealed record Findings(List<Stop> Stops, Dictionary<string, double> LongestFrames, double Managed, double Native)
    {
        public double Home => LongestFrames[Openings.Home];

        public KeyValuePair<string, double> Slowest =>
            LongestFrames.Where(view => view.Key != Openings.Home && !IsForDevelopers(view.Key)).MaxBy(view => view.Value);

        public Findings BestWith(Findings other) => this with
        {
            LongestFrames = LongestFrames.ToDictionary(
                view => view.Key, view => Math.Min(view.Value, other.LongestFrames.GetValueOrDefault(view.Key, view.Value))),
        };

        public string Against(double home) => $"{Slowest.Value / home:0.00} times the home screen's {home:0} ms in {Slowest.Key}, "
            + $"{LongestFrames.Values.Order().ElementAt(LongestFrames.Count / 2) / home:0.00} times in the usual view";
    }
}
