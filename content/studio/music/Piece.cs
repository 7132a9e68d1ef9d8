namespace Korvane.Studio;

/// <summary>From a score to finished music: play, bring each part to its loudness, place it, add the room, master.</summary>
public static class Piece
{
    const double TuneLufs = -20;
    const float Quality = .5f;

    /// <exception cref="FormatException">The score has a mistake.</exception>
    /// <exception cref="InvalidDataException">The result breaks one of the studio's rules.</exception>
    public static Recording Record(string name, string scoreText)
    {
        var score = ScoreReader.Read(name, scoreText);
        var performance = new Performance(score);
        var (mix, room, masking) = (new Clip(performance.Length), new Clip(performance.Length), new TuneMasking(performance.Length));
        var sound = new Clip(performance.Length);
        foreach (var part in score.Parts)
        {
            sound.Clear();
            part.Player.Record(sound, performance.NotesOf(part));
            Room.Place(sound, Gain(TuneLufs + part.Get("vol", 0) - Loudness.Whole(sound)), part.Get("pan", 0), part.Far);
            mix.Add(sound, gain: 1 - .35 * part.Far);
            room.Add(sound, gain: .25 + .75 * part.Far);
            masking.Listen(sound, part.IsLead);
        }
        masking.Check();

        Room.Reverberate(room, score.RoomSize);
        mix.Add(room, gain: Gain(Loudness.Whole(mix) - Loudness.Whole(room) - 17 + 6 * score.RoomSize));
        Desk.Colour(mix);
        if (performance.LoopStart is not null)
            Desk.Ride(mix, .35);
        Desk.Master(mix);
        ShapeEnd(mix, performance.LoopStart);
        return Recording.Of(mix, Quality, SoundKind.Music, performance.LoopStart);
    }

    /// <summary>What a teacher of harmony would mark in the score. Some of it is meant, so nothing fails for it.</summary>
    public static IEnumerable<string> Remarks(string name, string scoreText) =>
        new HarmonyCritic(ScoreReader.Read(name, scoreText)).Remarks();

    /// <summary>Goes over into what precedes the loop's start, so that the jump back joins like to like; or else into silence.</summary>
    static void ShapeEnd(Clip mix, int? loopStart)
    {
        var frames = Frames(loopStart is null ? 1.5 : .04);
        foreach (var side in mix.Sides)
        {
            for (var fromEnd = 1; fromEnd <= frames; fromEnd++)
                side[^fromEnd] = float.Lerp(loopStart is { } start ? side[start - fromEnd] : 0, side[^fromEnd], (fromEnd - 1f) / frames);
        }
    }
}
