/*
 * Builds the paper grain once, when the class is first used, and serves it read-only afterwards.
 * Make draws four noises from one seeded generator, Noise blurs and levels them, and Between
 * doubles their resolution to fill the tile. At looks up a sample for fills and dust, while Pencil
 * turns the tooth into a mask for lines, kept for each hole value. Wrapping at every stage lets
 * the tile repeat without seams.
 */
using System.Collections.Concurrent;

namespace Korvane.Painter;

/// <summary>The paper: one repeating tile of three noises, each from −0.5 to 0.5, with two samples to a screen unit.</summary>
static class Grain
{
    public const int SamplesPerUnit = 2;
    /// <summary>
    /// Both sizes must stay powers of two, because wrapping is done with a bit mask.
    /// </summary>
    const int Units = 512,
        Side = Units * SamplesPerUnit;

    static readonly Sample[] Tile = Make();
    static readonly ConcurrentDictionary<float, SKImage> Pencils = [];

    /// <summary>The tooth of the paper, the streaks of the brush, and slow blotches.</summary>
    public readonly record struct Sample(float Tooth, float Streak, float Blotch);

    /// <summary>
    /// The mask also wraps negative positions: −1 &amp; 1023 is 1023.
    /// </summary>
    public static ref readonly Sample At(int x, int y) => ref Tile[(y & (Side - 1)) * Side + (x & (Side - 1))];

    public static ref readonly Sample At(float x, float y) =>
        ref At(float.ConvertToIntegerNative<int>(x), float.ConvertToIntegerNative<int>(y));

    /// <summary>Where a pencil leaves colour: the higher <paramref name="hole"/>, the more paper shows through.</summary>
    public static SKImage Pencil(float hole) =>
        Pencils.GetOrAdd(
            hole,
            _ =>
                SKImage.FromPixelCopy(
                    new SKImageInfo(Side, Side, SKColorType.Alpha8),
                    [.. Tile.Select(sample => (byte)(255 * Step(hole, hole + .28f, sample.Tooth + .5f)))]));

    /// <summary>Rises smoothly from 0 at <paramref name="low"/> to 1 at <paramref name="high"/>.</summary>
    public static float Step(float low, float high, float value)
    {
        // Low may exceed high, which gives a falling step, but they must differ. Step(0, .5f,
        // .125f) has along = .25 and returns .0625 * 2.5, about .16.
        float along = float.ClampNative((value - low) * (1 / (high - low)), 0, 1);
        return along * along * (3 - 2 * along);
    }

    static Sample[] Make()
    {
        // The fixed seed gives the same paper on every run. The noises share the generator, so
        // their order matters too.
        var random = new Random(7);
        float[] coarse = Noise(random, 1, 1, 1),
            fine = Noise(random, 0, 0, 1),
            streak = Noise(random, 22, 1, 2),
            blotch = Noise(random, 17, 17, 3);
        var tile = new Sample[Side * Side];
        for (int i = 0; i < tile.Length; i++)
        {
            int x = i % Side,
                y = i / Side;
            // The weights add up to 1, which keeps the tooth within ±.5.
            tile[i] = new(Between(coarse, x, y) * .75f + Between(fine, x, y) * .25f, Between(streak, x, y), Between(blotch, x, y));
        }
        return tile;
    }

    static float Between(float[] noise, int x, int y)
    {
        // An even x reads one column, an odd x the mean of two: 5 takes columns 2 and 3. The last,
        // 1023, takes 511 and 0.
        int left = x / 2,
            right = (x + 1) / 2 % Units,
            top = y / 2 * Units,
            bottom = (y + 1) / 2 % Units * Units;
        return (noise[top + left] + noise[top + right] + noise[bottom + left] + noise[bottom + right]) / 4;
    }

    static float[] Noise(Random random, int blurAcross, int blurDown, int passes)
    {
        float[] values = [.. Enumerable.Range(0, Units * Units).Select(_ => random.NextSingle())];
        // One routine blurs both ways: swapping step and line step turns rows into columns.
        for (int pass = 0; pass < passes; pass++)
            values = Blur(Blur(values, blurAcross, 1, Units), blurDown, Units, 1);
        float mean = values.Average(),
            deviation = MathF.Sqrt(values.Average(value => (value - mean) * (value - mean)));
        // Blurring flattens the noise, so dividing by the deviation restores an equal strength.
        // The clamp cuts in at .5 / .19, about 2.6 deviations.
        return [.. values.Select(value => Math.Clamp((value - mean) / deviation * .19f, -.5f, .5f))];
    }

    static float[] Blur(float[] values, int radius, int step, int lineStep)
    {
        var blurred = new float[values.Length];
        for (int line = 0; line < Units; line++)
        {
            float Value(int i) => values[(i & (Units - 1)) * step + line * lineStep];
            float sum = Enumerable.Range(-radius, 2 * radius + 1).Sum(Value);
            for (int i = 0; i < Units; i++)
            {
                blurred[i * step + line * lineStep] = sum / (2 * radius + 1);
                // Slides the window, so the cost doesn't grow with the radius. With radius 1 at i
                // = 0 it adds value 2 and drops value −1, which wraps to 511.
                sum += Value(i + radius + 1) - Value(i - radius);
            }
        }
        return blurred;
    }
}
