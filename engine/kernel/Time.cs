using System.Diagnostics;

namespace Korvane.Engine;

public enum Clock
{
    /// <summary>Follows <see cref="Time.Scale"/>, and loses what a long frame takes beyond <see cref="Time.LargestStep"/>.</summary>
    Scaled,

    /// <summary>The plain sum of frame lengths: for polling and for every countdown to a server time.</summary>
    Unscaled,

    /// <summary>Also runs within a frame.</summary>
    Real,
}

/// <summary>The clocks of the frame loop, in seconds.</summary>
public static class Time
{
    const float FirstLargestStep = 1f / 15;

    static Stopwatch? wallClock;

    public static long Frame { get; private set; }
    public static float Delta { get; private set; }
    public static float UnscaledDelta { get; private set; }
    public static double Scaled { get; private set; }
    public static double Unscaled { get; private set; }

    /// <summary>Seconds since the start. Without a window it advances with the steps, so that no test has to sleep.</summary>
    public static double Real => wallClock?.Elapsed.TotalSeconds ?? Unscaled;

    public static float Scale { get; set => field = Math.Clamp(value, 0, 4); } = 1;
    public static float LargestStep { get; set; } = FirstLargestStep;
    public static int TargetFrameRate { get; set => field = Math.Clamp(value, 30, 120); } = 60;

    public static double Now(Clock clock) => clock switch
    {
        Clock.Scaled => Scaled,
        Clock.Unscaled => Unscaled,
        _ => Real,
    };

    internal static void FollowWallClock() => wallClock ??= Stopwatch.StartNew();

    internal static void Advance(float seconds)
    {
        Frame++;
        UnscaledDelta = seconds;
        Delta = Math.Min(seconds, LargestStep) * Scale;
        Unscaled += UnscaledDelta;
        Scaled += Delta;
    }

    internal static void Skip(double seconds) => Unscaled += seconds;

    internal static void Reset() => (Scale, LargestStep, TargetFrameRate) = (1, FirstLargestStep, 60);
}
