namespace Korvane.Painter;

/// <summary>A file of pictures that each cover a part of the whole, so that no time goes into packing and reading what is empty.</summary>
static class Webp
{
    const int HeaderLength = 12, ChunkHeaderLength = 8;

    public static byte[] Write(int width, int height, IEnumerable<Frame> frames)
    {
        const int Animated = 2, Transparent = 16, KeepsWhatIsBelow = 0;
        using var chunks = new MemoryStream();
        var writer = new BinaryWriter(chunks);
        writer.Write("WEBPVP8X"u8);
        writer.Write(10);
        writer.Write(Animated | Transparent);
        WriteThreeBytes(width - 1);
        WriteThreeBytes(height - 1);
        writer.Write("ANIM"u8);
        writer.Write(6);
        writer.Write(new byte[6]);
        foreach (var (area, data, milliseconds) in frames)
        {
            writer.Write("ANMF"u8);
            writer.Write(16 + data.Length);
            // Places are counted in pairs of pixels.
            foreach (var number in new[] { area.Left / 2, area.Top / 2, area.Width - 1, area.Height - 1, milliseconds })
                WriteThreeBytes(number);
            writer.Write((byte)KeepsWhatIsBelow);
            writer.Write(data);
        }
        return [.. "RIFF"u8, .. BitConverter.GetBytes((int)chunks.Length), .. chunks.ToArray()];

        void WriteThreeBytes(int number) => writer.Write(BitConverter.GetBytes(number).AsSpan(0, 3));
    }

    /// <param name="Data">The chunks of a single picture, without the file around them.</param>
    public sealed record Frame(SKRectI Area, byte[] Data, int Milliseconds)
    {
        public static Frame Of(SKBitmap picture, SKRectI area, int quality, int milliseconds = 0)
        {
            // A picture has at least one pixel, even if nothing is painted.
            area = new(area.Left & ~1, area.Top & ~1, Math.Max(area.Right, 1), Math.Max(area.Bottom, 1));
            using var whole = picture.PeekPixels();
            using var part = whole.ExtractSubset(area)!;
            using var file = part.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, quality))!;
            var chunks = file.AsSpan()[HeaderLength..];
            if (chunks.StartsWith("VP8X"u8))
                chunks = chunks[(ChunkHeaderLength + BitConverter.ToInt32(chunks[4..]))..];
            return new(area, chunks.ToArray(), milliseconds);
        }
    }
}
