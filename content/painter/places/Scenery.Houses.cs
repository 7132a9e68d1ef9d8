namespace Korvane.Painter;

sealed partial class Scenery
{
    public void Row(float x0, float x1, float y, float width, float height, float far, bool doors = false)
    {
        for (float x = x0; x < x1; )
        {
            float houseWidth = width * Between(.75f, 1.25f);
            House(x, y + Between(-2, 2), houseWidth, height * Between(.6f, 1.25f), far, doors);
            x += houseWidth + Between(-4, 5) * width / 90;
        }
    }

    /// <summary>A crooked house with its foot at (x, y). far: 0 near .. 1 lost in haze.</summary>
    public void House(float x, float y, float width, float height, float far, bool door = false)
    {
        float unit = width / 90,
            lean = Between(-6, 6) * unit,
            over = 9 * unit,
            lineBefore = brush.LineWidth;
        brush.LineWidth = MathF.Max(1.2f, 2.6f * unit * (1 - far * .5f));
        var wall = Far(Hex(Walls[random.Next(Walls.Length)]), .25f + far * .6f);
        var roof = Far(Hex(Roofs[random.Next(Roofs.Length)]), .12f + far * .62f);
        int kind = random.Next(3);
        float roofHeight = width * Between(.55f, .95f);
        if (random.Next(2) == 0)
        {
            float cx = x + width * Between(.2f, .7f) + lean;
            brush.Fill(Shape.Box(cx, y - height - roofHeight * .95f, 13 * unit, roofHeight, 1), Far(Hex("#9A5A50"), far * .7f));
            if (far < .5f)
                Enliven(LifeKind.Smoke, cx + 7 * unit, y - height - roofHeight, 16 * unit, Hex("#E7D3D6"));
            if (far < .5f)
                for (int i = 0; i < 4; i++)
                    brush.Dust(
                        cx + 8 * unit + i * 7 * unit,
                        y - height - roofHeight - i * 15 * unit,
                        (8 + i * 5) * unit,
                        (7 + i * 3) * unit,
                        Hex("#E7D3D6"),
                        .34f - i * .07f);
        }
        var body = Shape.Closed(
            (x, y, 1), (x - 2 * unit, y - height * .5f), (x + lean, y - height, 1), (x + width + lean, y - height, 1),
            (x + width + 3 * unit, y - height * .5f), (x + width, y, 1));
        brush.Fill(body, wall);
        var roofShape = kind switch
        {
            0 => Shape.Closed(
                (x + lean - over, y - height + 4 * unit, 1), (x + lean + width * .26f, y - height - roofHeight * .45f),
                (x + lean + width * .5f, y - height - roofHeight, 1), (x + lean + width * .74f, y - height - roofHeight * .45f),
                (x + lean + width + over, y - height + 4 * unit, 1)),
            1 => Shape.Closed(
                (x + lean - over, y - height + 4 * unit, 1), (x + lean + width * .14f, y - height - roofHeight * .62f, 1),
                (x + lean + width * .86f, y - height - roofHeight * .62f, 1), (x + lean + width + over, y - height + 4 * unit, 1)),
            _ => Shape.Closed(
                (x + lean - over, y - height + 4 * unit, 1), (x + lean, y - height - roofHeight * .4f, 1),
                (x + lean + width * .5f, y - height - roofHeight * .9f, 1), (x + lean + width, y - height - roofHeight * .4f, 1),
                (x + lean + width + over, y - height + 4 * unit, 1)),
        };
        brush.Fill(roofShape, roof);
        if (far < .75f)
            using (brush.Within(roofShape))
            {
                for (int j = 0; j < roofHeight / (11 * unit); j++)
                for (float q = x - over + (j % 2) * 6 * unit; q < x + width + 30 * unit; q += 13 * unit)
                    if (random.Next(3) > 0)
                        brush.Line(
                            Shape.Open(
                                (q, y - height - j * 11 * unit), (q + 6 * unit, y - height + 4 * unit - j * 11 * unit),
                                (q + 12 * unit, y - height - j * 11 * unit)),
                            Contour(roof),
                            1.5f * unit,
                            .5f);
            }
        int columns = Math.Max(1, (int)(width / (30 * unit + 4))),
            rows = Math.Max(1, (int)(height / (40 * unit)));
        float cellWidth = width / columns,
            cellHeight = (height - (door ? 46 * unit : 8 * unit)) / rows;
        if (kind != 1)
            Window(x + lean + width * .5f, y - height - roofHeight * .2f, 13 * unit, 17 * unit, far, true);
        for (int j = 0; j < rows; j++)
        for (int i = 0; i < columns; i++)
            Window(
                x + cellWidth * (i + .5f) + lean * (1 - (j + .5f) * cellHeight / height),
                y - height + cellHeight * (j + .56f),
                15 * unit,
                21 * unit,
                far,
                random.Next(10) < 7);
        if (door)
        {
            float dx = x + width * .3f;
            brush.Fill(
                Shape.Closed(
                    (dx - 12 * unit, y, 1), (dx - 12 * unit, y - 30 * unit), (dx, y - 40 * unit), (dx + 12 * unit, y - 30 * unit),
                    (dx + 12 * unit, y, 1)),
                Far(Hex("#6B3F4A"), far));
            brush.Glow(dx + 22 * unit, y - 36 * unit, 40 * unit, Hex("#FFB95A"), .7f);
            brush.Fill(Shape.Oval(dx + 22 * unit, y - 36 * unit, 4 * unit, 5 * unit), Hex("#FFE29A"), .5f, .6f);
            if (random.Next(2) == 0)
            {
                float awningX = x + width * .5f;
                for (int i = 0; i < 5; i++)
                    brush.Fill(
                        Shape.Closed(
                            (awningX + i * 8 * unit, y - 46 * unit, 1), (awningX + 8 * unit + i * 8 * unit, y - 46 * unit, 1),
                            (awningX + 10 * unit + i * 9 * unit, y - 30 * unit, 1), (awningX + 5 * unit + i * 9 * unit, y - 26 * unit),
                            (awningX + i * 9 * unit, y - 30 * unit, 1)),
                        i % 2 == 0 ? Hex("#F4E3C4") : Hex("#D5624F"),
                        .8f, .6f);
            }
        }
        brush.LineWidth = lineBefore;
    }

