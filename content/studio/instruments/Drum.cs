/*
 * Builds the samples of one hit from two layers, a set of dying sines and a shaped band of noise.
 * Hit sizes a fresh buffer for the longer layer, then AddBody and AddNoise each add into it, so
 * neither may overwrite what is there. Both draw from the same dice in turn, so one more draw
 * shifts all later ones and changes the sound of a given seed.
 */
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>A skin or a piece of metal: partials that fall a little in pitch, by the share <paramref name="Drop"/>.</summary>
sealed record DrumBody(double Hertz, double RingSeconds, double[] Ratios, double Drop = 0);

/// <summary>The noise of a hit. Several bursts make hands or boots.</summary>
sealed record DrumNoise(double Level, double Hertz, double Quality, double RingSeconds, double RiseSeconds = .0005, int Bursts = 1);

/// <summary>One thing to hit.</summary>
sealed record Drum(DrumBody? Body, DrumNoise Noise, double Pan, double Volume)
{
    /// <param name="tune">A factor for the body's pitch.</param>
    public float[] Hit(double level, Dice dice, double tune = 1)
    {
        var noiseSeconds = Noise.RingSeconds * 7 + Noise.RiseSeconds + Noise.Bursts * .012;
        var sound = new float[Frames(Math.Max((Body?.RingSeconds ?? 0) * 1.4, noiseSeconds) + .01)];
        tune *= 1 + dice.Spread(.008);
        if (Body is not null)
            AddBody(sound, Body with { Hertz = Body.Hertz * tune }, level, dice);
        AddNoise(sound, level, dice);
        return sound;
    }

    /// <summary>Eight frames at once.</summary>
    void AddBody(Span<float> sound, DrumBody body, double level, Dice dice)
    {
        const double DropFrames = .028 * Rate;
        var phases = Array.ConvertAll(body.Ratios, _ => dice.Next() * .1);
        // Scaled so that the first frame turns 1 + Drop * level times as far as a settled one: 58
        // Hz with a drop of .45 at level 1 starts near 84 Hz.
        var drop = body.Drop * level / (1 - Math.Exp(-1 / DropFrames));
        var frames = Vector512.CreateSequence(0.0, 1);
        foreach (ref var samples in MemoryMarshal.Cast<float, Vector256<float>>(sound))
        {
            var (sum, passed) = (Vector512<double>.Zero, frames + Vector512<double>.One);
            var turns = (passed + (Vector512<double>.One - Vector512.Exp(passed / -DropFrames)) * drop) * (body.Hertz / Rate);
            // Stops at the first partial over the limit, so the ratios must rise.
            for (var mode = 0; mode < phases.Length && body.Hertz * body.Ratios[mode] < Instrument.HighestHertz; mode++)
            {
                // The ground partial falls to a thousandth in RingSeconds, as exp(-6.9) is about
                // .001. Higher ones die sooner, and a harder hit brings them out: the second is
                // divided by 1.6 at level 1, by 2.1 at level .5.
                var decay = Vector512.Exp(frames * (-6.9 / (body.RingSeconds * Rate) * (1 + mode * .55))) / (1 + mode * (1.6 - level));
                sum += Vector512.Sin((turns * body.Ratios[mode] + Vector512.Create(phases[mode])) * Math.Tau) * decay;
            }
            // The phases are random, so without this ramp from zero the hit would begin with a
            // click.
            sum *= Vector512.Min(Vector512<double>.One, frames / (.0008 * Rate)) * (level * Volume);
            samples += Vector256.Narrow(sum.GetLower(), sum.GetUpper());
            frames += Vector512.Create((double)Vector512<double>.Count);
        }
    }

    void AddNoise(float[] sound, double level, Dice dice)
    {
        var band = Filter.Band(Noise.Hertz * (.8 + .3 * level), Noise.Quality);
        var (gap, gain) = (.009 + .004 * dice.Next(), Noise.Level * 2.2 * Math.Pow(level, 1.3) * Volume);
        for (var frame = 0; frame < sound.Length; frame++)
        {
            // The last burst keeps its number to the end and rings for RingSeconds; those before
            // it die within milliseconds. With four bursts and a gap of .01, second .035 lies .005
            // into burst 3.
            var burst = Math.Min(Noise.Bursts - 1, Math.Floor(Seconds(frame) / gap));
            var time = Seconds(frame) - burst * gap;
            var shape = time < Noise.RiseSeconds
                ? Math.Sin(time / Noise.RiseSeconds * Math.PI / 2)
                : Math.Exp(-(time - Noise.RiseSeconds) / (burst < Noise.Bursts - 1 ? .004 : Noise.RingSeconds));
            sound[frame] += (float)(band.Run(dice.Spread()) * shape * gain);
        }
    }
}
