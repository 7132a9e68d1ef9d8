namespace Korvane.Studio;

readonly record struct Resonance(double Hertz, double Decibels, double Octaves);

/// <summary>
/// Everything that holds a tone: reeds, winds, bows, voices. A sum of partials whose loudness follows the player's force and the
/// resonances of the body, so that vibrato makes the colour shimmer as it does in wood.
/// </summary>
sealed record Tone : Instrument
{
    /// <summary>A longer gap than this between two notes ends a phrase.</summary>
    const int BreathFrames = 900;

    /// <summary>Decibels that the partials fall in an octave when it is played loud.</summary>
    public double Tilt { get; init; } = 8;

    /// <summary>How much more they fall when it is played softly.</summary>
    public double SoftTilt { get; init; } = 6;

    /// <summary>Decibels by which the even partials are weaker.</summary>
    public double Hollowness { get; init; }

    public double TopHertz { get; init; } = 9000;
    public Resonance[] Body { get; init; } = [];
    public double AttackSeconds { get; init; } = .05;
    public double ReleaseSeconds { get; init; } = .09;
    public double GlideSeconds { get; init; } = .012;

    /// <summary>The share of force that is lost where the tongue or the bow turns.</summary>
    public double Dip { get; init; } = .4;

    /// <summary>The share by which long notes grow.</summary>
    public double Swell { get; init; } = .15;

    /// <summary>Half tones from below which a phrase begins.</summary>
    public double Scoop { get; init; }

    public double VibratoCents { get; init; } = 14;
    public double VibratoHertz { get; init; } = 5.3;
    public double DriftCents { get; init; } = 3;

    /// <summary>The noise of air or bow.</summary>
    public double Breath { get; init; } = .02;

    public double BreathHertz { get; init; } = 2500;

    /// <summary>How much more of that noise there is as a note starts.</summary>
    public double Chiff { get; init; } = 2;

    /// <summary>One sound for each, so many cents out of tune.</summary>
    public double[] Reeds { get; init; } = [0];

    /// <summary>How far apart the reeds stand.</summary>
    public double Width { get; init; } = .35;

    /// <summary>Seconds by which one of them may be late.</summary>
    public double Looseness { get; init; }

    protected override void Play(Clip clip, IReadOnlyList<Note> notes)
    {
        var colour = new ToneColour(this);
        foreach (var phrase in notes.GroupBy(note => note.Voice).SelectMany(Phrases))
        {
            Reed[] reeds =
            [
                .. Reeds.Select((cents, index) => new Reed(
                    this, colour, phrase, cents, Reeds.Length == 1 ? 0 : Width * (2.0 * index / (Reeds.Length - 1) - 1),
                    new Dice(phrase[0].Seed * 16 + index))),
            ];
            var end = phrase[^1].End + Frames(ReleaseSeconds * 6 + .05);

            // Side by side, since a whole piece does not stay close to the processor.
            for (var at = phrase[0].At; at <= end - Reed.Block; at += Reed.Block)
            {
                foreach (var reed in reeds)
                    reed.Play(clip, at);
            }
        }
    }

    static List<List<Note>> Phrases(IEnumerable<Note> voice)
    {
        var phrases = new List<List<Note>>();
        foreach (var note in voice)
        {
            if (phrases is [] || note.IsFresh || note.At - phrases[^1][^1].End > BreathFrames)
                phrases.Add([]);
            phrases[^1].Add(note);
        }
        return phrases;
    }
}
