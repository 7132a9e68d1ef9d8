/*
 * Lists marks such as sweeps, stars, beams and ribbons as pictures under Built-in/Art. All names
 * each one with its sheet size, and Art turns that into a recipe; the short ones are drawn in
 * place and the rest by a method of their own. Coordinates are fixed, so a mark's size in All and
 * its drawing must change together.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The marks that blows and songs leave in the air. The white ones are tinted where they are used.</summary>
static class BoardRecipes
{
    public static IEnumerable<Recipe> All() =>
    [
        Art("sweep", 150, 240, Sweep),
        Art("pow", 140, 140, Pow),
        Art("ring", 160, 160, brush => brush.Line(Shape.Circle(80, 80, 72), Cream, 8, 1, Gouache.Unbroken)),
        Art("limelight", 128, 128, brush => brush.Glow(64, 64, 64, Hex("#FFF6DC"), 1, SKBlendMode.SrcOver)),
        .. Elements.Names.Select(light =>
            Art($"beam{char.ToUpperInvariant(light[0])}{light[1..]}", 230, 400, brush => Beam(brush, Elements.ColourOf(light)))),
        Art("ribbon", 520, 96, Ribbon),
        Art("pennant", 100, 130, brush => brush.Fill(Shape.Polygon((4, 4), (96, 4), (50, 126)), Hex("#FFFAEC"))),
    ];

    static Recipe Art(string name, float width, float height, Action<Gouache> draw) =>
        Drawn($"Built-in/Art/{name}", new(width, height), ["marks/Elements.cs"], null, draw);

    static void Sweep(Gouache brush)
    {
        // The gold shape shares its tips and inner edge with the cream one laid over it, and
        // bulges 10 to 14 further outwards, which leaves a rim on that side alone.
        brush.Flat(
            Shape.Closed((4, 4, 1), (110, 50), (146, 120), (110, 190), (4, 236, 1), (76, 176), (96, 120), (76, 64)), Faded(Gold, .8f));
        brush.Flat(Shape.Closed((4, 4, 1), (100, 54), (132, 120), (100, 186), (4, 236, 1), (76, 176), (96, 120), (76, 64)), Cream);
    }

    static void Pow(Gouache brush)
    {
        using var middle = brush.At(70, 70);
        brush.Flat(Shape.Star(69, 9, .5f), Hex("#8E2F3C"));
        brush.Flat(Shape.Star(59, 9, .5f), Red);
        brush.Flat(Shape.Star(50, 9, .5f), Cream);
    }

    static void Beam(Gouache brush, SKColor light)
    {
        // These are half widths and whole numbers, so the top reaches 106 / 4 = 26 to each side.
        // The wider pass spans 9 to 221 on a sheet of 230, which leaves 9 for the blur.
        foreach (var (colour, width) in new[] { (Faded(Light(light), .7f), 106), (Faded(Cream, .42f), 76) })
        {
            using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) };
            paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 400), [Faded(colour, 0), colour], SKShaderTileMode.Clamp);
            using var middle = brush.At(115, 0);
            brush.Canvas.DrawPath(Shape.Mirrored((0, 0, 1), (width / 4, 0, 1), (width, 358, 1), (0, 388)), paint);
            brush.Canvas.DrawOval(0, 358, width, width * .28f, paint);
        }
    }

    static void Ribbon(Gouache brush)
    {
        var cloth = Hex("#F4F0EC");
        // The tails go first, so the cloth hides their inner ends: they start 190 from the middle
        // and the cloth reaches 220.
        foreach (int side in Sides)
            using (brush.At(260, 0, mirror: side < 0))
                brush.Fill(Shape.Polygon((190, 26), (256, 26), (236, 58), (256, 92), (190, 92)), Hex("#BDB4BC"));
        brush.Fill(Shape.Closed((40, 12, 1), (260, 4), (480, 12, 1), (480, 82, 1), (260, 76), (40, 82, 1)), cloth, .5f);
    }
}
