/*
 * Writes a line of text twice with one paint: first as a stroke in the edge colour, then filled on
 * top, so that only the outer half of the stroke shows. The typefaces are read from the fonts
 * folder beside the program on first use.
 */
namespace Korvane.Painter;

/// <summary>Words that are part of a picture: names, stickers, posters.</summary>
static class Lettering
{
    static readonly Lazy<SKTypeface> Story = Face("KiwiMaru_500Medium"),
        Strong = Face("ZenMaruGothic_900Black");

    /// <summary>Writes one line with an edge, smaller where it would be wider than <paramref name="room"/>.</summary>
    public static void Write(
        this Gouache brush,
        string text,
        float x,
        float baseline,
        float size,
        SKColor colour,
        SKColor edge,
        float room = 9999,
        bool strong = false,
        SKTextAlign align = SKTextAlign.Center)
    {
        using var font = new SKFont((strong ? Strong : Story).Value, size) { Subpixel = true, Hinting = SKFontHinting.None };
        // Measured at full size, then shrunk by at most what is needed: 400 wide in a room of 300
        // gives three quarters of the size.
        font.Size *= MathF.Min(1, room / font.MeasureText(text));
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = edge,
            IsStroke = true,
            StrokeJoin = SKStrokeJoin.Round,
        };
        // Needs the final size, so it follows the shrinking: size 40 gives 7, or 11.8 when strong.
        paint.StrokeWidth = 3 + font.Size * (strong ? .22f : .1f);
        brush.Canvas.DrawText(text, x, baseline, align, font, paint);
        (paint.IsStroke, paint.Color) = (false, colour);
        brush.Canvas.DrawText(text, x, baseline, align, font, paint);
    }

    /// <summary>
    /// A font that can't be loaded throws at the first Value, and Lazy rethrows that same exception
    /// later.
    /// </summary>
    static Lazy<SKTypeface> Face(string name) =>
        new(() =>
            SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", name + ".ttf")) ?? throw new FileNotFoundException(name));
}
