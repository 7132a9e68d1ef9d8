/*
 * Makes two lists from the same layout, one of 10,000 rows and one of 100, and times 60 frames of
 * scrolling in each. Run passes when the long list takes at most 1.15 times as long as the short
 * one.
 */
using Korvane.Engine;
using Pellox.Common;

namespace Korvane.Benchmarks;

/// <summary>Scrolling a list of 10,000 rows must cost the same for each frame as scrolling one of 100.</summary>
static class ListScrolling
{
    const int Frames = 60, Rounds = 12;
    const float UnitsPerFrame = 23;
    const double MostRatio = 1.15;

    const string Layout = """
        Box 1100x460 + Canvas + ScrollArea + InfiniteGridScroll + ScrollSettings spacing=8,8
          viewport: Box + RectMask
            content: Down left=0 right=0 top=0
              Surface x84 radius=14 + GalleryCell
                Text size=20 left=92
                Surface 128x46 radius=12 right=14
        """;

    public static bool Run()
    {
        MainLoop.Start();
        var (large, small) = (Make(10_000), Make(100));
        var (ours, reference) = Stopwatches.Best(Rounds, () => Scroll(large), () => Scroll(small));
        Console.WriteLine($"A frame of scrolling: {ours / Frames:0.00} ms with 10,000 rows, {reference / Frames:0.00} ms with 100 "
            + $"({ours / reference:0.00} times, at most {MostRatio}).");
        return ours / reference <= MostRatio;
    }

    static InfiniteGridScroll Make(int rows)
    {
        var list = Layouts.Parse(Layout).Instantiate<InfiniteGridScroll>();
        list.Setup(rows);
        // Both lists rest switched off, and Scroll wakes only the one it measures; otherwise each
        // would add to the other's frames.
        list.Node.SetActive(false);
        return list;
    }

    static void Scroll(InfiniteGridScroll list)
    {
        list.Node.SetActive(true);
        for (var frame = 0; frame < Frames; frame++)
        {
            // Starts halfway and moves 23 units a frame. A row takes 84 plus 8 of spacing, so a
            // new one comes up every fourth frame. The last step is 1,357 units on, still within
            // the 100 rows.
            list.ScrollToPosition(list.EndPosition / 2 + frame * UnitsPerFrame);
            Headless.Step();
            Renderer.Render();
        }
        list.Node.SetActive(false);
    }
}
