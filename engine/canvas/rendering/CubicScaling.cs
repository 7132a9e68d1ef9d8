using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Scales pictures in memory with the sampling that keeps them crisp. It gives what Skia's own cubic sampling does, in a sixth of the time:
/// a portrait would otherwise take half a frame.
/// </summary>
static unsafe class CubicScaling
{
    const int Taps = 4;

    static readonly SKPixmap Source = new(), Target = new();
    static Tap[] columns = [];
    static float[] rows = [];

    /// <summary>Fills the canvas with the picture. False if either is not in memory, and nothing was drawn.</summary>
    public static bool TryFill(SKCanvas canvas, SKImage image)
    {
        if (canvas.Surface?.PeekPixels(Target) != true || !image.PeekPixels(Source) || Source.ColorType != Target.ColorType
            || Source.AlphaType == SKAlphaType.Unpremul)
            return false;

        var (width, height) = (Target.Width, Target.Height);
        if (columns.Length < width)
            (columns, rows) = (new Tap[width], new float[Taps * 4 * width]);
        for (var x = 0; x < width; x++)
            columns[x] = Tap.Of(x, Source.Width, width);

        // Each row of the source is scaled once, and the last four of them are kept in turns.
        var next = -Taps;
        fixed (float* kept = rows)
        {
            for (var y = 0; y < height; y++)
            {
                var tap = Tap.Of(y, Source.Height, height);
                for (next = Math.Max(next, tap.First); next < tap.First + Taps; next++)
                    Squeeze(Line(Source, Math.Clamp(next, 0, Source.Height - 1)), Source.Width, RowOf(kept, next), width);
                Blend(
                    RowOf(kept, tap.First), RowOf(kept, tap.First + 1), RowOf(kept, tap.First + 2), RowOf(kept, tap.First + 3),
                    tap.Weights, Line(Target, y), width);
            }
        }
        return true;

        float* RowOf(float* kept, int number) => kept + (number & (Taps - 1)) * 4 * width;
    }

    static uint* Line(SKPixmap pixels, int y) => (uint*)(pixels.GetPixels() + (nint)y * pixels.RowBytes);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Squeeze(uint* line, int sourceWidth, float* row, int width)
    {
        for (var x = 0; x < width; x++, row += 4)
        {
            var (first, weights) = columns[x];
            var four = first >= 0 && first + Taps <= sourceWidth
                ? Vector128.Load(line + first)
                : Vector128.Create(At(first), At(first + 1), At(first + 2), At(first + 3));
            var (left, right) = Vector128.Widen(four.AsByte());
            var (a, b) = Vector128.Widen(left);
            var (c, d) = Vector128.Widen(right);
            (ToFloats(a) * weights[0] + ToFloats(b) * weights[1] + ToFloats(c) * weights[2] + ToFloats(d) * weights[3]).Store(row);
        }

        uint At(int x) => line[Math.Clamp(x, 0, sourceWidth - 1)];
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<float> ToFloats(Vector128<uint> channels) => Vector128.ConvertToSingle(channels.AsInt32());

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Blend(float* a, float* b, float* c, float* d, Vector128<float> weights, uint* line, int width)
    {
        for (var i = 0; i < 4 * width; i += 4)
        {
            var sum = Vector128.Load(a + i) * weights[0] + Vector128.Load(b + i) * weights[1]
                + Vector128.Load(c + i) * weights[2] + Vector128.Load(d + i) * weights[3];
            // Beside an edge the sum overshoots, and no colour may be brighter than its alpha.
            var alpha = Vector128.Min(Vector128.Create(sum[3]), Vector128.Create(255f));
            var whole = Vector128.ConvertToInt32(Vector128.Max(Vector128.Min(sum, alpha), Vector128<float>.Zero) + Vector128.Create(.5f));
            var half = Vector128.Narrow(whole, whole).AsUInt16();
            *line++ = Vector128.Narrow(half, half).AsUInt32().ToScalar();
        }
    }

    /// <summary>The four neighbours in the source that one pixel is made of, after Catmull and Rom.</summary>
    readonly record struct Tap(int First, Vector128<float> Weights)
    {
        public static Tap Of(int pixel, int from, int to)
        {
            var at = (pixel + .5f) * from / to - .5f;
            var t = at - MathF.Floor(at);
            return new Tap((int)MathF.Floor(at) - 1, Vector128.Create(
                ((-.5f * t + 1) * t - .5f) * t, (1.5f * t - 2.5f) * t * t + 1, ((-1.5f * t + 2) * t + .5f) * t, (.5f * t - .5f) * t * t));
        }
    }
}
