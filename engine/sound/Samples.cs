using NVorbis;

namespace Korvane.Engine;

/// <summary>
/// A recording that a pool thread decodes from its beginning, far faster than it plays. Holding all of it makes loops and start times
/// exact to the frame, which seeking in an Ogg stream is not.
/// </summary>
sealed class Samples
{
    const int FramesAtOnce = 2048;

    short[] values = [];
    long frames;
    volatile bool hasFailed;

    public Samples(long length, Func<byte[]> readOgg) => Job.Run(() => TryDecode(length, readOgg));

    /// <summary>How far it can be read by now.</summary>
    public long Frames => Volatile.Read(ref frames);

    public bool HasFailed => hasFailed;

    public Vector2 this[long frame] => new Vector2(values[frame * Mixer.Channels], values[frame * Mixer.Channels + 1]) / short.MaxValue;

    bool TryDecode(long length, Func<byte[]> readOgg)
    {
        try
        {
            Decode(length, readOgg());
        }
        catch (Exception exception)
        {
            // The decoder answers damaged data with exceptions of many kinds.
            Log.Warning($"A sound cannot be decoded: {exception.Message}");
            hasFailed = true;
        }
        return !hasFailed;
    }

    void Decode(long length, byte[] ogg)
    {
        using var reader = new VorbisReader(new MemoryStream(ogg));
        if (reader.Channels > Mixer.Channels || reader.SampleRate != Mixer.SampleRate)
            throw new InvalidDataException($"It has {reader.Channels} channels at {reader.SampleRate} Hz.");

        values = new short[length * Mixer.Channels];
        var (block, copies) = (new float[FramesAtOnce * reader.Channels], Mixer.Channels / reader.Channels);
        for (var filled = 0; reader.ReadSamples(block, 0, Math.Min(block.Length, (values.Length - filled) / copies)) is > 0 and var count;)
        {
            foreach (var value in block.AsSpan(0, count))
            {
                for (var copy = 0; copy < copies; copy++)
                    values[filled++] = (short)(value * short.MaxValue);
            }
            Volatile.Write(ref frames, filled / Mixer.Channels);
        }
        Volatile.Write(ref frames, length);
    }
}
