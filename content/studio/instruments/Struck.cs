/*
 * Plays each note as a sum of dying sines, one for each entry in Modes, with a short burst of
 * filtered noise on top. Play sizes a buffer, lets AddPartial and AddKnock add into it, fades what
 * lies past the note's end and then adds the result to the clip. The fade has to come last so that
 * it takes in both layers.
 */
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>Bars, tines and bells: a few partials that each die away at their own speed, and the knock of the mallet.</summary>
sealed record Struck : Instrument
{
    /// <summary>
    /// Has to equal the number of doubles in a Vector512 and of floats in a Vector256, as
    /// AddPartial steps by whole vectors.
    /// </summary>
    const int Lanes = 8;

    /// <summary>
    /// Needs at least one entry before Play runs, because Max throws on an empty array.
    /// </summary>
    public (double Ratio, double Level, double RingSeconds)[] Modes { get; init; } = [];

    /// <summary>How much shorter high notes ring.</summary>
    public double Fall { get; init; } = .5;

    public double Knock { get; init; } = .2;
    public double KnockHertz { get; init; } = 1500;
    public double KnockSeconds { get; init; } = .008;
    public double DampSeconds { get; init; } = .25;

    protected override void Play(Clip clip, IReadOnlyList<Note> notes)
    {
        foreach (var note in notes)
        {
            var (dice, hertz) = (new Dice(note.Seed), Hertz(note.Pitch));
            // Ring times hold as given at 523 Hz. With a Fall of .5, a note two octaves higher
            // rings half as long.
            var shorter = Math.Pow(523 / hertz, Fall);
            var frames = Math.Min(note.Length + Frames(DampSeconds * 4), Frames(Modes.Max(mode => mode.RingSeconds) * shorter * 1.2));
            var sound = new float[frames / Lanes * Lanes];
            foreach (var (ratio, level, ringSeconds) in Modes)
            {
                // Soft notes lose more of their high partials: at level .5 a ratio of 4 has the
                // exponent 1.7 and gives .31, where the ground gives .5.
                var force = level * Math.Pow(note.Level, 1 + .35 * Math.Log2(Math.Max(1, ratio)));
                AddPartial(sound, hertz * ratio * (1 + dice.Spread(.0006)), force, ringSeconds * shorter);
            }
            AddKnock(sound, note.Level, dice);

            // Damping leaves about a tenth after DampSeconds, so the four times that allowed in
            // the length end near a ten-thousandth.
            var (fade, damping) = (1.0, Damping(DampSeconds));
            for (var frame = note.Length; frame < sound.Length; frame++)
                sound[frame] *= (float)(fade *= damping);
            clip.Add(sound, note.At, 1, dice.Spread(.12));
        }
    }

    /// <summary>A dying sine, eight frames at once. Each follows from the two before it, until nothing could be heard of it.</summary>
    static void AddPartial(Span<float> sound, double hertz, double force, double ringSeconds)
    {
        if (hertz > HighestHertz)
            return;
        var (angle, fall) = (Math.Tau * hertz / Rate, -6.9 / (ringSeconds * Rate));
        var (now, before) = (At(0), At(-Lanes));
        // A decaying sine obeys next = turn * now - kept * before, here over strides of eight
        // frames, so sine and exponential are worked out just for the two starting vectors.
        var (turn, kept) = (2 * Math.Exp(fall * Lanes) * Math.Cos(angle * Lanes), Math.Exp(2 * fall * Lanes));
        foreach (ref var samples in MemoryMarshal.Cast<float, Vector256<float>>(sound[..Math.Min(sound.Length, Frames(ringSeconds * 3))]))
        {
            samples += Vector256.Narrow(now.GetLower(), now.GetUpper());
            (before, now) = (now, turn * now - kept * before);
        }

        // Frame 0 has phase zero, so the partial starts without a jump; negative frames give the
        // vector before the start.
        Vector512<double> At(int frame) => force
            * Vector512.Sin(Vector512.CreateSequence(frame * angle, angle))
            * Vector512.Exp(Vector512.CreateSequence(frame * fall, fall));
    }

    void AddKnock(float[] sound, double level, Dice dice)
    {
        var band = Filter.Band(KnockHertz, .8);
        for (var frame = 0; frame < Math.Min(sound.Length, Frames(KnockSeconds * 7)); frame++)
            sound[frame] += (float)(band.Run(dice.Spread()) * Knock * level * 3 * Math.Exp(-Seconds(frame) / KnockSeconds));
    }
}
