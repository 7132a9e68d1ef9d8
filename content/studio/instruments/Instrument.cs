namespace Korvane.Studio;

/// <summary>One note as it will be sounded. Notes of the same voice that touch are one breath or one bow.</summary>
/// <param name="At">In frames, like <paramref name="Length"/>.</param>
/// <param name="Seed">Keeps a repeated loop the same to the sample.</param>
/// <param name="IsFresh">Begins a new breath in any case.</param>
readonly record struct Note(int At, int Length, double Pitch, double Level, int Voice, long Seed, bool IsFresh = false, char Drum = ' ')
{
    public int End => At + Length;
}

abstract record Instrument
{
    /// <summary>Above this no partial is worth its time.</summary>
    public const double HighestHertz = 15000;

    public SoundBox? Box { get; init; }

    /// <param name="clip">An empty one.</param>
    public void Record(Clip clip, IReadOnlyList<Note> notes)
    {
        Play(clip, notes);
        if (Box?.Response() is { } wood)
            Fourier.Convolve(clip, new(wood, wood));
    }

    protected abstract void Play(Clip clip, IReadOnlyList<Note> notes);

    /// <summary>What is left after one frame of a sound that a hand stops within these seconds.</summary>
    protected static double Damping(double seconds) => Math.Exp(-2.3 / (seconds * Rate));
}

/// <summary>Wood around a sound, ringing between two pitches.</summary>
/// <param name="Share">How much of it is heard.</param>
/// <param name="Seed">Which piece of wood; each was picked as the evenest of 400.</param>
sealed record SoundBox(double LowHertz, double HighHertz, double Share, int Seed)
{
    const int Modes = 36;

    public float[] Response()
    {
        var (dice, response) = (new Dice(Seed), new float[2600]);
        for (var mode = 0; mode < Modes; mode++)
        {
            var hertz = LowHertz * Math.Pow(HighHertz / LowHertz, (mode + dice.Spread(.4)) / (Modes - 1));
            var ringFrames = .035 * Math.Pow(hertz / 200, -.45) * Rate;
            var (level, phase) = (dice.Sign() * Share * .012 * Math.Pow(hertz / 300, -.2), dice.Next() * 6.28);
            for (var frame = 0; frame < response.Length; frame++)
            {
                var decay = Math.Exp(-frame / ringFrames) * (1 - (double)frame / response.Length);
                response[frame] += (float)(level * decay * Math.Sin(Math.Tau * hertz * frame / Rate + phase));
            }
        }
        response[0] += 1;
        return response;
    }
}
