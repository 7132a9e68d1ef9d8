using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>One reed, string or throat of a <see cref="Tone"/>, through one phrase. Force, pitch and colour move once a block.</summary>
sealed class Reed(Tone tone, ToneColour colour, double cents, Dice dice)
{
    const int Block = 64;
    const double BlockSeconds = (double)Block / Rate;

    double[] partials = new double[ToneColour.MostPartials];
    double[] wanted = new double[ToneColour.MostPartials];
    readonly double[] unrest = new double[ToneColour.MostPartials];
    readonly double[] chances = new double[Block];
    double phase = dice.Next();
    double vibratoPhase = dice.Next();
    readonly double vibratoHertz = tone.VibratoHertz * (1 + dice.Spread(.06));
    Filter breathBand = Filter.Band(tone.BreathHertz, .8);
    double force, pitch, wander, drift, evenness, wantedEvenness, breath;

    public float[] Sound(List<Note> phrase)
    {
        var start = phrase[0].At;
        var sound = new float[(phrase[^1].End - start + Frames(tone.ReleaseSeconds * 6 + .05)) / Block * Block];
        pitch = phrase[0].Pitch - tone.Scoop;
        for (int frame = 0, index = 0; frame < sound.Length; frame += Block)
        {
            for (; index + 1 < phrase.Count && start + frame >= phrase[index + 1].At; index++)
                wantedEvenness = 0;
            var (note, time) = (phrase[index], Seconds(start + frame - phrase[index].At));
            FollowForce(start + frame >= phrase[^1].End ? 0 : ForceOf(note, time, isSlurred: index > 0));
            var hertz = FollowPitch(note, time);
            var count = FollowColour(note, hertz);
            AddPartials(sound.AsSpan(frame, Block), hertz, count);
            AddBreath(sound.AsSpan(frame, Block), time);
        }
        return sound;
    }

    /// <summary>A firm start, a swell on long notes, a small dip where the tongue or the bow turns.</summary>
    double ForceOf(Note note, double time, bool isSlurred)
    {
        var length = Seconds(note.Length);
        var swell = length > .35 ? tone.Swell * Math.Sin(Math.PI * Math.Min(1, time / length)) : 0;
        var dip = isSlurred && time < .022 ? Math.Max(tone.Dip, length < .12 ? .5 : 0) : 0;
        return note.Level * (1 + .25 * Math.Exp(-time / .07) + swell) * (1 - dip);
    }

    void FollowForce(double target) => force += (target - force) * Share((target > force ? tone.AttackSeconds : tone.ReleaseSeconds) / 2.5);

    /// <summary>A glide, a late vibrato, and a hand that is never quite still.</summary>
    double FollowPitch(Note note, double time)
    {
        pitch += (note.Pitch - pitch) * Share(tone.GlideSeconds);
        wander += (dice.Spread() - wander) * .02;
        drift += (wander * 9 - drift) * .05;
        vibratoPhase += vibratoHertz * (1 + drift * .03) * BlockSeconds;
        var depth = tone.VibratoCents * Ease((time - .22) / .35) * (Seconds(note.Length) > .3 ? 1 : .3);
        return Hertz(pitch + (cents + depth * Math.Sin(Math.Tau * vibratoPhase) + tone.DriftCents * drift) / 100);
    }

    /// <summary>Answers how many partials there are. Low and high notes come out equally loud, and no partial stands still.</summary>
    int FollowColour(Note note, double hertz)
    {
        var count = Math.Clamp((int)(13000 / hertz), 1, wanted.Length);
        Array.Clear(wanted);
        if (wantedEvenness == 0)
        {
            colour.Fill(wanted.AsSpan(0, count), Hertz(note.Pitch), force);
            wantedEvenness = Math.Pow(wanted.Sum(level => level * level), -.42);
        }
        evenness += (wantedEvenness - evenness) * (evenness == 0 ? 1 : .12);
        colour.Fill(wanted.AsSpan(0, count), hertz, force);
        dice.Spread(chances.AsSpan(0, count));
        for (var partial = 0; partial < count; partial++)
        {
            unrest[partial] += (chances[partial] - unrest[partial]) * .02;
            wanted[partial] *= force * evenness * (1 + 1.6 * unrest[partial]);
        }
        return count;
    }

    /// <summary>
    /// Eight frames at once. Each partial's sine follows from those two and four below it, the odd ones beside the even ones.
    /// </summary>
    void AddPartials(Span<float> block, double hertz, int count)
    {
        var turn = hertz / Rate;
        for (var frame = 0; frame < Block; frame += Vector512<double>.Count)
        {
            var (odd, cosine) = Vector512.SinCos(Vector512.CreateSequence(phase, turn) * Math.Tau);
            var (even, twice) = (2 * cosine * odd, 4 * cosine * cosine - Vector512.Create(2.0));
            var (oddBelow, evenBelow, before, after) = (-odd, Vector512<double>.Zero, Vector512<double>.Zero, Vector512<double>.Zero);
            for (var partial = 0; partial < count; partial += 2)
            {
                before += odd * partials[partial] + even * partials[partial + 1];
                after += odd * wanted[partial] + even * wanted[partial + 1];
                (oddBelow, odd) = (odd, twice * odd - oddBelow);
                (evenBelow, even) = (even, twice * even - evenBelow);
            }
            var sum = before + (after - before) * Vector512.CreateSequence((double)frame / Block, 1.0 / Block);
            Vector256.Narrow(sum.GetLower(), sum.GetUpper()).CopyTo(block[frame..]);
            phase = (phase + Vector512<double>.Count * turn) % 1;
        }
        (partials, wanted) = (wanted, partials);
    }

    void AddBreath(Span<float> block, double time)
    {
        var before = breath;
        breath = force * tone.Breath * (1 + tone.Chiff * Math.Exp(-time / .035));
        dice.Spread(chances);
        var band = breathBand;
        for (var frame = 0; frame < Block; frame++)
            block[frame] += (float)(band.Run(chances[frame]) * double.Lerp(before, breath, (double)frame / Block) * 3);
        breathBand = band;
    }

    /// <summary>The share of its way that a value which takes these seconds goes in one block.</summary>
    static double Share(double seconds) => 1 - Math.Exp(-BlockSeconds / seconds);
}
