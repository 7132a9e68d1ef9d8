using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>Loudness in LUFS and true peak, as ITU-R BS.1770 asks for.</summary>
static class Loudness
{
    /// <summary>The frames of a tenth of a second, which is the meter's step.</summary>
    public const int Step = Rate / 10;

    const int MomentSteps = 4;
    const double Silence = -70;
    const double Offset = -.691;
    const int TapsBefore = 7;

    /// <summary>For each of three places between two samples: what their neighbours add to it.</summary>
    static readonly double[][] Interpolators =
    [
        .. new[] { .25, .5, .75 }.Select(place => Enumerable.Range(-TapsBefore, 16).Select(neighbour => Math.PI * (neighbour - place))
            .Select(angle => Math.Sin(angle) / angle * (.5 + .5 * Math.Cos(angle / 8.5))).ToArray()),
    ];

    /// <summary>Of a whole piece; its pauses do not count.</summary>
    public static double Whole(Clip clip)
    {
        double[] heard = [.. Windows(Power(clip, clip.Length), MomentSteps).Where(power => ToLufs(power) > Silence)];
        if (heard is [])
            return Silence;
        var gate = heard.Average() / 10;
        return ToLufs(heard.Where(power => power > gate).Average());
    }

    /// <summary>Of the loudest 0.4 seconds.</summary>
    public static double Loudest(Clip clip) => ToLufs(Windows([.. Power(clip, clip.HeardLength), 0, 0, 0], MomentSteps).Max());

    /// <summary>From each step on, over so many steps.</summary>
    public static double[] Course(Clip clip, int steps) => [.. Windows(Power(clip, clip.Length), steps).Select(ToLufs)];

    /// <summary>For each frame, the highest value at it and between it and the next.</summary>
    public static float[] Peaks(Clip clip)
    {
        var peaks = new float[clip.Length];
        foreach (var side in clip.Sides)
        {
            for (var frame = 0; frame < side.Length; frame++)
            {
                var isLoud = MathF.Abs(side[frame]) > .3f && frame >= TapsBefore && frame < side.Length - TapsBefore - 1;
                peaks[frame] = Math.Max(peaks[frame], isLoud ? PeakAfter(side, frame) : MathF.Abs(side[frame]));
            }
        }
        return peaks;
    }

    static float PeakAfter(float[] side, int frame)
    {
        double peak = MathF.Abs(side[frame]);
        foreach (var taps in Interpolators)
        {
            var between = 0.0;
            for (var tap = 0; tap < taps.Length; tap++)
                between += taps[tap] * side[frame + tap - TapsBefore];
            peak = Math.Max(peak, Math.Abs(between));
        }
        return (float)peak;
    }

    static double[] Power(Clip clip, int length)
    {
        var power = new double[length / Step + 1];
        var (head, rumble) = (HeadShelf(), RumbleCut());
        for (var step = 0; step < power.Length; step++)
        {
            var sum = Vector128<double>.Zero;
            for (var frame = step * Step; frame < Math.Min(length, (step + 1) * Step); frame++)
            {
                // The trace of an offset keeps the filters out of the numbers near zero, on which processors crawl.
                var heard = rumble.Run(head.Run(clip[frame] + Vector128.Create(1e-15)));
                sum += heard * heard;
            }
            power[step] = Vector128.Sum(sum) / Step;
        }
        return power;
    }

    static IEnumerable<double> Windows(double[] power, int steps) =>
        Enumerable.Range(0, Math.Max(1, power.Length - steps + 1)).Select(first => power.Skip(first).Take(steps).Sum() / steps);

    static double ToLufs(double power) => Offset + 10 * Math.Log10(Math.Max(power, 1e-12));

    static Filter HeadShelf()
    {
        var (warp, high) = (Math.Tan(Math.PI * 1681.974450955533 / Rate), Gain(3.999843853973347));
        var (width, square, middle) = (warp / .7071752369554196, warp * warp, Math.Pow(high, .4996667741545416));
        return new(
            high + middle * width + square, 2 * (square - high), high - middle * width + square,
            1 + width + square, 2 * (square - 1), 1 - width + square);
    }

    static Filter RumbleCut()
    {
        var warp = Math.Tan(Math.PI * 38.13547087602444 / Rate);
        var (width, square) = (warp / .5003270373238773, warp * warp);
        return new(1, -2, 1, 1, 2 * (square - 1) / (1 + width + square), (1 - width + square) / (1 + width + square));
    }
}
