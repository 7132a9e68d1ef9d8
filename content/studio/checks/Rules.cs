/*
 * Decodes a finished recording and measures what a listener would get. The first broken rule
 * throws InvalidDataException, which Program reports under the sound's name.
 */
namespace Korvane.Studio;

enum SoundKind { Music, Short, Endless }

/// <summary>What every recording must keep to, as it comes back out of the codec.</summary>
static class Rules
{
    public static void Check(Recording recording, SoundKind kind)
    {
        var heard = Ogg.Decode(recording.Ogg);
        // The codec may add less than a fiftieth of a second but lose nothing. The surplus is cut
        // off, so that the checks of the end look at the true last frames.
        Require(heard.Length - recording.Frames is >= 0 and < Rate / 50, $"{recording.Frames} frames come back as {heard.Length}.");
        if (heard.Length > recording.Frames)
            heard = heard.Cut(0, recording.Frames);

        var peak = Decibels(Loudness.Peaks(heard).Max());
        Require(peak < -1, $"It peaks at {peak:0.0} dB.");
        if (kind != SoundKind.Endless)
        {
            Require(heard.Left.Take(100).Max(Math.Abs) < .05, "It begins with a click.");
            // A looping piece may end loud, because playback goes on at LoopStart.
            Require(recording.LoopStart is not null || heard.Left.TakeLast(50).Max(Math.Abs) < .01, "It ends with a click.");
        }
        if (kind == SoundKind.Music && Loudness.Whole(heard) is var loudness)
            Require(Math.Abs(loudness - Desk.MusicLufs) < .5, $"It has {loudness:0.0} LUFS.");
        // Compares the second before LoopStart with the last second, as both lead into the same
        // frame. LoopStart must therefore be at least one second in.
        if (recording.LoopStart is { } start && Likeness(heard.Left[(start - Rate)..start], heard.Left[^Rate..]) is var likeness)
            Require(likeness > .98, $"Its loop closes only to {likeness:0.000}.");
    }

    public static void Require(bool isKept, string otherwise)
    {
        if (!isKept)
            throw new InvalidDataException(otherwise);
    }

    /// <summary>1 for the same sound.</summary>
    static double Likeness(float[] first, float[] second) =>
        Product(first, second) / Math.Sqrt(Product(first, first) * Product(second, second));

    static double Product(float[] first, float[] second) => first.Zip(second, (one, other) => (double)one * other).Sum();
}
