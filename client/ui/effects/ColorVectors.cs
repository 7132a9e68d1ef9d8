using SkiaSharp;

namespace Pellox.Common;

/// <summary>Colours as four numbers from 0 to 1, which may leave that range while they are mixed.</summary>
static class ColorVectors
{
    public static Vector4 ToVector(this SKColor color) => new Vector4(color.Red, color.Green, color.Blue, color.Alpha) / 255;

    public static SKColor ToColor(this Vector4 color)
    {
        var bytes = Vector4.Round(Vector4.Clamp(color, Vector4.Zero, Vector4.One) * 255);
        return new((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z, (byte)bytes.W);
    }
}
