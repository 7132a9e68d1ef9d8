/*
 * Washes a colour with the darker and lighter tones that Pigment derives from it, pixel by pixel,
 * and returns the result as an image. The static constructor fills three tiles of noise once:
 * Noise draws random values, Smear blurs them along strokes, and Padded lengthens the rows for
 * vector loads. Wash only reads those tiles. Marks.Fill calls it with a size above zero both ways
 * and clips the rectangle to a shape.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Paint on paper: a colour with shade towards the lower right and light towards the upper left, both broken up by the paper's tooth.
/// Computed with vectors, because a shader takes thirty times as long without a GPU. The grain is measured in pixels at every size.
/// </summary>
static class Grain
{
    /// <summary>
    /// Must be a power of two, because Smear wraps its coordinates with a mask of Tile - 1.
    /// </summary>
    const int Tile = 512;

    // Each row runs on for one vector beyond the tile, so that a load never has to wrap.
    static readonly int Stride = Tile + Vector<float>.Count;
    static readonly float[] Tooth, Blotches, Streaks;

    static Grain()
    {
        // The tiles share this one seeded generator, so adding or reordering a Noise call changes
        // the pattern of those that follow.
        var random = new Random(7);
        var (coarse, fine) = (Noise(random, (1, 0, 1), (0, 1, 1)), Noise(random));
        for (var i = 0; i < coarse.Length; i++)
            coarse[i] = coarse[i] * .75f + fine[i] * .25f;
        Tooth = Padded(coarse);
        Blotches = Padded(Noise(random, (1, 0, 17), (0, 1, 17), (1, 0, 17), (0, 1, 17), (1, 0, 17), (0, 1, 17)));
        Streaks = Padded(Noise(random, (3, 1, 7), (3, 1, 7), (1, 0, 2), (0, 1, 1), (0, 1, 1)));
    }

    /// <summary>An opaque wash of that many pixels. <paramref name="depth"/> is how strong shade and light are, from 0 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static unsafe SKImage Wash(SKSizeI size, SKColor color, float depth, Vector2 towardsShade)
    {
        var lanes = Vector<float>.Count;
        var info = new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        // Rounded up to whole vectors, so that the last store of a row ends in padding: with 8
        // lanes, a width of 100 takes 104 pixels.
        var rowPixels = (size.Width + lanes - 1) / lanes * lanes;
        using var data = SKData.Create(4L * rowPixels * size.Height);
        var (shade, light) = (Pigment.Shade(color), Pigment.Light(color));
        var seed = size.Width * 37 + size.Height * 11;
        for (var y = 0; y < size.Height; y++)
        {
            var row = (y + seed) % Tile * Stride;
            // Taking off half of towardsShade.X makes slope 0 in the middle of the picture. For
            // (.2, .9) it runs from about -.55 at the upper left to .55 at the lower right.
            var down = new Vector<float>(((y + .5f) / size.Height - .5f) * towardsShade.Y - towardsShade.X / 2);
            for (var x = 0; x < size.Width; x += lanes)
            {
                var at = row + (x + seed * 7) % Tile;
                var (tooth, blotch) = (new Vector<float>(Tooth, at) * .55f, new Vector<float>(Blotches, at));
                var slope = down + Vector.CreateSequence(x, 1f) * (towardsShade.X / size.Width);
                // Tooth adds to both shade and light, while slope and blotch push them opposite
                // ways. Without noise the middle stays below both thresholds and keeps the plain
                // colour.
                var shaded = SmoothStep(.02f, .62f, tooth + slope + blotch * .35f) * depth;
                var lit = SmoothStep(.10f, .62f, tooth - slope - blotch * .35f) * (depth * .75f);
                var gain = Vector<float>.One + new Vector<float>(Streaks, at) * .05f + blotch * .07f;
                var pixels = new Vector<int>(255 << 24)
                    | Channel(color.Red, shade.Red, light.Red, shaded, lit, gain) << 16
                    | Channel(color.Green, shade.Green, light.Green, shaded, lit, gain) << 8
                    | Channel(color.Blue, shade.Blue, light.Blue, shaded, lit, gain);
                pixels.Store((int*)data.Data + (long)y * rowPixels + x);
            }
        }
        return SKImage.FromPixels(info, data, rowPixels * 4);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector<int> Channel(float own, float shade, float light, Vector<float> shaded, Vector<float> lit, Vector<float> gain)
    {
        var value = new Vector<float>(own) + shaded * (shade - own);
        value += (new Vector<float>(light) - value) * lit;
        // Adding .5 makes the conversion round, and the cap keeps a gain above 1 from spilling
        // into the next channel's bits. With own 100, shade 60 at .5, light 200 at .25 and gain
        // 1.05, the value goes from 80 to 110 to 116.
        return Vector.ConvertToInt32Native(Vector.MinNative(value * gain + new Vector<float>(.5f), new Vector<float>(255)));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector<float> SmoothStep(float from, float to, Vector<float> value)
    {
        var t = Vector.ClampNative((value - new Vector<float>(from)) * (1 / (to - from)), Vector<float>.Zero, Vector<float>.One);
        return t * t * (new Vector<float>(3) - t * 2);
    }

    /// <summary>Noise around 0 that tiles, smeared once for each stroke: along a step, by so many steps each way.</summary>
    static float[] Noise(Random random, params (int X, int Y, int Reach)[] strokes)
    {
        var values = new float[Tile * Tile];
        for (var i = 0; i < values.Length; i++)
            values[i] = random.NextSingle() - .5f;
        foreach (var stroke in strokes)
            values = Smear(values, stroke.X, stroke.Y, stroke.Reach);
        var (mean, squares) = (values.Average(), 0.0);
        foreach (var value in values)
            squares += (value - mean) * (value - mean);
        // Smear adds up without dividing, so the spread grows with reach. This brings the standard
        // deviation to .19 before the clamp cuts off what lies beyond about 2.6 deviations.
        var gain = .19f / (float)Math.Sqrt(squares / values.Length);
        foreach (ref var value in values.AsSpan())
            value = Math.Clamp((value - mean) * gain, -.5f, .5f);
        return values;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static float[] Smear(float[] values, int stepX, int stepY, int reach)
    {
        var smeared = new float[values.Length];
        for (var line = 0; line < Tile; line++)
        {
            // Level strokes start from the left edge, others from the top. With a stepY of 1, or a
            // level stepX of 1, the 512 lines of 512 steps meet each cell exactly once.
            var (startX, startY) = stepY == 0 ? (0, line) : (line, 0);
            int At(int step) => ((startY + step * stepY) & (Tile - 1)) * Tile + ((startX + step * stepX) & (Tile - 1));
            var sum = 0f;
            for (var step = -reach; step <= reach; step++)
                sum += values[At(step)];
            for (var step = 0; step < Tile; step++)
            {
                smeared[At(step)] = sum;
                // Slides the window instead of summing it anew, so the cost per cell does not grow
                // with reach. For a reach of 1, going from step 0 to 1 adds the value at 2 and
                // drops the one at -1.
                sum += values[At(step + reach + 1)] - values[At(step - reach)];
            }
        }
        return smeared;
    }

    static float[] Padded(float[] values)
    {
        var padded = new float[Stride * Tile];
        for (var i = 0; i < padded.Length; i++)
            padded[i] = values[i / Stride * Tile + i % Stride % Tile];
        return padded;
    }
}
