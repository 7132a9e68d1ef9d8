namespace Korvane.Painter;

/// <summary>The stage door, the tombola's drum, and the pictures that announce auditions.</summary>
static class AuditionArt
{
    /// <summary>Where the layout puts the two leaves of the door.</summary>
    public static readonly SKRect Doorway = SKRect.Create(467, 150, 400, 490);

    public static readonly SKSize PosterSize = new(244, 102),
        StageSize = new(680, 564),
        RibbonSize = new(230, 120);

    /// <summary>The corridor behind the Drip, with a hole where the door is.</summary>
    public static void Corridor(Gouache brush, Scenery scenery)
    {
        scenery.Planks("#5A4266", 0, Doorway.Bottom);
        scenery.Floor("#8A5A4A", Doorway.Bottom);
        brush.Glow(667, 330, 620, Hex("#FFB870"), .26f);
        brush.Fill(Shape.Box(Doorway.Left - 30, Doorway.Top - 26, Doorway.Width + 60, Doorway.Height + 28, 8), Wood);
        brush.Fill(Shape.Box(Doorway.Left - 46, Doorway.Top - 34, Doorway.Width + 92, 20, 5), Light(Wood));
        brush.Flat(Shape.Box(Doorway.Left, Doorway.Top, Doorway.Width, Doorway.Height), Plum);
        brush.Line(Shape.Open((340, 54), (667, 64), (994, 54)), Hex("#C9A06E"), 3);

        brush.Band(Shape.Open((60, 250), (380, 250)), Hex("#8A5246"), 9);
        string[] cloths = ["#B9616A", "#3F6A86", "#D9A24A", "#6E58A6"];
        foreach (var (index, cloth) in cloths.Index())
            scenery.Costume(110 + index * 74, 268, 1.7f, cloth, "#FBE3B5", index);
        brush.Fill(Shape.Box(980, 210, 250, 200, 6), Leather);
        foreach (var (icon, x, y, degrees) in new[] { ("news", 1040, 272, -8), ("auditionTicket", 1160, 264, 9), ("sheet", 1110, 350, 3) })
            Icons.Draw(brush, icon, x, y, 104, degrees);
        scenery.Crate(1110, 690, 130);
        Icons.Draw(brush, "gull", 1176, 544, 104);
        Icons.Draw(brush, "umbrella", 950, 566, 170, -30);
        scenery.Crate(40, 716, 120);
        scenery.Motes(420, 940, 120, 600, 24);
    }

    /// <summary>The left leaf; the right one is its mirror image.</summary>
    public static void Leaf(Gouache brush, bool isRight)
    {
        var (width, height) = (Doorway.Width / 2, Doorway.Height);
        using var side = brush.At(isRight ? width : 0, 0, mirror: isRight);
        brush.LineWidth = 3;
        brush.Fill(Shape.Box(-2, -2, width + 1, height - 4, 2), Hex("#2B6A74"));
        foreach (var (top, tall) in new[] { (30, 190), (280, 170) })
        {
            brush.Fill(Shape.Box(28, top, width - 60, tall, 8), Shade(Teal), .6f);
            brush.Line(Shape.Box(38, top + 10, width - 80, tall - 20, 5), Gold, 2.4f, .8f);
        }
        brush.Star(width / 2 - 2, 124, 40, Gold);
        brush.Disc(width - 20, 250, 11, Gold);
    }

