using System.Diagnostics;
using R3;

namespace Korvane.Engine;

/// <summary>Steps the loop without a window, as fast as the machine can and at sixty frames to the game's second.</summary>
public static class Headless
{
    public const float FrameSeconds = 1f / 60;

    // A frame waits for the work of other threads, so that it takes the same game time however loaded the machine is. Work that has
    // shown no sign of life for this long is taken to wait for the main thread, and the frames go on at a player's pace.
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(2), Pace = TimeSpan.FromSeconds(FrameSeconds);

    static int excused;

    static Headless() => MainLoop.Resetting += () => (DecodesOnDemand, Runner) = (false, null);

    /// <summary>
    /// For a game of which few frames are painted: pictures are not decoded ahead, and movies stay at their first picture until
    /// <see cref="MovieImage.CatchUp"/>.
    /// </summary>
    public static bool DecodesOnDemand { get; set; }

    /// <summary>Runs each frame, which it is handed. For whoever paints and times them.</summary>
    public static Action<Action>? Runner { get; set; }

    public static void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            LetBackgroundWorkCatchUp();
            if (Runner is null)
                StepLoop();
            else
                Runner(StepLoop);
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

    /// <summary>From any thread: until disposed, one job is known to wait for frames, so they do not wait for it.</summary>
    public static IDisposable ExcuseJob()
    {
        Interlocked.Increment(ref excused);
        return Disposable.Create(static () => Interlocked.Decrement(ref excused));
    }

    static void StepLoop() => MainLoop.Step(FrameSeconds);

    static void LetBackgroundWorkCatchUp()
    {
        var start = Stopwatch.GetTimestamp();
        while (Job.InBackground > Volatile.Read(ref excused) && (Job.SinceLastChange < Patience || Stopwatch.GetElapsedTime(start) < Pace))
            Thread.Sleep(1);
    }
}