    public void Lighthouse(float x, float y, float scale, float far)
    {
        using (
            var beam = new SKPaint
            {
                IsAntialias = true,
                BlendMode = SKBlendMode.Screen,
                Shader = SKShader.CreateLinearGradient(
                    new(x, 0),
                    new(x - 330 * scale, 0),
                    [Hex("#FFE6A0").WithAlpha(150), Hex("#FFE6A0").WithAlpha(0)],
                    SKShaderTileMode.Clamp),
            })
            brush.Canvas.DrawPath(
                Shape.Closed((x, y - 146 * scale, 1), (x - 330 * scale, y - 200 * scale, 1), (x - 330 * scale, y - 110 * scale, 1)),
                beam);
        var outline = Shape.Closed(
            (x - 19 * scale, y, 1), (x - 11 * scale, y - 130 * scale, 1), (x + 11 * scale, y - 130 * scale, 1), (x + 19 * scale, y, 1));
        brush.Fill(outline, Far(Hex("#F6E7CC"), far));
        using (brush.Within(outline))
        {
            for (int i = 0; i < 3; i++)
                brush.Band(
                    Shape.Open((x - 30 * scale, y - 22 * scale - i * 42 * scale), (x + 30 * scale, y - 32 * scale - i * 42 * scale)),
                    Far(Hex("#C8524A"), far),
                    17 * scale,
                    0);
        }
        brush.Fill(Shape.Box(x - 9 * scale, y - 154 * scale, 18 * scale, 24 * scale, 2), Hex("#FFE08A"), .5f, .6f);
        brush.Fill(
            Shape.Closed((x - 14 * scale, y - 152 * scale, 1), (x, y - 176 * scale, 1), (x + 14 * scale, y - 152 * scale, 1)),
            Far(Hex("#A34B47"), far));
        Enliven(LifeKind.Lamp, x, y - 143 * scale, 44 * scale, Hex("#FFF0B8"));
        brush.Glow(x, y - 143 * scale, 70 * scale, Hex("#FFDF8A"), .9f);
    }

    void Window(float x, float y, float width, float height, float far, bool lit)
    {
        var outline = Shape.Closed(
            (x - width / 2, y + height / 2, 1), (x - width / 2, y - height * .25f), (x, y - height / 2),
            (x + width / 2, y - height * .25f), (x + width / 2, y + height / 2, 1));
        var colour = lit
            ? Mix(Hex(random.Next(4) == 0 ? "#FF9F55" : "#FFCB63"), air.Haze, far * .32f)
            : Far(Hex("#3C4A78"), far * .6f + .1f);
        if (air.IsDay)
            colour = Far(Hex(lit ? "#8FBFD0" : "#5A7CA6"), far * .6f);
        else if (lit)
            brush.Glow(x, y, width * 1.9f, Hex("#FFB04A"), .34f * (1 - far * .5f));
        brush.Fill(outline, colour, .9f, far > .7f ? 0 : .8f);
        if (far > .6f)
            return;
        var l = Contour(colour);
        brush.Line(Shape.Open((x, y - height / 2), (x, y + height / 2)), l, width * .08f + .4f, .8f);
        brush.Line(Shape.Open((x - width / 2, y), (x + width / 2, y)), l, width * .08f + .4f, .8f);
        if (random.Next(5) == 0)
        {
            brush.Fill(Shape.Box(x - width * .66f, y + height * .5f, width * 1.32f, height * .2f, 1), Hex("#8A5246"), .6f, .5f);
            for (int i = 0; i < 4; i++)
                brush.Fill(
                    Shape.Oval(x - width * .48f + i * width * .32f, y + height * .46f, width * .17f, width * .17f),
                    Hex(i % 2 == 0 ? "#F27E6F" : "#7FB283"),
                    .6f, .3f);
        }
    }
}
