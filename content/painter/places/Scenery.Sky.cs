namespace Korvane.Painter;

sealed partial class Scenery
{
    public void Sky(float width, float height, float moonX, float moonY, float moonR)
    {
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new(0, 0),
                new(0, height),
                [air.Top, air.Mid, air.Low],
                [0, .6f, 1],
                SKShaderTileMode.Clamp),
        };
        brush.Canvas.DrawRect(0, 0, width, height, paint);
        for (int i = 0; i < 46; i++)
        {
            float y = Between(0, height);
            brush.Dust(
                Between(0, width),
                y,
                Between(60, 220),
                Between(8, 26),
                Mix(Mix(air.Top, air.Low, y / height), Hex("#FFE9D0"), Between(0, .22f)),
                Between(.1f, .3f));
        } // dry brush
        for (int i = 0; i < width / 14; i++)
        {
            float scale = Between(1, 2.6f),
                x = Between(0, width),
                y = Between(0, height * .62f);
            using var size = new SKPaint
            {
                IsAntialias = true,
                Color = Hex("#FFF1CC").WithAlpha((byte)(Between(90, 235) * (air.IsDay ? 0 : 1))),
            };
            if (i % 9 == 0)
                using (brush.At(x, y, Between(0, 40)))
                    brush.Canvas.DrawPath(Shape.Star(scale * 2.6f, 4, .3f), size);
            else
                brush.Canvas.DrawCircle(x, y, scale * .62f, size);
        }
        if (moonR <= 0)
            return;
        brush.Glow(moonX, moonY, moonR * 3.6f, Hex("#FFE3A6"), .42f);
        if (air.IsDay)
        {
            brush.Glow(moonX, moonY, moonR * 2.4f, Hex("#FFFBE6"), 1, SKBlendMode.SrcOver);
            return;
        }
        brush.Fill(Shape.Oval(moonX, moonY, moonR, moonR), Hex("#FFEBBE"), .7f, .4f);
        foreach (var (x, y, size) in new[] { (-.3f, -.25f, .2f), (.35f, .1f, .26f), (-.1f, .45f, .15f) })
            brush.Dust(moonX + x * moonR, moonY + y * moonR, size * moonR, size * moonR * .85f, Hex("#E9BE86"), .6f);
    }

    public void Cloud(float x, float y, float scale, float alpha = .8f)
    {
        var colour = air.IsDay ? Hex("#FFF8EC") : Mix(air.Low, air.Mid, .45f);
        brush.Canvas.SaveLayer(new SKPaint { Color = SKColors.White.WithAlpha((byte)(alpha * 255)) });
        foreach (var (dx, dy, size) in new[] { (-70f, 4f, 22f), (-38, -8, 30), (0, -18, 38), (42, -8, 32), (78, 4, 22) })
            brush.Fill(Shape.Oval(x + dx * scale, y + dy * scale, size * scale * 1.35f, size * scale * .72f), colour, .9f, 0);
        brush.Canvas.Restore();
    }

    public void Hill(float y, float x0, float x1, float height, SKColor colour)
    {
        var knots = new List<Knot> { (x0, y + 60, 1), (x0, y, 1) };
        for (float x = x0 + 60; x < x1; x += 90)
            knots.Add((x, y - height * MathF.Sin((x - x0) / (x1 - x0) * MathF.PI) - Between(0, 12)));
        knots.Add((x1, y, 1));
        knots.Add((x1, y + 60, 1));
        brush.Fill(Shape.Closed([.. knots]), colour, .8f, .3f);
    }

    /// <summary>Gulls are not painted: they circle there in the game.</summary>
    public void Gulls(float x, float y, float spread)
    {
        for (int i = -1; i <= 1; i++)
            Enliven(LifeKind.Bird, x + i * spread * .6f, y + i * 26 - 14, spread, Cream);
    }

    /// <summary>Small drifting lights in the evening air.</summary>
    public void Motes(float x0, float x1, float y0, float y1, int count)
    {
        for (int i = 0; i < count && !air.IsDay; i++)
        {
            float x = Between(x0, x1),
                y = Between(y0, y1),
                size = Between(1.2f, 2.8f);
            if (i % 3 == 0)
                Enliven(LifeKind.Mote, x, y, 12, Hex("#FFE9A8"));
            brush.Glow(x, y, size * 7, Hex("#FFD98A"), .5f);
            brush.Dot(x, y, size, Hex("#FFF3C8"));
        }
    }
}
