using System.Runtime.InteropServices;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The format of a built picture: its pixels per unit, its nine-slice border, and the encoded image.</summary>
public static class PictureFile
{
    const int HeaderSize = 5 * sizeof(float);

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

    internal static Sprite Read(string name, byte[] bytes)
    {
        var header = MemoryMarshal.Cast<byte, float>(bytes.AsSpan(0, HeaderSize));
        var scale = header[0];
        return new Sprite(() => SKImage.FromEncodedData(bytes.AsSpan(HeaderSize)))
        {
            Name = name,
            PixelsPerUnit = scale,
            Border = new Edges(header[1] * scale, header[2] * scale, header[3] * scale, header[4] * scale),
        };
    }
}
