using SkiaSharp;

namespace Korvane.Engine;

/// <summary>How a colour deepens and lightens. Shadows lean to plum and lights to lantern yellow; there is no black and no grey.</summary>
public static class Pigment
{
    public static readonly SKColor Ink = new(0x3B, 0x21, 0x45);

    internal static readonly SKColor Paper = new(0xFF, 0xF3, 0xDA);

    public static SKColor Mix(SKColor from, SKColor to, float share) => new(
        (byte)float.Lerp(from.Red, to.Red, share), (byte)float.Lerp(from.Green, to.Green, share),
        (byte)float.Lerp(from.Blue, to.Blue, share), from.Alpha);

    /// <summary>The outline that goes with a colour.</summary>
    public static SKColor Line(SKColor color) =>
        Mix(Shift(color, 6, -Math.Clamp(Lightness(color) * .42f, 10, 30)), new SKColor(0x4A, 0x22, 0x45), .38f);

    public static SKColor Shade(SKColor color) =>
        Mix(Shift(color, 4, -Math.Min(17, Lightness(color) * .33f)), new SKColor(0x5B, 0x3A, 0x78), .22f);

    public static SKColor Light(SKColor color) => Mix(Shift(color, 0, 9), new SKColor(0xFF, 0xD9, 0xA0), .26f);

    static float Lightness(SKColor color)
    {
        color.ToHsl(out _, out _, out var lightness);
        return lightness;
    }

    static SKColor Shift(SKColor color, float moreSaturation, float moreLightness)
    {
        color.ToHsl(out var hue, out var saturation, out var lightness);
        return SKColor.FromHsl(
            hue, Math.Clamp(saturation + moreSaturation, 0, 100), Math.Clamp(lightness + moreLightness, 0, 100), color.Alpha);
    }
}