    /// <summary>In white, to be tinted: the light that falls through under the door.</summary>
    public static void Spill(Gouache brush)
    {
        using var light = new SKPaint
        {
            IsAntialias = true,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7),
            Shader = SKShader.CreateLinearGradient(
                new(0, 114), new(0, 230), [SKColors.White, Faded(SKColors.White, .2f)], SKShaderTileMode.Clamp),
        };
        brush.Canvas.DrawPath(Shape.Polygon((226, 112), (634, 112), (830, 240), (30, 240)), light);
    }

    /// <summary>Nearly white, to be tinted.</summary>
    public static void Lamp(Gouache brush)
    {
        brush.LineWidth = 2.4f;
        brush.Line(Shape.Open((32, 0), (32, 12)), Plum, 2.4f);
        brush.Fill(Shape.Closed((20, 14), (44, 14), (56, 32), (44, 52), (20, 52), (8, 32)), Hex("#FFFBF0"), .5f);
        foreach (int side in Sides)
            brush.Line(Shape.Open((32 + side * 7, 15), (32 + side * 13, 32), (32 + side * 7, 51)), Brown, 1.6f, .6f);
        brush.Fill(Shape.Box(23, 9, 18, 6, 2), Leather, .5f, .5f);
        brush.Fill(Shape.Box(24, 50, 16, 5, 2), Leather, .5f, .5f);
        brush.Line(Shape.Open((32, 55), (32, 63)), Red, 2.6f);
    }

    /// <summary>Eight sides and a crank, around the origin, in a box of 400.</summary>
    public static void Drum(Gouache brush)
    {
        Knot Corner(int index, float radius) => (MathF.Cos(index * MathF.PI / 4) * radius, MathF.Sin(index * MathF.PI / 4) * radius);
        brush.LineWidth = 4;
        brush.Fill(Shape.Polygon([.. Enumerable.Range(0, 8).Select(index => Corner(index, 190))]), Wood);
        SKColor[] panels = [Red, Cream, Teal, Cream];
        for (int index = 0; index < 8; index++)
            brush.Fill(Shape.Polygon((0, 0), Corner(index, 168), Corner(index + 1, 168)), panels[index % 4], .6f);
        for (int index = 0; index < 8; index++)
            brush.Disc(Corner(index, 176).X, Corner(index, 176).Y, 8, Gold);
        brush.Disc(0, 0, 44, Gold);
        brush.Rod(Leather, 16, (0, 0), (92, 62));
        brush.Disc(92, 62, 20, Red);
    }

    /// <summary>What the drum rests on. Its axle is the origin.</summary>
    public static void Stand(Gouache brush)
    {
        brush.LineWidth = 4;
        brush.Ground(0, 322, 250, 22);
        foreach (int side in Sides)
            brush.Band(Shape.Open((0, 0), (side * 130, 296)), Shade(Wood), 30);
        brush.Fill(Shape.Box(-220, 284, 440, 40, 10), Wood);
        brush.Fill(Shape.Closed((84, 266, 1), (216, 266, 1), (196, 290), (104, 290)), Gold);
    }

    public static void Tombola(Gouache brush, float x, float y, float scale)
    {
        using var place = brush.At(x, y, scale: scale);
        Stand(brush);
        Drum(brush);
    }

    /// <summary>Calm cloth for the words, and somebody or something at the right.</summary>
    public static void Poster(Gouache brush, SKColor cloth, Actor? host, string icon)
    {
        var (width, height) = (PosterSize.Width, PosterSize.Height);
        brush.Fill(Shape.Box(-4, -4, width + 8, height + 8), cloth, .7f, 0);
        using (brush.Within(Shape.Circle(width - 30, height / 2, 76)))
            brush.Rays(width - 44, height / 2, 140, cloth, 14);
        brush.Glow(width - 44, height / 2, 90, Lamplight, .45f);
        if (host is null)
            Icons.Draw(brush, icon, width - 48, height / 2 + 2, 86, 6);
        else
            Portraits.Bust(brush, host, SKRect.Create(width - 98, 4, 102, 102), Mood.Happy);
    }

    /// <summary>Performers at even distances. With two, the middle is left for whoever is featured.</summary>
    public static void Company(Gouache brush, Actor[] actors)
    {
        foreach (var (index, actor) in actors.Index().OrderBy(entry => entry.Index % 2))
        {
            var isNear = actors.Length > 2 && index % 2 == 1;
            var x = 124 + index * (StageSize.Width - 248) / (actors.Length - 1);
            Portraits.Stand(brush, actor, x, isNear ? 552 : 524, isNear ? .42f : .36f, isNear ? Mood.Happy : Mood.Normal);
        }
    }

    /// <summary>Props on crates.</summary>
    public static void Display(Gouache brush, string[] icons)
    {
        var scenery = new Scenery(brush, Air.Dusk, 1);
        brush.LineWidth = 2.6f;
        foreach (var (index, icon) in icons.Index())
        {
            var (x, size) = (130 + index * 210, index == 1 ? 190 : 150);
            scenery.Crate(x - size / 2f, 552, size);
            brush.Glow(x, 460 - size * .8f, 150, Lamplight, .7f, SKBlendMode.SrcOver);
            Icons.Draw(brush, icon, x, 462 - size * .8f, 196);
        }
    }

    public static void Ribbon(Gouache brush, string icon, string above, string below)
    {
        using var tilt = brush.At(RibbonSize.Width / 2, RibbonSize.Height / 2, 4);
        brush.LineWidth = 2.6f;
        brush.Fill(Shape.Polygon((-108, -40), (108, -40), (96, 0), (108, 40), (-108, 40), (-96, 0)), Red);
        brush.Line(Shape.Box(-88, -33, 176, 66, 4), Gold, 2);
        Icons.Draw(brush, icon, -92, -36, 46, -14);
        brush.Write(above, 0, -6, 19, Cream, Contour(Red), 160, strong: true);
        brush.Write(below, 0, 22, 22, Hex("#FFE08A"), Contour(Red), 164, strong: true);
    }
}
