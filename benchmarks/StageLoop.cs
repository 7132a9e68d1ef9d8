using Korvane.Engine;
using Korvane.Tour;
using static Korvane.Town.Battle.Constants;

namespace Korvane.Benchmarks;

/// <summary>
/// The shows that run behind every screen. Unseen they may add 5 % to the home screen's frame, and after 300 of them the live memory may
/// be 5 % above what it was after 30.
/// </summary>
static class StageLoop
{
    const int Rounds = 5, FramesARound = 3600;
    const int FewShows = 30, ManyShows = 300;
    const double MostRatio = 1.05;

    public static bool Run()
    {
        Renderer.WarmUp();
        using var game = new GameSession { PlaysShows = true };
        game.GoToTown();
        var cost = UnseenCost();

        // Props that are kept are the player's, and no leak.
        game.Services.Game.EditPlayer(ledger => ledger.Player.SoldGrades.UnionWith(Enumerable.Range(1, 9)));
        game.Click("produce");
        var early = MemoryAfter(game, FewShows);
        var growth = MemoryAfter(game, ManyShows - FewShows) / early;
        Console.WriteLine($"The home screen's frame with the shows running behind it: {cost:0.000} times (at most {MostRatio}). "
            + $"Live memory after {ManyShows} shows: {growth:0.000} times that after {FewShows} "
            + $"({early / 1e6:0} MB; at most {MostRatio}).");
        return cost <= MostRatio && growth <= MostRatio;
    }

    // Unseen, the loop paints nothing. So the steps are timed with and without it, over whole shows, and set against a painted frame.
    static double UnseenCost()
    {
        var (with, without) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            StageStops.Director.Clear();
            without = Math.Min(without, MeanOf(Step));
            StageStops.Director.Setup(StageStops.Stage.BattleSetting);
            with = Math.Min(with, MeanOf(Step));
        }
        var frame = MeanOf(() =>
        {
            Step();
            Renderer.Render();
        });
        return frame / (frame - (with - without));
    }

    // The wait for an answer is no frame's time.
    static double MeanOf(Action frame) => Enumerable.Range(0, FramesARound).Average(_ =>
    {
        Headless.RunUntil(() => !Job.AnyAwaited);
        return Stopwatches.Milliseconds(frame);
    });

    static double MemoryAfter(GameSession game, int shows)
    {
        for (var show = 0; show < shows; show++)
        {
            HurryTo(StateEventId.Result);
            Renderer.Render();
            while (game.WaitForPresenter() is { } presenter)
                game.Click(presenter.closeButton);
            HurryTo(StateEventId.Action);
        }
        return GC.GetTotalMemory(forceFullCollection: true);
    }

    // A fifth of a second a frame: every blow is still played.
    static void HurryTo(StateEventId phase) => Headless.RunUntil(() =>
    {
        if (!Job.AnyAwaited)
            Headless.Skip(TimeSpan.FromSeconds(0.2));
        return StageStops.Director.LastStateEventId == phase;
    }, seconds: 120);

    static void Step() => MainLoop.Step(Headless.FrameSeconds);
}
