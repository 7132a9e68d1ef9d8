using Korvane.Engine;
using Korvane.Tour;
using Pellox.Common;
using SkiaSharp;

namespace Korvane.Benchmarks;

/// <summary>
/// The game itself, drawn without a GPU. A whole frame of the home screen may cost 1.5 times the bare drawing of its picture, and only
/// the few frames in which a clock or a tag changes may allocate. The longest frame of the start is only told.
/// </summary>
static class RealGame
{
    const int Rounds = 300, SteadyFrames = 1200;

    // A countdown on show changes once a second, and the tags take turns.
    const int MostAllocating = SteadyFrames / 40;
    const float MostRatio = 1.5f;

    public static bool Run()
    {
        Renderer.WarmUp();
        var warmUp = CodeWarmUp.Start(typeof(FixedScroll).Assembly);
        using var game = new GameSession();
        game.Start();
        Headless.DecodesOnDemand = false;
        var start = LongestFrame(() => game.IsAtTitle);
        warmUp.Wait();
        game.GoToTown();
        var (whole, bare) = WholeAndBare();
        var (steady, allocating) = Steady();
        Console.WriteLine($"The real home screen against its bare drawing ({bare:0.0} ms): all of it {whole / bare:0.00} times "
            + $"(at most {MostRatio}), as it lives {steady / bare:0.00}; "
            + $"{allocating} of {SteadyFrames} frames allocate (at most {MostAllocating}).");
        Console.WriteLine($"The longest frame of the start: {start:0} ms.");
        return whole / bare <= MostRatio && allocating <= MostAllocating;
    }

    static (double Whole, double Bare) WholeAndBare()
    {
        using var recorder = new SKPictureRecorder();
        Renderer.PaintOn(recorder.BeginRecording(SKRect.Create(Display.PixelWidth, Display.PixelHeight)));
        using var picture = recorder.EndRecording();
        using var surface = SKSurface.Create(new SKImageInfo(Display.PixelWidth, Display.PixelHeight, SKImageInfo.PlatformColorType));
        return Stopwatches.Best(Rounds, WholeFrame, () => surface.Canvas.DrawPicture(picture));

        void WholeFrame()
        {
            MainLoop.Step(Headless.FrameSeconds);
            Renderer.PaintOn(surface.Canvas);
        }
    }

    static (double Milliseconds, int Allocating) Steady()
    {
        // Each turn of a carousel brings another poster, which is no steady frame.
        Scenes.FindAll<FixedScroll>().ForEach(carousel => carousel.Enabled = false);

        // Nor is one in which an unseen show strikes a blow and writes its line; StageLoop measures those.
        StageStops.Director.Clear();
        Headless.Run(10);
        var (total, allocating) = (0.0, 0);
        for (var i = 0; i < SteadyFrames; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            total += Stopwatches.Milliseconds(Frame);
            allocating += GC.GetAllocatedBytesForCurrentThread() > before ? 1 : 0;
        }
        return (total / SteadyFrames, allocating);
    }

    // At a player's pace, so that other threads have the time that they would have.
    static double LongestFrame(Func<bool> isOver)
    {
        var longest = 0.0;
        while (!isOver())
        {
            var took = Meters.ThreadMillisecondsOf(Frame);
            longest = Math.Max(longest, took);
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, 1000 * Headless.FrameSeconds - took)));
        }
        return longest;
    }

    static void Frame()
    {
        MainLoop.Step(Headless.FrameSeconds);
        Renderer.Render();
    }
}
