namespace Korvane.Painter;

sealed partial class Scenery
{
    public void Wall(string colour, float x, float y, float width, float height, float depth = .9f)
    {
        using var paint = brush.Paint(Hex(colour), new SKRect(x, y, x + width, y + height), depth, 0, .9f);
        brush.Canvas.DrawRect(x, y, width, height, paint);
    }

    public void Planks(string colour, float y, float height, float wide = 84)
    {
        Wall(colour, 0, y, Width, height);
        for (float x = -20; x < Width; )
        {
            float width = wide * (.7f + random.NextSingle() * .6f);
            brush.Fill(
                Shape.Closed((x, y, 1), (x + width, y, 1), (x + width, y + height, 1), (x, y + height, 1)),
                Shift(Hex(colour), random.Next(-7, 7), 0, random.Next(-3, 4)),
                .5f, .6f);
            for (int i = 0; i < 2; i++)
            {
                float knotY = y + random.NextSingle() * height,
                    knotX = x + width * (.3f + random.NextSingle() * .4f);
                brush.Line(Shape.Oval(knotX, knotY, 4 + random.Next(4), 9 + random.Next(8)), Contour(Hex(colour)), 1.8f, .5f);
            }
            x += width;
        }
    }

    /// <summary>Boards that run towards the player, from <paramref name="top"/> down to <paramref name="bottom"/>.</summary>
    public void Floor(string colour, float top, float bottom = Height + 8)
    {
        const float BoardWidth = 100,
            VanishesAbove = 290;
        Wall(colour, 0, top, Width, bottom - top);
        Knot Corner(int board, float y) =>
            (Width / 2f + board * BoardWidth * (y - top + VanishesAbove) / (bottom - top + VanishesAbove), y);
        for (int board = -17; board < 17; board++)
        for (float start = top - random.Next(70), end; start < bottom; start = end)
        {
            end = start + 80 + random.Next(160);
            float far = MathF.Max(top, start),
                near = MathF.Min(bottom, end);
            var plank = Shape.Polygon(Corner(board, far), Corner(board + 1, far), Corner(board + 1, near), Corner(board, near));
            brush.Fill(plank, Shift(Hex(colour), random.Next(-5, 6), 0, random.Next(-4, 5)), .45f, .6f);
        }
        brush.Band(Shape.Open((-10, top), (Width + 10, top)), Shade(Hex(colour)), 10);
    }

    public void Curtains(float stageWidth, float bottom, float width, float drop)
    {
        var colour = Hex("#B83B4A");
        foreach (int side in new[] { 0, 1 })
            using (brush.At(side * stageWidth, 0, mirror: side == 1))
            {
                for (int i = 4; i >= 0; i--)
                {
                    float x = i * width / 5;
                    brush.Fill(
                        Shape.Closed(
                            (x - 14, -20, 1), (x + width / 4 + 8, -20, 1), (x * .72f + width / 5, bottom * .5f),
                            (x * .5f + width / 6, bottom * .66f), (x * .95f + width / 4, bottom, 1), (x * .9f - 12, bottom, 1),
                            (x * .5f - 10, bottom * .66f)),
                        i % 2 == 0 ? colour : Shade(colour));
                }
                brush.Band(
                    Shape.Open((-6, bottom * .64f), (width * .36f, bottom * .675f), (width * .72f, bottom * .64f)),
                    Hex("#F2BC48"), 13);
            }
        int count = Math.Max(5, (int)(stageWidth / 110));
        float swag = stageWidth / count;
        for (int i = 0; i < count; i++)
        {
            brush.Fill(
                Shape.Closed(
                    (i * swag - 4, -20, 1), (i * swag + swag + 4, -20, 1), (i * swag + swag + 3, drop * .6f),
                    (i * swag + swag / 2, drop * 1.25f), (i * swag - 3, drop * .6f)),
                i % 2 == 0 ? colour : Mix(colour, Shade(colour), .5f));
            brush.Band(
                Shape.Open((i * swag, drop * .62f), (i * swag + swag / 2, drop * 1.2f), (i * swag + swag, drop * .62f)),
                Hex("#F2BC48"), 6, .7f);
        }
    }

    public void Costume(float x, float y, float scale, string colour, string trim, int kind)
    {
        using (brush.At(x, y, (kind - 2) * 1.5f, scale))
        {
            brush.Line(Shape.Open((0, -16), (0, -8), (-16, 2)), Hex("#C4DADF"), 3);
            brush.Line(Shape.Open((0, -8), (16, 2)), Hex("#C4DADF"), 3);
            float width = kind % 2 == 0 ? 40 : 27;
            var outline = Shape.Mirrored((0, 2), (16, 2, 1), (21, 34), (20, 62), (width, 148, 1), (0, 154));
            brush.Fill(outline, Hex(colour));
            using (brush.Within(outline))
            {
                brush.Band(Shape.Open((-60, 62), (0, 67), (60, 62)), Hex(trim), 8);
                if (kind % 3 == 0)
                    for (int i = 0; i < 3; i++)
                        brush.Band(Shape.Open((-60, 92 + i * 20), (0, 98 + i * 20), (60, 92 + i * 20)), Hex(trim), 6, .5f);
            }
            foreach (int side in Sides)
                brush.Fill(Shape.Limb((side * 17, 10), (side * 28, 42), (side * 25, 74), 15, 12), Hex(colour));
        }
    }

    public void Mirror(float x, float y, float width, float height)
    {
        brush.Fill(Shape.Box(x - 14, y - 14, width + 28, height + 28, 16), Hex("#A9683C"));
        brush.Fill(Shape.Box(x, y, width, height, 8), Hex("#8FA9BE"), 1.1f);
        using (brush.Within(Shape.Box(x, y, width, height, 8)))
        {
            brush.Dust(x + width * .3f, y + height * .3f, width * .5f, height * .35f, Hex("#F6E3C4"), .5f);
            foreach (float i in new[] { .2f, .34f })
                brush.Line(Shape.Open((x + width * i, y + height), (x + width * (i + .5f), y)), Hex("#E6F0EE"), i > .3f ? 5 : 12, .4f);
        }
        for (int i = 0; i < 5; i++)
        {
            float bulbX = x + width * (i + .5f) / 5;
            brush.Glow(bulbX, y - 7, 46, Hex("#FFD08A"), .8f);
            brush.Fill(Shape.Oval(bulbX, y - 7, 7, 7), Hex("#FFF0B8"), .4f, .5f);
        }
        for (int i = 0; i < 4; i++)
            foreach (float bulbX in new[] { x - 7, x + width + 7 })
            {
                float bulbY = y + height * (i + .6f) / 4.4f;
                brush.Glow(bulbX, bulbY, 40, Hex("#FFD08A"), .6f);
                brush.Fill(Shape.Oval(bulbX, bulbY, 7, 7), Hex("#FFF0B8"), .4f, .5f);
            }
    }

    public void Crate(float x, float y, float scale)
    {
        brush.Ground(x + scale / 2, y, scale * .62f, 9, .5f);
        brush.Fill(Shape.Box(x, y - scale * .8f, scale, scale * .8f, 3), Hex("#A9683C"));
        foreach (float i in new[] { .02f, .38f, .72f })
            brush.Fill(Shape.Box(x - 2, y - scale * .8f + i * scale * .8f, scale + 4, scale * .2f, 2), Hex("#C08452"), .7f, .7f);
    }
}
