namespace Korvane.Studio;

/// <summary>Bars, tines and bells: a few partials that each die away at their own speed, and the knock of the mallet.</summary>
sealed record Struck : Instrument
{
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
            var shorter = Math.Pow(523 / hertz, Fall);
            var sound =
                new float[Math.Min(note.Length + Frames(DampSeconds * 4), Frames(Modes.Max(mode => mode.RingSeconds) * shorter * 1.2))];
            foreach (var (ratio, level, ringSeconds) in Modes)
            {
                var force = level * Math.Pow(note.Level, 1 + .35 * Math.Log2(Math.Max(1, ratio)));
                AddPartial(sound, hertz * ratio * (1 + dice.Spread(.0006)), force, ringSeconds * shorter);
            }
            AddKnock(sound, note.Level, dice);

            var (fade, damping) = (1.0, Damping(DampSeconds));
            for (var frame = note.Length; frame < sound.Length; frame++)
                sound[frame] *= (float)(fade *= damping);
            clip.Add(sound, note.At, 1, dice.Spread(.12));
        }
    }

    /// <summary>A dying sine, each sample made of the two before it.</summary>
    static void AddPartial(float[] sound, double hertz, double force, double ringSeconds)
    {
        if (hertz > HighestHertz)
            return;
        var (angle, kept) = (Math.Tau * hertz / Rate, Math.Exp(-6.9 / (ringSeconds * Rate)));
        var (last, beforeLast) = (Math.Sin(-angle) * force / kept, Math.Sin(-2 * angle) * force / (kept * kept));
        var turn = 2 * kept * Math.Cos(angle);
        foreach (ref var sample in sound.AsSpan())
        {
            (beforeLast, last) = (last, turn * last - kept * kept * beforeLast);
            sample += (float)last;
        }
    }

    void AddKnock(float[] sound, double level, Dice dice)
    {
        var band = Filter.Band(KnockHertz, .8);
        for (var frame = 0; frame < Math.Min(sound.Length, Frames(KnockSeconds * 7)); frame++)
            sound[frame] += (float)(band.Run(dice.Spread()) * Knock * level * 3 * Math.Exp(-Seconds(frame) / KnockSeconds));
    }
}
