using NVorbis;
using OggVorbisEncoder;

namespace Korvane.Studio;

/// <summary>Always in stereo: this encoder's mono files cannot be read at some qualities, and save only a tenth.</summary>
static class Ogg
{
    const int BlockFrames = 4096;

    /// <summary>The encoder swallows its first half block.</summary>
    const int LostFrames = 1024;

    /// <summary>The encoder's tables are shared while it sets up: two at once end in broken files.</summary>
    static readonly Lock Setup = new();

    /// <param name="quality">Up to 0.5. Beyond that this encoder garbles what it is given.</param>
    public static byte[] Encode(Clip clip, float quality)
    {
        var (pages, file) = (new OggStream(1), new MemoryStream());
        var encoder = Begin(pages, quality);
        WritePages(all: true);
        encoder.WriteData([new float[LostFrames], new float[LostFrames]], LostFrames);
        for (var at = 0; at < clip.Length; at += BlockFrames)
        {
            encoder.WriteData(clip.Sides, Math.Min(BlockFrames, clip.Length - at), at);
            WritePackets();
        }
        encoder.WriteEndOfStream();
        WritePackets();
        WritePages(all: true);
        return file.ToArray();

        void WritePackets()
        {
            while (!pages.Finished && encoder.PacketOut(out var packet))
            {
                pages.PacketIn(packet);
                WritePages(all: false);
            }
        }

        void WritePages(bool all)
        {
            while (pages.PageOut(out var page, all))
            {
                file.Write(page.Header);
                file.Write(page.Body);
            }
        }
    }

    public static Clip Decode(byte[] ogg)
    {
        using var reader = new VorbisReader(new MemoryStream(ogg));
        var samples = new float[2 * reader.TotalSamples];
        var clip = new Clip(reader.ReadSamples(samples, 0, samples.Length) / 2);
        for (var frame = 0; frame < clip.Length; frame++)
            (clip.Left[frame], clip.Right[frame]) = (samples[2 * frame], samples[2 * frame + 1]);
        return clip;
    }

    static ProcessingState Begin(OggStream pages, float quality)
    {
        lock (Setup)
        {
            var format = VorbisInfo.InitVariableBitRate(2, Rate, quality);
            pages.PacketIn(HeaderPacketBuilder.BuildInfoPacket(format));
            pages.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
            pages.PacketIn(HeaderPacketBuilder.BuildBooksPacket(format));
            return ProcessingState.Create(format);
        }
    }
}
