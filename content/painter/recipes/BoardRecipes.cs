using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The marks that blows and songs leave in the air. The white ones are tinted where they are used.</summary>
static class BoardRecipes
{
    public static IEnumerable<Recipe> All() =>
    [
        Art("sweep", 150, 240, Sweep),
        Art("streak", 256, 24, Streak),
        Art("pow", 140, 140, Pow),
        Art("ring", 160, 160, brush => brush.Line(Shape.Circle(80, 80, 72), SKColors.White, 8, 1, Gouache.Unbroken)),
        Art("beam", 200, 300, Beam),
        Art("ribbon", 520, 96, Ribbon),
        Art("pennant", 100, 130, brush => brush.Fill(Shape.Polygon((4, 4), (96, 4), (50, 126)), Hex("#FFFAEC"))),
    ];

    static Recipe Art(string name, float width, float height, Action<Gouache> draw) =>
        Drawn($"Built-in/Art/{name}", new(width, height), [], null, draw);

    static void Sweep(Gouache brush)
    {
        brush.Flat(Shape.Closed((4, 4, 1), (110, 50), (146, 120), (110, 190), (4, 236, 1), (76, 176), (96, 120), (76, 64)), Faded(Gold, .8f));
        brush.Flat(Shape.Closed((4, 4, 1), (100, 54), (132, 120), (100, 186), (4, 236, 1), (76, 176), (96, 120), (76, 64)), Cream);
    }

    static void Streak(Gouache brush)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(256, 0), [Faded(SKColors.White, .25f), SKColors.White], SKShaderTileMode.Clamp);
        brush.Canvas.DrawPath(Shape.Polygon((0, 10), (244, 2), (256, 12), (244, 22), (0, 14)), paint);
    }

    static void Pow(Gouache brush)
    {
        using var middle = brush.At(70, 70);
        brush.Flat(Shape.Star(69, 9, .5f), Hex("#8E2F3C"));
        brush.Flat(Shape.Star(59, 9, .5f), Red);
        brush.Flat(Shape.Star(50, 9, .5f), Cream);
    }

    static void Beam(Gouache brush)
    {
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) };
        paint.Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(0, 300), [Faded(SKColors.White, 0), Faded(SKColors.White, .6f)], SKShaderTileMode.Clamp);
        brush.Canvas.DrawPath(Shape.Closed((76, 0, 1), (124, 0, 1), (190, 268, 1), (100, 290), (10, 268, 1)), paint);
        brush.Canvas.DrawOval(100, 268, 90, 22, paint);
    }

    static void Ribbon(Gouache brush)
    {
        var cloth = Hex("#F4F0EC");
        foreach (int side in Sides)
            using (brush.At(260, 0, mirror: side < 0))
                brush.Fill(Shape.Polygon((190, 26), (256, 26), (236, 58), (256, 92), (190, 92)), Hex("#BDB4BC"));
        brush.Fill(Shape.Closed((40, 12, 1), (260, 4), (480, 12, 1), (480, 82, 1), (260, 76), (40, 82, 1)), cloth, .5f);
    }
}
