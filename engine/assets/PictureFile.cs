using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The format of a built picture: its pixels per unit, its nine-slice border, and the encoded image.</summary>
public static class PictureFile
{
    /// <param name="border">Left, top, right and bottom, in units.</param>
    public static byte[] Write(byte[] encodedImage, float pixelsPerUnit = 1, Vector4 border = default)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        foreach (var number in (ReadOnlySpan<float>)[pixelsPerUnit, border.X, border.Y, border.Z, border.W])
            writer.Write(number);
        writer.Write(encodedImage);
        return stream.ToArray();
    }

    internal static SKImage Read(string name, byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        var pixelsPerUnit = reader.ReadSingle();
        var border = new Vector4(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
        using var encoded = SKImage.FromEncodedData(bytes.AsSpan((int)reader.BaseStream.Position))
            ?? throw new InvalidDataException($"The picture {name} cannot be read.");
        // Decoded here, on the loading thread, rather than in the frame that first draws it.
        return encoded.ToRasterImage(ensurePixelData: true);
    }
}
