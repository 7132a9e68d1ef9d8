/*
 * Turns clips into Ogg Vorbis bytes in memory and back. Encode feeds the encoder block by block,
 * and its packets go into pages that are written out as they fill. Begin prepares the encoder and
 * queues the three header packets before any sound. Decode gives a stereo clip whatever the number
 * of channels.
 */
using NVorbis;
using OggVorbisEncoder;

namespace Korvane.Studio;

static class Ogg
{
    const int BlockFrames = 4096;

    /// <summary>The encoder swallows its first half block.</summary>
    const int LostFrames = 1024;

    /// <summary>The encoder's tables are shared while it sets up: two at once end in broken files.</summary>
    static readonly Lock Setup = new();

    /// <param name="quality">Up to 0.5: beyond that this encoder garbles what it is given. Mono has to have 0.5, 0.1 or 0.</param>
    public static byte[] Encode(Clip clip, float quality, bool isMono = false)
    {
        var (pages, file, sides) = (new OggStream(1), new MemoryStream(), isMono ? [clip.Left] : clip.Sides);
        var encoder = Begin(pages, sides.Length, quality);
        // Forces the headers out now, since Vorbis wants the sound to begin on a fresh page.
        WritePages(all: true);
        // This silence is what the encoder swallows, so the clip's own beginning survives.
        encoder.WriteData(Array.ConvertAll(sides, _ => new float[LostFrames]), LostFrames);
        for (var at = 0; at < clip.Length; at += BlockFrames)
        {
            // The last block may be shorter: 10000 frames go in as 4096, 4096 and 1808.
            encoder.WriteData(sides, Math.Min(BlockFrames, clip.Length - at), at);
            WritePackets();
        }
        // The end mark lets the encoder release its last packets, so they are drained once more
        // and the partly filled page is forced out.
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
        var samples = new float[reader.Channels * reader.TotalSamples];
        // The reader counts single samples, so dividing by the channels gives frames, and the clip
        // is as long as what was really read.
        var clip = new Clip(reader.ReadSamples(samples, 0, samples.Length) / reader.Channels);
        // In mono both indices are the same, so both sides get the one channel; in stereo they are
        // neighbours.
        for (int frame = 0, at = 0; frame < clip.Length; frame++, at += reader.Channels)
            (clip.Left[frame], clip.Right[frame]) = (samples[at], samples[at + reader.Channels - 1]);
        return clip;
    }

    static ProcessingState Begin(OggStream pages, int channels, float quality)
    {
        lock (Setup)
        {
            // Vorbis fixes this order of headers: info, comments, then books.
            var format = VorbisInfo.InitVariableBitRate(channels, Rate, quality);
            pages.PacketIn(HeaderPacketBuilder.BuildInfoPacket(format));
            pages.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
            pages.PacketIn(HeaderPacketBuilder.BuildBooksPacket(format));
            return ProcessingState.Create(format);
        }
    }
}
