namespace Korvane.Studio;

/// <summary>How somebody talks.</summary>
/// <param name="Pace">Syllables a second.</param>
/// <param name="Range">Half tones up and down.</param>
/// <param name="Size">The length of the throat; a grown man has 1, a child less.</param>
/// <param name="Drawl">How far vowels are drawn out.</param>
/// <param name="Tremble">In half tones.</param>
/// <param name="Press">How firmly the voice is pressed, from a whisper (0) to a shout (1).</param>
public sealed record Speaker(
    string Name, double Hertz, double Pace, double Range, double Size, double Breath, double Roughness, double Drawl, double Tremble,
    double Press)
{
    const double Lufs = -19;
    const float Quality = .5f;

    /// <summary>The written line, English or Japanese, as babble with its syllables, its pauses and its question mark.</summary>
    public Recording Say(string text, Mood mood)
    {
        var dice = new Dice(text.Sum(letter => (long)letter) + Name[0]);
        var sound = new Throat(this, mood, dice).Speak(new Utterance(this, mood, dice).Plan(SyllableReader.Read(text)));
        return Recording.Of(Desk.Finish(new Clip(sound, [.. sound]), Lufs), Quality, SoundKind.Short, isMono: true);
    }
}

/// <summary>What a line does to the voice: its pitch in half tones, the others as factors.</summary>
public sealed record Mood(double Pitch, double Range, double Pace, double Force, double Breath)
{
    public static Mood Parse(string name) => name switch
    {
        "calm" => new(0, 1, 1, 1, 1),
        "happy" => new(2, 1.4, 1.08, 1.1, 1),
        "angry" => new(1.5, 1.2, 1.1, 1.4, .6),
        "sad" => new(-1.5, .6, .8, .8, 1.7),
        "scared" => new(3.5, .8, 1.2, .85, 2),
        "proud" => new(-.5, 1.2, .88, 1.15, .8),
        _ => throw new FormatException($"There is no mood called {name}."),
    };
}
