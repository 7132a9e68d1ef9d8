using System.Diagnostics;

namespace Korvane.Engine;

/// <summary>Steps the loop without a window, as fast as the machine can and at sixty frames to the game's second.</summary>
public static class Headless
{
    public const float FrameSeconds = 1f / 60;

    // Long enough for a local answer to come within a few frames, as it does for a player; short enough to watch a slow one arrive.
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(FrameSeconds);

    public static void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            LetBackgroundWorkCatchUp();
            MainLoop.Step(FrameSeconds);
        }
    }

    public static void Run(float seconds) => Step((int)MathF.Ceiling(seconds / FrameSeconds));

    /// <summary>Lets time go by between two frames: what waits for the unscaled clock falls due, and nothing on the screen moves.</summary>
    public static void Skip(TimeSpan time) => Time.Skip(time.TotalSeconds);

    /// <summary>False if the condition did not come true within that many seconds of game time.</summary>
    public static bool RunUntil(Func<bool> condition, float seconds = 60)
    {
        for (var end = Time.Unscaled + seconds; !condition(); Step())
        {
            if (Time.Unscaled >= end)
                return false;
        }
        return true;
    }

    static void LetBackgroundWorkCatchUp()
    {
        var start = Stopwatch.GetTimestamp();
        while (Job.AnyInBackground && Stopwatch.GetElapsedTime(start) < Patience)
            Thread.Sleep(1);
    }
}
