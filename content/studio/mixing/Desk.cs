using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>The mixing desk. Nothing here depends on the time of a sound within its piece, so a loop stays a loop.</summary>
static class Desk
{
    public const double MusicLufs = -16;

    const double LowestOctave = 31.25;

    /// <summary>
    /// The town's own tone, warm below and mild above: decibels by octave, against a curve that falls as finished mixes do.
    /// </summary>
    static readonly double[] WantedTone = [0, -3, 0, .5, 1, .5, -.5, -2.5, -7, 0];

    /// <summary>Brings the tone of a mix most of the way to the town's own.</summary>
    public static void Colour(Clip mix)
    {
        var tone = ToneOf(mix);
        mix.Apply([.. Enumerable.Range(1, 8).Select(octave =>
            Filter.Peak(LowestOctave * (1 << octave), Math.Clamp((WantedTone[octave] - tone[octave]) * .6, -4, 7), .9))]);
    }

    /// <summary>A hand on the fader: slow swells keep their shape but lose this share of their size.</summary>
    public static void Ride(Clip mix, double share)
    {
        const int Steps = 30;
        var (course, whole) = (Loudness.Course(mix, Steps), Loudness.Whole(mix));
        for (var frame = 0; frame < mix.Length; frame++)
        {
            var step = Math.Clamp((double)frame / Loudness.Step - Steps / 2, 0, course.Length - 1.001);
            var level = Between(course[(int)step], course[(int)step + 1], step % 1);
            mix.Amplify(frame, Gain(Math.Clamp((whole - level) * share, -4, 4)));
        }
    }

    public static void Master(Clip mix)
    {
        Level();
        Tape(mix);

        // Limiting takes a little loudness, and winning it back makes new peaks.
        for (var pass = 0; pass < 2; pass++)
        {
            Level();
            Limiter.Hold(mix, -1.8);
        }

        void Level() => mix.Amplify(Gain(MusicLufs - Loudness.Whole(mix)));
    }

    /// <summary>Brings a short sound to its loudness by its loudest moment.</summary>
    public static void LevelShort(Clip sound, double lufs)
    {
        sound.Amplify(Gain(lufs - Loudness.Loudest(sound)));
        Limiter.Hold(sound, -2.5);
    }

    /// <summary>Levels a short sound and cuts the silence off its end.</summary>
    public static Clip Finish(Clip sound, double lufs)
    {
        const int FadeFrames = 880;
        sound.Apply(Filter.High(45));
        LevelShort(sound, lufs);
        var floor = Gain(-62);
        var lastHeard = sound.Sides.Max(side => Array.FindLastIndex(side, sample => Math.Abs(sample) >= floor));
        var cut = sound.Cut(0, Math.Min(sound.Length, Math.Max(lastHeard, FadeFrames) + FadeFrames));
        for (var fromEnd = 0; fromEnd < FadeFrames; fromEnd++)
            cut.Amplify(cut.Length - 1 - fromEnd, (double)fromEnd / FadeFrames);
        return cut;
    }

    /// <summary>Loud moments get rounder, not louder.</summary>
    static void Tape(Clip mix)
    {
        const double Drive = 1.2, Bias = .06;
        var (one, rest) = (Vector128<double>.One, Vector128.Create(Math.Tanh(Bias)));
        for (var frame = 0; frame < mix.Length; frame++)
        {
            // The hyperbolic tangent, written out for both sides at once.
            var power = Vector128.Exp((mix[frame] * Drive + Vector128.Create(Bias)) * 2);
            mix[frame] = ((power - one) / (power + one) - rest) / Drive;
        }
        mix.Apply(Filter.High(28), Filter.HighShelf(11000, -1.5));
    }

    static double[] ToneOf(Clip mix)
    {
        const int Size = 8192;
        var octaves = new double[WantedTone.Length];
        for (var at = 0; at < mix.Length; at += 2 * Size)
        {
            var power = Fourier.Spectrum(mix, at, Size);
            for (var i = 1; i < power.Length; i++)
            {
                if ((int)Math.Round(Math.Log2(i * (double)Rate / Size / LowestOctave)) is >= 0 and var octave && octave < octaves.Length)
                    octaves[octave] += power[i];
            }
        }
        double[] tone =
        [
            .. octaves.Select((power, octave) => 10 * Math.Log10(power + 1e-12) + (octave > 2 ? 1.5 * (octave - 2) : 3 * (2 - octave))),
        ];
        var middle = tone[2..8].Average();
        return Array.ConvertAll(tone, decibels => decibels - middle);
    }
}
