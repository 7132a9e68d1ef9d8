/*
 * Turns the poses planned by Utterance into samples of sound. At the start of each block of
 * frames, Speak has Move blend the two poses around that moment into fields such as voice, hertz
 * and hiss, and retune the resonators. For each frame, NextPulse gives one sample of the folds,
 * which runs with noise through the resonators in turn; Strengthen evens out the loudness at the
 * end. Move must run before the first NextPulse, which divides by hertz.
 */
using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>Pulses of the vocal folds and breath through seven resonances in a row, with hiss beside them.</summary>
sealed class Throat(Speaker speaker, Mood mood, Dice dice)
{
    /// <summary>Frames between two movements of the mouth.</summary>
    const int Block = 48;

    /// <summary>
    /// The upper resonances, the same in every pose. A pose brings four formants, and these three
    /// fill up the seven that FormantWidths asks for.
    /// </summary>
    static readonly double[] FixedFormants = [4600, 5900, 7600];
    static readonly double[] FormantWidths = [80, 110, 170, 260, 400, 600, 900];

    readonly double press = Math.Clamp(speaker.Press * mood.Force, .1, 1);
    readonly Resonator[] mouth = new Resonator[FormantWidths.Length];
    double voice, air, hiss, hissHertz, hertz, flutter;
    double phase, period = 1, pulseForce = 1, flow, softenedPulse;

    public float[] Speak(List<MouthPose> poses)
    {
        // Rounded down to whole vectors, as Strengthen reads eight floats at a time and would
        // otherwise run past the end.
        var frames = Frames(poses[^1].At + .07) / Vector256<float>.Count * Vector256<float>.Count;
        var (sound, levels) = (new float[frames], new float[frames]);
        var (clarity, teeth, level) = (Filter.HighShelf(1500, 13), new SweptBand(), .1);
        for (int frame = 0, pose = 0; frame < sound.Length; frame++)
        {
            if (frame % Block == 0)
            {
                // Stops at the last pose but one, so that poses[pose + 1] exists. The list needs
                // at least two poses.
                while (pose + 2 < poses.Count && Seconds(frame) >= poses[pose + 1].At)
                    pose++;
                Move(poses[pose], poses[pose + 1], Seconds(frame));
            }
            var (pulse, noise) = (NextPulse(), dice.Spread());
            var sample = pulse * voice + noise * (speaker.Breath * mood.Breath * voice * (.35 + flow) + air * .3) * .5;
            foreach (ref var resonator in mouth.AsSpan())
                sample = resonator.Run(sample);
            sample = clarity.Run(sample) + teeth.Run(noise, hissHertz, .6) * hiss * .32;
            level = Math.Max(Math.Abs(sample), level * .9997);
            (sound[frame], levels[frame]) = ((float)sample, (float)level);
        }
        Strengthen(sound, levels);
        return sound;
    }

    /// <summary>Closed vowels are weak; a speaker on a stage makes up for it.</summary>
    static void Strengthen(float[] sound, float[] levels)
    {
        for (var frame = 0; frame < sound.Length; frame += Vector256<float>.Count)
        {
            // The gain is (level + .02) to the power of -.45: about 2.6 at level .1 and 1 at level
            // 1. The .02 keeps it finite in silence, at 5.8.
            var gain = Vector256.Exp(Vector256.Log(Vector256.Create(levels, frame) + Vector256.Create(.02f)) * -.45f);
            (Vector256.Create(sound, frame) * gain).CopyTo(sound, frame);
        }
    }

    void Move(MouthPose from, MouthPose to, double time)
    {
        var share = Ease((time - from.At) / Math.Max(.004, to.At - from.At));
        voice += (Between(from.Voice, to.Voice, share) - voice) * .35;
        (air, hiss) = (Between(from.Air, to.Air, share), Between(from.Hiss, to.Hiss, share));
        hissHertz = Math.Min(9000, from.HissHertz / Math.Sqrt(speaker.Size));
        flutter += (dice.Spread() - flutter) * .05;
        var unrest = speaker.Tremble * Math.Sin(Math.Tau * 5.6 * time) + flutter * (.5 + speaker.Roughness * 12);
        hertz = speaker.Hertz * Math.Pow(2, (Between(from.Pitch, to.Pitch, share) + unrest) / 12);
        for (var i = 0; i < mouth.Length; i++)
        {
            var formant =
                i < from.Formants.Length ? Between(from.Formants[i], to.Formants[i], share) : FixedFormants[i - from.Formants.Length];

            // High voices open the mouth until the first resonance carries the note.
            mouth[i].Tune(
                Math.Max(formant / speaker.Size, i == 0 ? hertz * 1.02 : 0),
                FormantWidths[i] * (1 + speaker.Breath * 2) / Math.Sqrt(speaker.Size));
        }
    }

    /// <summary>The folds open slowly and shut fast. The harder the voice is pressed, the longer they stay shut.</summary>
    double NextPulse()
    {
        phase += hertz * period / Rate;
        // What goes beyond 1 is carried over, or each pulse would come a little late. Every pulse
        // draws its own length and force.
        if (phase >= 1)
            (phase, period, pulseForce) = (phase - 1, 1 + dice.Spread(speaker.Roughness), 1 - speaker.Roughness * 6 * dice.Next());
        var shutAt = .72 - .25 * press;
        var (widestAt, before) = (shutAt * .65, flow);
        flow = phase < widestAt ? .5 - .5 * Math.Cos(Math.PI * phase / widestAt)
            : phase < shutAt ? Math.Cos(Math.PI / 2 * (phase - widestAt) / (shutAt - widestAt))
            : 0;
        // The sound comes from the change of the flow, strongest where the folds shut. Rate /
        // hertz measures it per pulse and not per frame, so high notes get no louder by it.
        softenedPulse += ((flow - before) * Rate / hertz * .12 - softenedPulse) * (.25 + .5 * press);
        return softenedPulse * pulseForce;
    }

    struct Resonator
    {
        double ofInput, ofLast, ofBeforeLast, last, beforeLast;

        public void Tune(double hertz, double width)
        {
            var kept = Math.Exp(-Math.PI * width / Rate);
            (ofLast, ofBeforeLast) = (2 * kept * Math.Cos(Math.Tau * Math.Min(hertz, 15000) / Rate), -kept * kept);
            // Lets a steady input come out at its own strength, whatever the tuning.
            ofInput = 1 - ofLast - ofBeforeLast;
        }

        public double Run(double input)
        {
            (beforeLast, last) = (last, ofLast * last + ofBeforeLast * beforeLast + ofInput * input);
            return last;
        }
    }
}
