namespace Korvane.Painter;

sealed partial class Scenery
{
    public void Wall(string colour, float x, float y, float width, float height, float d = .9f)
    {
        using var paint = brush.Paint(Hex(colour), new SKRect(x, y, x + width, y + height), d, 0, .9f);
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
                float ky = y + random.NextSingle() * height,
                    kx = x + width * (.3f + random.NextSingle() * .4f);
                brush.Line(Shape.Oval(kx, ky, 4 + random.Next(4), 9 + random.Next(8)), Contour(Hex(colour)), 1.8f, .5f);
            }
            x += width;
        }
    }

    public void Floor(string colour, float y)
    {
        Wall(colour, 0, y, Width, Height - y);
        float vanishY = y - 260;
        for (int i = -15; i < 15; i++)
        {
            float X(float b, float q) => Width / 2f + b * 104 * (q - vanishY) / (Height - vanishY) * 1.02f;
            float a = y - random.Next(80);
            while (a < Height)
            {
                float b = a + 90 + random.Next(160),
                    outline = MathF.Max(y, a),
                    q = MathF.Min(Height + 8, b);
                if (q > outline)
                    brush.Fill(
                        Shape.Closed((X(i, outline), outline, 1), (X(i + 1, outline), outline, 1), (X(i + 1, q), q, 1), (X(i, q), q, 1)),
                        Shift(Hex(colour), random.Next(-5, 6), 0, random.Next(-4, 5)),
                        .45f, .6f);
                a = b;
            }
        }
        brush.Band(Shape.Open((-10, y), (Width + 10, y)), Shade(Hex(colour)), 10);
    }

    public void Boards(float width, float y, float height)
    {
        var colour = Hex("#B07A58");
        float row = 15,
            rowY = y;

        using (var paint = brush.Paint(colour, new SKRect(0, y, width, y + height), 1, 0, .9f))
            brush.Canvas.DrawRect(0, y, width, height, paint);
        while (rowY < y + height)
        {
            for (float x = -random.Next(200); x < width; )
            {
                float length = 180 + random.Next(160) + row * 3;
                brush.Fill(
                    Shape.Closed((x, rowY, 1), (x + length, rowY, 1), (x + length, rowY + row, 1), (x, rowY + row, 1)),
                    Shift(colour, random.Next(-6, 6), 0, random.Next(-5, 5)),
                    .5f, .7f);
                x += length;
            }
            rowY += row;
            row *= 1.17f;
        }
    }

    public void Curtains(float w, float bottom, float width, float drop)
    {
        var colour = Hex("#B83B4A");
        foreach (int side in new[] { 0, 1 })
            using (brush.At(side * w, 0, mirror: side == 1))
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
        int count = Math.Max(5, (int)(w / 110));
        float q = w / count;
        for (int i = 0; i < count; i++)
        {
            brush.Fill(
                Shape.Closed(
                    (i * q - 4, -20, 1), (i * q + q + 4, -20, 1), (i * q + q + 3, drop * .6f), (i * q + q / 2, drop * 1.25f),
                    (i * q - 3, drop * .6f)),
                i % 2 == 0 ? colour : Mix(colour, Shade(colour), .5f));
            brush.Band(Shape.Open((i * q, drop * .62f), (i * q + q / 2, drop * 1.2f), (i * q + q, drop * .62f)), Hex("#F2BC48"), 6, .7f);
        }
    }

    public void Costume(float x, float y, float scale, string colour, string t, int kind)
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
                brush.Band(Shape.Open((-60, 62), (0, 67), (60, 62)), Hex(t), 8);
                if (kind % 3 == 0)
                    for (int i = 0; i < 3; i++)
                        brush.Band(Shape.Open((-60, 92 + i * 20), (0, 98 + i * 20), (60, 92 + i * 20)), Hex(t), 6, .5f);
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
            float q = x + width * (i + .5f) / 5;
            brush.Glow(q, y - 7, 46, Hex("#FFD08A"), .8f);
            brush.Fill(Shape.Oval(q, y - 7, 7, 7), Hex("#FFF0B8"), .4f, .5f);
        }
        for (int i = 0; i < 4; i++)
            foreach (float q in new[] { x - 7, x + width + 7 })
            {
                float look = y + height * (i + .6f) / 4.4f;
                brush.Glow(q, look, 40, Hex("#FFD08A"), .6f);
                brush.Fill(Shape.Oval(q, look, 7, 7), Hex("#FFF0B8"), .4f, .5f);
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
