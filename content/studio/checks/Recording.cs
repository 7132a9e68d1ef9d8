namespace Korvane.Studio;

/// <summary>A finished sound that has passed the studio's checks: Ogg Vorbis at 44.1 kHz.</summary>
/// <param name="LoopStart">The frame that follows its last one; none if it ends there.</param>
public sealed record Recording(byte[] Ogg, int Frames, int? LoopStart)
{
    public static Recording FromBytes(byte[] bytes) =>
        new(bytes[8..], BitConverter.ToInt32(bytes), BitConverter.ToInt32(bytes, 4) is >= 0 and var start ? start : null);

    public byte[] ToBytes() => [.. BitConverter.GetBytes(Frames), .. BitConverter.GetBytes(LoopStart ?? -1), .. Ogg];

    internal static Recording Of(Clip clip, float quality, SoundKind kind, int? loopStart = null, bool isMono = false)
    {
        var recording = new Recording(Studio.Ogg.Encode(clip, quality, isMono), clip.Length, loopStart);
        Rules.Check(recording, kind);
        return recording;
    }
}
