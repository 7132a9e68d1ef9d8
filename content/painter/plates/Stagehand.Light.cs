namespace Korvane.Painter;

sealed partial class Stagehand
{
    static readonly SKColor Night = Hex("#1F1A4A"), Warmth = Hex("#FFC766");

    public void Light(float x, float y, float radius, float strength = .65f) => brush.Glow(x, y, radius, Warmth, strength);

    /// <summary>Lays a colour over all that has been painted so far.</summary>
    public void Wash(SKColor colour, float alpha) => brush.Flat(Shape.Box(0, 0, Width, Height), Faded(colour, alpha));

    public void Dim(float alpha = .4f) => Wash(Night, alpha);

    /// <summary>A shaft of light that widens to a pool where it lands.</summary>
    public void Beam(Knot from, Knot to, float width)
    {
        for (var share = 1f; share > .5f; share -= .12f)
        {
            var half = width * share / 2;
            var pool = Shape.Oval(to.X, to.Y, half, half / 6);
            var shaft = Shape.Polygon((from.X - 24, from.Y), (from.X + 24, from.Y), (to.X + half, to.Y), (to.X - half, to.Y));
            brush.Flat(shaft.Op(pool, SKPathOp.Union), Faded(Hex("#FFE9B0"), .13f));
        }
    }

    public void Rays(float x, float y)
    {
        Light(x, y, 620);
        brush.Rays(x, y, 1500, Gold, 16);
    }

    /// <summary>A sound that spreads.</summary>
    public void Rings(float x, float y, float radius, int count = 5)
    {
        for (var ring = 1; ring <= count; ring++)
            brush.Line(Shape.Circle(x, y, radius * ring / count), Cream, 12 - ring, .8f - .5f * ring / count);
    }

    public void Rain(int drops = 260)
    {
        for (var drop = 0; drop < drops; drop++)
        {
            var (x, y, length) = (Between(0, Width + 40), Between(-30, Height), Between(24, 60));
            brush.Line(Shape.Open((x, y), (x - length / 4, y + length)), Glass, length / 20, .55f, Gouache.Unbroken);
        }
    }

    public void Fog(float top, float bottom, float alpha = .3f)
    {
        for (var bank = 0; bank < 16; bank++)
            brush.Dust(Between(0, Width), Between(top, bottom), Between(180, 340), Between(26, 54), Hex("#EDE4F2"), alpha);
    }

    public void Confetti(int count = 110)
    {
        for (var scrap = 0; scrap < count; scrap++)
        {
            using (brush.At(Between(0, Width), Between(0, Height), Between(0, 180)))
                brush.Flat(Shape.Box(-7, -3, 14, 6, 2), Lamps[scrap % Lamps.Length]);
        }
    }

    public void Bubbles(float x, float y, float spread, int count)
    {
        for (var bubble = 0; bubble < count; bubble++)
        {
            var skin = Shape.Circle(x + Between(-spread, spread), y - Between(0, 2 * spread), Between(5, 20));
            brush.Flat(skin, Faded(Glass, .25f));
            brush.Line(skin, Hex("#E6FAFA"), 2.6f, .85f);
        }
    }

    public void Bolt(float x, float y, float scale)
    {
        Light(x, y + 110 * scale, 260 * scale);
        using (brush.At(x, y, 8, scale))
            brush.Fill(Shape.Polygon((-10, 0), (50, 0), (18, 84), (58, 84), (-36, 240), (-6, 122), (-48, 122)), Hex("#FFE08A"));
    }

    public void Snore(float x, float y)
    {
        for (var breath = 0; breath < 3; breath++)
            brush.Write("z", x + breath * 44, y - breath * 52, 48 + breath * 18, Cream, Plum, strong: true);
    }

    /// <summary>Draws the eye to the middle; the last thing done to every plate.</summary>
    public void Finish()
    {
        using var shader = SKShader.CreateRadialGradient(
            new(Width / 2, Height / 2), Width * .62f, [Faded(Night, 0), Faded(Night, .42f)], [.6f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        brush.Canvas.DrawPaint(paint);
    }
}
