using System.Buffers;

namespace Korvane.Studio;

/// <summary>
/// Plucked strings: a short push runs round a loop as long as the string and loses a little on each turn (extended Karplus-Strong).
/// Each string swings in two directions that die away at different speeds.
/// </summary>
sealed record Pluck : Instrument
{
    const double MiddleHertz = 220;

    /// <summary>Of the A below the middle C.</summary>
    public double RingSeconds { get; init; } = 3;

    /// <summary>Of its partials around 3 kHz.</summary>
    public double BrightSeconds { get; init; } = .5;

    /// <summary>After the hand has stopped it.</summary>
    public double DampSeconds { get; init; } = .09;

    /// <summary>Where along the string it is plucked.</summary>
    public double Place { get; init; } = .18;

    public double FingerNoise { get; init; } = .25;

    /// <summary>How high the push of the softest note reaches, and that of the hardest.</summary>
    public (double Soft, double Hard) PushHertz { get; init; } = (900, 4200);

    /// <summary>One string for each, so many cents out of tune.</summary>
    public double[] Strings { get; init; } = [0];

    protected override void Play(Clip clip, IReadOnlyList<Note> notes)
    {
        foreach (var note in notes)
        {
            var (dice, level) = (new Dice(note.Seed), Math.Pow(note.Level, 1.3) / Math.Sqrt(Strings.Length));
            foreach (var cents in Strings)
            {
                AddSwing(clip, note, cents, RingSeconds, level, .1, dice);
                AddSwing(clip, note, cents + 1.1, RingSeconds * .35, level * .5, .3, dice);
            }
        }
    }

    void AddSwing(Clip clip, Note note, double cents, double ringSeconds, double level, double width, Dice dice)
    {
        var hertz = Hertz(note.Pitch + cents / 100);
        ringSeconds *= Math.Pow(MiddleHertz / hertz, .55);
        var kept = KeptPerTurn(hertz, ringSeconds);
        var dullness =
            Dullness(hertz, KeptPerTurn(hertz, Math.Min(BrightSeconds * Math.Pow(MiddleHertz / hertz, .2), ringSeconds * .6)) / kept);
        var (loopFrames, tuning) = Tune(hertz, dullness);

        var frames = Math.Min(note.Length, Frames(ringSeconds * 1.1)) + Frames(DampSeconds * 5);
        var (borrowed, push) = (ArrayPool<float>.Shared.Rent(frames), Push(note, hertz, loopFrames, dice));
        var sound = borrowed.AsSpan(0, frames);
        push.CopyTo(sound);
        sound[push.Length..].Clear();
        Ring(sound, loopFrames, kept, dullness, tuning);
        var (fade, damping) = (1.0, Damping(DampSeconds));
        for (var frame = note.Length + 1; frame < sound.Length; frame++)
            sound[frame] *= (float)(fade *= damping);
        clip.Add(sound, note.At, level, dice.Spread(width));
        ArrayPool<float>.Shared.Return(borrowed);
    }

    /// <summary>Each place is what was there a turn ago, a little weaker and duller.</summary>
    static void Ring(Span<float> sound, int loopFrames, double kept, double dullness, double tuning)
    {
        double dulled = 0, tuned = 0;
        for (var frame = loopFrames; frame < sound.Length; frame++)
        {
            var dulledBefore = dulled;
            dulled = (1 - dullness) * sound[frame - loopFrames] + dullness * dulled;
            tuned = tuning * dulled + dulledBefore - tuning * tuned;
            sound[frame] += (float)(kept * tuned);
        }
    }

    /// <summary>Out on one side of the finger, back on the other, and duller for soft notes.</summary>
    float[] Push(Note note, double hertz, int loopFrames, Dice dice)
    {
        var (push, back) = (new float[loopFrames + 1], Math.Max(1, (int)(loopFrames * Place)));
        var skin =
            Filter.Low(PushHertz.Soft * Math.Pow(PushHertz.Hard / PushHertz.Soft, note.Level) * Math.Pow(hertz / MiddleHertz, .3), .6);
        for (var frame = 0; frame < push.Length; frame++)
        {
            var (kick, noise) = (frame == 0 ? 8 : frame == back ? -8 : 0, dice.Spread(frame < loopFrames ? FingerNoise : 0));
            push[frame] = (float)(skin.Run(kick + noise) * Math.Pow(hertz / MiddleHertz, -.25));
        }
        return push;
    }

    static double KeptPerTurn(double hertz, double ringSeconds) => Math.Pow(10, -3 / (hertz * ringSeconds));

    /// <summary>The pole of the filter that leaves this share of the high partials on each turn.</summary>
    static double Dullness(double hertz, double highShare)
    {
        var square = highShare * highShare;
        var middle = (1 - square * Math.Cos(Math.Tau * Math.Max(3000, hertz * 5) / Rate)) / (1 - square);
        return middle - Math.Sqrt(Math.Max(0, middle * middle - 1));
    }

    /// <summary>The loop in whole frames, less what dulling delays, and the all-pass that makes up the fraction.</summary>
    static (int LoopFrames, double Tuning) Tune(double hertz, double dullness)
    {
        var angle = Math.Tau * hertz / Rate;
        var exact = Rate / hertz - Math.Atan2(dullness * Math.Sin(angle), 1 - dullness * Math.Cos(angle)) / angle;
        var whole = (int)(exact - .4);
        var fraction = exact - whole;
        return (whole, Math.Sin((1 - fraction) * angle / 2) / Math.Sin((1 + fraction) * angle / 2));
    }
}
