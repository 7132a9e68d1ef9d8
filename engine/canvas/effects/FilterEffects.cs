/*
 * Builds treatments that work through a colour filter or an image filter on the graphic's own
 * pixels, without laying a picture over it. Effects.Find hands these methods to Material. Where
 * the values would change nothing, AddColor, Blur and Chromatic return null.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The effects that treat every pixel of a graphic alike.</summary>
static class FilterEffects
{
    const float UnitsAtFullBlur = 80;

    public static Treatment? AddColor(Material material)
    {
        var color = material.Color;
        var added = new Vector3(color.Red, color.Green, color.Blue) - new Vector3(.5f);
        // Half grey is neutral, and is also what an unset colour reads as. Pure red adds .5 to red
        // and takes .5 from green and blue.
        return added.Length() < .005f ? null : Recolor([1, 0, 0, 0, added.X, 0, 1, 0, 0, added.Y, 0, 0, 1, 0, added.Z, 0, 0, 0, 1, 0]);
    }

    /// <summary>
    /// The weights add up to 1, so white stays white; alpha is kept.
    /// </summary>
    public static Treatment Greyscale(Material _) =>
        Recolor([.3f, .59f, .11f, 0, 0, .3f, .59f, .11f, 0, 0, .3f, .59f, .11f, 0, 0, 0, 0, 0, 1, 0]);

    public static Treatment? Blur(Material material)
    {
        var shares = new Vector2(material.GetFloat("_HorizontalIntensity", .5f), material.GetFloat("_VerticalIntensity", .5f));
        // With nothing set this is .5 * .1 * 80 = 4 units each way.
        return Blur(shares * material.GetFloat("_BlurIntensity", .1f) * UnitsAtFullBlur, SKShaderTileMode.Decal);
    }

    public static Treatment? Blur(Vector2 deviation, SKShaderTileMode beyond)
    {
        deviation = Vector2.Abs(deviation);
        if (deviation == Vector2.Zero)
            return null;
        using var blur = SKImageFilter.CreateBlur(deviation.X, deviation.Y, beyond);
        // A decal blur spills over the edge, so it asks for three deviations of room: 4 by 4 gives
        // about 17. A clamped one asks for none.
        return new() { Filter = new() { ImageFilter = blur }, Reach = beyond == SKShaderTileMode.Decal ? deviation.Length() * 3 : 0 };
    }

    /// <summary>The three channels are drawn larger by different amounts, about one point.</summary>
    public static Treatment? Chromatic(Material material)
    {
        var size = Math.Abs(material.GetFloat("_Size", .025f));
        if (size == 0)
            return null;
        // A position of 1 is half the display from its middle; y is negated because drawing has y
        // down.
        var centre = new Vector2(material.GetFloat("_PositionX"), -material.GetFloat("_PositionY")) * Display.Size / 2;
        var flip = Math.Clamp(material.GetFloat("_FlipColorRate", 1), 0, 1);
        // At a flip of 1 red grows by the full size and blue not at all, at 0 the reverse; green
        // always grows by half.
        using var red = Channel(SKColors.Red, 1 + size * flip, centre);
        using var green = Channel(SKColors.Lime, 1 + size / 2, centre);
        using var blue = Channel(SKColors.Blue, 1 + size * (1 - flip), centre);
        using var yellow = SKImageFilter.CreateBlendMode(SKBlendMode.Plus, red, green);
        using var all = SKImageFilter.CreateBlendMode(SKBlendMode.Plus, yellow, blue);
        return new() { Filter = new() { ImageFilter = all } };
    }

    /// <summary>
    /// Modulate leaves one channel and the alpha, so that Plus can add the three channels up to the
    /// full colour again.
    /// </summary>
    static SKImageFilter Channel(SKColor channel, float scale, Vector2 centre)
    {
        using var only = SKColorFilter.CreateBlendMode(channel, SKBlendMode.Modulate);
        using var scaled = SKImageFilter.CreateMatrix(SKMatrix.CreateScale(scale, scale, centre.X, centre.Y), Brush.Smooth);
        return SKImageFilter.CreateColorFilter(only, scaled);
    }

    static Treatment Recolor(float[] matrix)
    {
        using var filter = SKColorFilter.CreateColorMatrix(matrix);
        return new() { Filter = new() { ColorFilter = filter } };
    }
}
