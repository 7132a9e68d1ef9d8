namespace Korvane.Painter;

sealed partial class Stagehand
{
    static readonly SKColor Rope = Hex("#E0BC84"), Enamel = Hex("#F4EBDD");

    /// <summary>The near side of a boat, painted after whoever is aboard.</summary>
    public void Hull(float x, float y, float width, SKColor colour, float degrees = 0)
    {
        using var there = brush.At(x, y, degrees, width / 600);
        var side = Shape.Closed((-300, -34, 1), (-120, 0), (120, 0), (316, -52, 1), (220, 110), (-210, 110));
        brush.Fill(side, colour);
        using (brush.Within(side))
        {
            foreach (var drop in new[] { 40, 76 })
                brush.Line(Shape.Open((-310, drop - 36), (0, drop), (320, drop - 50)), Contour(colour), 3, .7f);
        }
        brush.Rod(Cream, 12, (-300, -34), (-120, 0), (120, 0), (316, -52));
    }

    /// <summary>A bathtub under sail, likewise.</summary>
    public void Tub(float x, float y, float width, float degrees = 0)
    {
        using var there = brush.At(x, y, degrees, width / 400);
        brush.Rod(Gold, 12, (-170, 0), (-170, -54), (-144, -66), (-128, -46));
        brush.Fill(Shape.Closed((-190, 0, 1), (190, 0, 1), (160, 100), (90, 130), (-90, 130), (-160, 100)), Enamel);
        brush.Rod(Steel, 20, (-196, 0), (196, 0));
    }

    /// <summary>Water in front of everything, from that height down.</summary>
    public void Waves(float y, SKColor water)
    {
        for (var row = 0; y + row * 44 < Height; row++)
        {
            var top = y + row * 44;
            Knot[] crests = [.. Enumerable.Range(-1, 24).Select(at => new Knot(at * 64 + row * 37 - 40, top + at % 2 * 24, at % 2 == 0))];
            brush.Fill(Shape.Closed([.. crests, (Width + 90, top + 110, 1), (-110, top + 110, 1)]), Mix(water, Night, row * .1f), .6f, 0);
            brush.Line(Shape.Open(crests), Glass, 4, .7f);
        }
    }

    /// <summary>A table or a counter that hides the legs of whoever is behind it.</summary>
    public void Counter(float left, float right, float y, SKColor colour)
    {
        brush.Fill(Shape.Box(left + 14, y + 40, right - left - 28, Height - y), Shade(colour));
        brush.Fill(Shape.Polygon((left + 30, y), (right - 30, y), (right, y + 56), (left, y + 56)), colour);
    }

    public void Shelf(float left, float right, float y) => brush.Fill(Shape.Box(left, y, right - left, 16, 3), Wood);

    public void Ladder(Knot foot, Knot top)
    {
        for (var rung = .08f; rung < 1; rung += .12f)
        {
            var (x, y) = (float.Lerp(foot.X, top.X, rung), float.Lerp(foot.Y, top.Y, rung));
            brush.Rod(Wood, 9, (x - 44, y), (x + 44, y));
        }
        foreach (var side in Sides)
            brush.Rod(Brown, 13, (foot.X + side * 46, foot.Y), (top.X + side * 46, top.Y));
    }

    public void Cord(params Knot[] knots) => brush.Rod(Rope, 7, knots);

    /// <summary>The ridge of a roof with its chimney, to stand on at that height.</summary>
    public void Roof(float left, float right, float y)
    {
        var (tiles, colour) = (Shape.Polygon((left, y), (right, y), (right + 150, Height + 9), (left - 150, Height + 9)), Hex("#A34B47"));
        brush.Fill(Shape.Box(left + 30, y - 110, 70, 120, 3), Hex("#B9616A"));
        brush.Fill(Shape.Box(left + 20, y - 126, 90, 22, 3), Hex("#E9D3AE"));
        brush.Fill(tiles, colour);
        using (brush.Within(tiles))
        {
            for (var row = 0; y + row * 34 < Height; row++)
            for (var x = left - 160 + row % 2 * 28; x < right + 160; x += 56)
                brush.Line(Shape.Open((x, y + row * 34 + 10), (x + 28, y + row * 34 + 36), (x + 56, y + row * 34 + 10)), Plum, 3, .5f);
        }
        brush.Rod(Shade(colour), 16, (left, y), (right, y));
    }

    public void Window(float x, float y, float width, float height, Air outside)
    {
        var pane = Shape.Box(x, y, width, height, 26);
        using (brush.Within(pane))
        using (brush.At(x, y))
        {
            var view = new Scenery(brush, outside, seed);
            view.Sky(width, height, width * .7f, height * .3f, 34);
            view.Row(-10, width + 10, height + 6, 46, 60, .5f);
        }
        brush.Rod(Cream, 8, (x + width / 2, y), (x + width / 2, y + height));
        brush.Band(pane, Cream, 16);
    }

    /// <summary>A patchwork quilt, painted after whoever lies under it.</summary>
    public void Quilt(float x, float y, float width, float height)
    {
        var cloth = Shape.Box(x, y, width, height, 60);
        SKColor[] patches = [Red, Cream, Teal, Gold, Rose];
        using (brush.Within(cloth))
        {
            for (var column = 0; column * 84 < width; column++)
            for (var row = 0; row * 84 < height; row++)
                brush.Fill(Shape.Box(x + column * 84, y + row * 84, 84, 84), patches[(column + row * 2) % patches.Length], .6f, .6f);
        }
        brush.Band(cloth, Cream, 12);
    }

    public void Bottle(float x, float y, float height, SKColor glow)
    {
        using var there = brush.At(x, y, Between(-3, 3), height / 100);
        brush.Glow(0, -36, 80, glow, .55f);
        brush.Fill(Shape.Mirrored((0, -92, 1), (8, -92, 1), (9, -68), (22, -54), (22, 0, 1), (0, 0)), Mix(glow, Glass, .3f), .7f, .7f);
        brush.Fill(Shape.Box(-7, -103, 14, 13, 2), Leather, .5f, .6f);
        brush.Note(0, -30, .7f, Plum);
    }

    /// <summary>A sheet of paper with something to show, which is painted about its middle.</summary>
    public void Placard(float x, float y, float width, float height, float degrees, Action print)
    {
        using var there = brush.At(x, y, degrees);
        brush.Fill(Shape.Box(-width / 2, -height / 2, width, height, 6), Cream, .5f);
        print();
    }

    /// <summary>What somebody says, as a picture; the tail points at them.</summary>
    public void Says(string icon, float x, float y, Knot speaker)
    {
        var tail = Shape.Polygon((x - 24, y), (x + 24, y), speaker);
        brush.Fill(Shape.Oval(x, y, 82, 68).Op(tail, SKPathOp.Union), Hex("#FFF8E6"), .3f);
        Thing(icon, x, y, 92);
    }
}
