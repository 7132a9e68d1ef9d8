namespace Korvane.Studio;

/// <summary>A short sound, written as one line: "name loudness room [loop seconds] : layer | layer".</summary>
public sealed record Effect(string Name, string Line)
{
    const double LongestSeconds = 9;
    const float Quality = .4f;

    public static List<Effect> ReadAll(string text) =>
    [
        .. text.Split('\n', StringSplitOptions.TrimEntries).Where(line => line is [not '#', ..])
            .Select(line => string.Join(' ', line.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
            .Select(line => new Effect(line.Split(' ')[0], line)),
    ];

    /// <summary>It is made to be repeated: a gauge that fills, or the weather.</summary>
    public bool IsEndless => Line.Split(" : ")[0].Contains(" loop ");

    /// <exception cref="FormatException">The line has a mistake.</exception>
    /// <exception cref="InvalidDataException">The result breaks one of the studio's rules.</exception>
    public Recording Record()
    {
        if (Line.Split(" : ") is not [var head, var layers] || head.Split(' ') is not [_, var loudness, var room, .. var rest])
            throw new FormatException($"Cannot read the effect {Name}.");
        var sound = Mix(layers.Split(" | "), Number(room));
        if (rest is not ["loop", var seconds])
            return Recording.Of(Desk.Finish(sound, Number(loudness)), Quality, SoundKind.Short);

        // What rings on past the end is heard at the beginning of the next round.
        var round = new Clip(Frames(Number(seconds)));
        for (var at = 0; at < sound.Length; at += round.Length)
            round.Add(sound, -at);
        Desk.LevelShort(round, Number(loudness));
        return Recording.Of(round, Quality, SoundKind.Endless);
    }

    Clip Mix(string[] layers, double room)
    {
        var (sound, seed) = (new Clip(Frames(LongestSeconds)), Name.Sum(letter => letter * 37L));
        foreach (var layer in layers)
            new EffectLayer(layer.Split(' '), ++seed).AddTo(sound);
        if (room == 0)
            return sound;

        var size = .3 + room * .7;
        var answer = sound.Cut(0, Math.Min(sound.Length, sound.HeardLength + Frames(Room.RingSeconds(size))));
        Room.Reverberate(answer, size);
        answer.Amplify(Gain(-19 + 11 * room));
        answer.Add(sound);
        return answer;
    }
}
