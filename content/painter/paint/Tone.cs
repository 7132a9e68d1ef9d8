/*
 * Derives colours from others, mostly in two steps: Shift changes them in HSL, then Mix pulls them
 * towards a fixed pigment. Both keep the alpha of the colour they start from.
 */
namespace Korvane.Painter;

/// <summary>Mixing colours.</summary>
static class Tone
{
    public static SKColor Hex(string text) => SKColor.Parse(text);

    public static SKColor Mix(SKColor from, SKColor to, float amount)
    {
        // For an amount from 0 to 1; the cast cuts off fractions. From 100 to 200 at .38 gives
        // 138.
        byte Between(byte start, byte end) => (byte)(start + (end - start) * amount);
        return new(Between(from.Red, to.Red), Between(from.Green, to.Green), Between(from.Blue, to.Blue), from.Alpha);
    }

    public static SKColor Shift(SKColor colour, float hue, float saturation, float lightness)
    {
        colour.ToHsl(out float h, out float s, out float l);
        // Adding 360 keeps a lowered hue positive: 10 − 30 becomes 340.
        return SKColor.FromHsl((h + hue + 360) % 360, Math.Clamp(s + saturation, 0, 100), Math.Clamp(l + lightness, 0, 100), colour.Alpha);
    }

    /// <summary>The outline of a colour: the same pigment, deeper, leaned towards plum.</summary>
    public static SKColor Contour(SKColor colour) =>
        Mix(Shift(colour, 0, 6, -Math.Clamp(Lightness(colour) * .42f, 10, 30)), new SKColor(0xFF4A2245), .38f);

    /// <summary>
    /// Takes a third of the lightness but at most 17, so pale colours don't turn muddy: 30 loses
    /// 9.9, 80 loses 17.
    /// </summary>
    public static SKColor Shade(SKColor colour) =>
        Mix(Shift(colour, 0, 4, -Math.Min(17, Lightness(colour) * .33f)), new SKColor(0xFF5B3A78), .22f);

    public static SKColor Light(SKColor colour) => Mix(Shift(colour, 0, 0, 9), new SKColor(0xFFFFD9A0), .26f);

    /// <summary>
    /// Replaces the alpha that the colour had; it does not multiply it.
    /// </summary>
    public static SKColor Faded(SKColor colour, float alpha) => colour.WithAlpha((byte)(255 * Math.Clamp(alpha, 0, 1)));

    static float Lightness(SKColor colour)
    {
        colour.ToHsl(out _, out _, out float lightness);
        return lightness;
    }
}
