namespace Korvane.Painter;

sealed partial class Scenery
{
    static readonly SKColor Unsung = Hex("#8E8B9C");

    /// <summary>
    /// How many of the next lamps still hold a song and burn yellow, before the grey ones. None if the town has been singing.
    /// </summary>
    public int? SungLamps { get; set; }

    public void Lanterns(float x0, float y0, float x1, float y1, float sag, int count, float scale)
    {
        Knot At(float along) => new(x0 + (x1 - x0) * along, y0 + (y1 - y0) * along + sag * 4 * along * (1 - along));
        brush.Line(Shape.Open([.. Enumerable.Range(0, 13).Select(i => At(i / 12f))]), Hex("#4A3B62"), 2.4f);
        for (int i = 0; i < count; i++)
        {
            var point = At((i + .5f) / count);
            PaperLamp(point.X, point.Y, scale * Between(.85f, 1.15f), Sung(Lamps[random.Next(5)]));
        }
    }

    public void PaperLamp(float x, float y, float scale, SKColor colour)
    {
        using (brush.At(x, y, Between(-5, 5), scale))
        {
            var isGrey = colour == Unsung;
            brush.Glow(0, 24, 88, colour, air.IsDay || isGrey ? .15f : .6f);
            if (!isGrey)
                Enliven(LifeKind.Lamp, 0, 27, 38 * scale, Light(colour));
            brush.Line(Shape.Open((0, 0), (0, 9)), Hex("#4A3B62"), 2.4f);
            float lineBefore = brush.LineWidth;
            brush.LineWidth = 3;
            brush.Fill(Shape.Closed((-12, 10), (12, 10), (23, 26), (12, 43), (-12, 43), (-23, 26)), colour, .9f, .9f, .2f, .9f);
            brush.Glow(0, 28, 20, Hex("#FFF9DC"), isGrey ? .2f : .85f, SKBlendMode.SrcOver);
            foreach (int i in Sides)
                brush.Line(Shape.Open((i * 7, 11), (i * 12, 26), (i * 7, 42)), Contour(colour), 1.6f, .5f);
            brush.Fill(Shape.Box(-9, 6, 18, 6, 2), Hex("#8F4A46"), .5f, .5f);
            brush.Fill(Shape.Box(-8, 41, 16, 5, 2), Hex("#8F4A46"), .5f, .5f);
            brush.Line(Shape.Open((0, 46), (0, 57)), Hex("#C84B4B"), 2.6f);
            brush.LineWidth = lineBefore;
        }
    }

    public void LampPost(float x, float y, float scale)
    {
        var isGrey = Sung(Lamplight) == Unsung;
        using (brush.At(x, y, scale: scale))
        {
            using (brush.At(44, 16))
            {
                brush.Canvas.Scale(1, .26f);
                brush.Glow(0, 0, 230, Lamplight, air.IsDay || isGrey ? 0 : .6f);
            }
            brush.Band(Shape.Open((0, 0), (0, -250)), Hex("#4F4A78"), 9);
            brush.Fill(Shape.Closed((-16, 0, 1), (-8, -26), (8, -26), (16, 0, 1)), Hex("#4F4A78"));
            brush.Band(Shape.Open((0, -246), (10, -272), (38, -272), (44, -254)), Hex("#4F4A78"), 6, 1, .6f, SKStrokeCap.Round);
            using (brush.At(44, -254))
            {
                brush.Lantern(.8f, glow: !air.IsDay && !isGrey);
                if (isGrey)
                    brush.Fill(Shape.Mirrored((0, 15), (17, 18), (23, 37), (16, 56), (0, 57)), Unsung, .9f, .9f, .2f, .9f);
            }
            if (!isGrey)
                Enliven(LifeKind.Lamp, 44, -218, 44 * scale, Light(Lamplight));
        }
    }

    SKColor Sung(SKColor colour) => SungLamps is null ? colour : SungLamps-- > 0 ? Lamplight : Unsung;

    public void Footlights(float width, float y)
    {
        for (float x = 34; x < width; x += 74)
        {
            brush.Glow(x, y - 14, 80, Hex("#FFC55E"), .6f);
            brush.Fill(
                Shape.Closed((x - 19, y + 4, 1), (x - 21, y - 14), (x, y - 30), (x + 21, y - 14), (x + 19, y + 4, 1)),
                Hex("#F3C35A"));
            foreach (int i in new[] { -1, 0, 1 })
                brush.Line(Shape.Open((x, y + 2), (x + i * 11, y - 22)), Hex("#B9772E"), 2.2f, .8f);
        }
    }
}
