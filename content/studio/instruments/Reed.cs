using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>One reed, string or throat of a <see cref="Tone"/>, through one phrase. Force, pitch and colour move once a block.</summary>
sealed class Reed(Tone tone, ToneColour colour, List<Note> phrase, double cents, double pan, Dice dice)
{
    public const int Block = 64;

    const double BlockSeconds = (double)Block / Rate;

    readonly float[] block = new float[Block];
    float[] partials = new float[ToneColour.MostPartials];
    float[] wanted = new float[ToneColour.MostPartials];
    readonly double[] unrest = new double[ToneColour.MostPartials];
    readonly double[] chances = new double[Block];
    readonly int late = Frames(tone.Looseness * dice.Next());
    double phase = dice.Next();
    double vibratoPhase = dice.Next();
    readonly double vibratoHertz = tone.VibratoHertz * (1 + dice.Spread(.06));
    Filter breathBand = Filter.Band(tone.BreathHertz, .8);
    double pitch = phrase[0].Pitch - tone.Scoop;
    double force, wander, drift, evenness, wantedEvenness, breath;
    int index;

    /// <summary>Plays the next block, which begins at this frame.</summary>
    public void Play(Clip clip, int at)
    {
        for (; index + 1 < phrase.Count && at >= phrase[index + 1].At; index++)
            wantedEvenness = 0;
        var (note, time) = (phrase[index], Seconds(at - phrase[index].At));
        FollowForce(at >= phrase[^1].End ? 0 : ForceOf(note, time, isSlurred: index > 0));
        var hertz = FollowPitch(note, time);
        SoundPartials(hertz, FollowColour(note, hertz));
        AddBreath(time);
        clip.Add(block, at + late, 1 / Math.Sqrt(tone.Reeds.Length), pan);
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
            wanted[partial] *= (float)(force * evenness * (1 + 1.6 * unrest[partial]));
        }
        return count;
    }

    /// <summary>
    /// Sixteen frames at once. Each partial's sine follows from those two and four below it, the odd ones beside the even ones.
    /// </summary>
    void SoundPartials(double hertz, int count)
    {
        var angle = (float)(Math.Tau * hertz / Rate);
        var (sine, cosine) = Vector512.SinCos(Vector512.CreateSequence((float)(Math.Tau * phase), angle));
        var (sineOn, cosineOn) = MathF.SinCos(Vector512<float>.Count * angle);
        for (var frame = 0; frame < Block; frame += Vector512<float>.Count)
        {
            var odd = sine;
            var (even, twice) = (2 * cosine * odd, 4 * cosine * cosine - Vector512.Create(2f));
            var (oddBelow, evenBelow, before, after) = (-odd, Vector512<float>.Zero, Vector512<float>.Zero, Vector512<float>.Zero);
            for (var partial = 0; partial < count; partial += 2)
            {
                before += odd * partials[partial] + even * partials[partial + 1];
                after += odd * wanted[partial] + even * wanted[partial + 1];
                (oddBelow, odd) = (odd, twice * odd - oddBelow);
                (evenBelow, even) = (even, twice * even - evenBelow);
            }
            (before + (after - before) * Vector512.CreateSequence((float)frame / Block, 1f / Block)).CopyTo(block, frame);
            (sine, cosine) = (sine * cosineOn + cosine * sineOn, cosine * cosineOn - sine * sineOn);
        }
        phase = (phase + Block * hertz / Rate) % 1;
        (partials, wanted) = (wanted, partials);
    }

    void AddBreath(double time)
    {
        dice.Spread(chances);
        var wantedBreath = force * tone.Breath * (1 + tone.Chiff * Math.Exp(-time / .035)) * 3;
        var (band, step) = (breathBand, (wantedBreath - breath) / Block);
        for (var frame = 0; frame < Block; frame++)
            block[frame] += (float)(band.Run(chances[frame]) * (breath + step * frame));
        breath = wantedBreath;
        breathBand = band;
    }

    /// <summary>The share of its way that a value which takes these seconds goes in one block.</summary>
    static double Share(double seconds) => 1 - Math.Exp(-BlockSeconds / seconds);
}
