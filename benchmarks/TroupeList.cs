/*
 * Measures four uses of the troupe list, first with 50 performers and then with 1,000, and
 * compares them pairwise. Measure builds a new game session, fills the troupe, and returns its
 * times in the order of Names. Best repeats each piece of work and keeps the shortest time,
 * leaving the clean-up untimed. Run passes only if the worst of the four ratios is within the
 * limit.
 */
using Korvane.Engine;
using Korvane.Services;
using Korvane.Tour;
using Korvane.Town.Member.Top;
using Pellox.Common;

namespace Korvane.Benchmarks;

/// <summary>Opening, sorting, filtering and scrolling the hub's list may cost twice as much with 1,000 performers as with 50.</summary>
static class TroupeList
{
    const int Rounds = 15, OpeningFrames = 20, ScrollingFrames = 20;
    const double MostRatio = 2;

    static readonly string[] Names = ["opening", "sorting", "filtering", "scrolling"];

    public static bool Run()
    {
        Renderer.WarmUp();

        // The first round only has the code compiled, which would otherwise count against the small troupe.
        Measure(50);
        var (small, large) = (Measure(50), Measure(1000));
        // Pairs the times by position: 30 ms against 20 ms gives 1.5.
        var ratios = large.Zip(small, (ours, reference) => ours / reference).ToArray();
        var told = Names.Select((name, index) => $"{name} {large[index]:0.0} ms ({ratios[index]:0.00} times)");
        Console.WriteLine($"1,000 performers against 50: {string.Join(", ", told)}; at most {MostRatio} times.");
        return ratios.Max() <= MostRatio;
    }

    static double[] Measure(int count)
    {
        using var game = new GameSession();
        game.Start();
        game.GoToTown(Preset.Mid);
        game.Services.Game.EditPlayer(ledger =>
        {
            var troupe = ledger.Player.Troupe;
            // Copies the first 38 performers in turn: at a count of 38 the index is 0, at 50 it is
            // 12. The preset must supply at least 38, since with 37 the index would be 37, past
            // the end. Each copy is dated an hour before the previous one, relative to the current
            // time.
            while (troupe.Count < count)
                ledger.Player.Welcome(troupe[troupe.Count % 38].UnitId, ledger.Now.AddHours(-troupe.Count));
        });
        // The troupe grew in the services, so the game is started again before anything is timed.
        game.Start();
        game.GoToTown();
        var opening = Best(() =>
        {
            game.Views.Push("TownMember");
            Draw(OpeningFrames);
        }, after: () =>
        {
            game.Settle();
            game.Views.Pop();
            game.Settle();
        });

        game.Open("TownMember");
        var list = game.Layer<TownMemberLayer>().unitList;
        var sorting = Best(Rearrange, game.Settle);
        // Timed before the filter is set, so that it scrolls the whole troupe.
        var scrolling = Best(() => Scroll(list.thumbnailList.scroll), game.Settle);
        game.Click("filterButton");
        Array.ForEach(["@sword", "@spear", "@bow", "@unit_element_type_fire", "@unit_element_type_ice", "MainAnswer"],
            name => game.Click(name));
        // Elements are evaluated from left to right, and by now the filter is in use, so this
        // Rearrange is the filtering time. The order must stay that of Names.
        return [opening, sorting, Best(Rearrange, game.Settle), scrolling];

        // With a filter in use this filters anew as well.
        void Rearrange()
        {
            list.tools.sortButton.OrderButton.OnClickUp.Invoke();
            Draw(1);
        }
    }

    /// <summary>
    /// The shortest of 15 rounds; the after step restores the state for the next one and is not
    /// counted.
    /// </summary>
    static double Best(Action work, Action after) => Enumerable.Range(0, Rounds).Min(_ =>
    {
        var milliseconds = Stopwatches.Milliseconds(work);
        after();
        return milliseconds;
    });

    static void Scroll(InfiniteGridScroll scroll)
    {
        for (var frame = 0; frame < ScrollingFrames; frame++)
        {
            // Goes 23 further each frame, from 0 to 19 * 23 = 437, towards the side on which the
            // list ends; with an end position of 0 it stays put.
            scroll.ScrollToPosition(MathF.Sign(scroll.EndPosition) * frame * 23);
            Draw(1);
        }
    }

    static void Draw(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            Headless.Step();
            Renderer.Render();
        }
    }
}
