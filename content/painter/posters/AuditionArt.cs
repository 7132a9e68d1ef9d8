/*
 * Paints what an audition screen needs onto the caller's brush: a backdrop, a lottery churn, and
 * posters with their decoration. Nothing is kept between calls, and everything is drawn from back
 * to front, so the order of the calls decides what hides what. The churn, its lots, lid and crank
 * each have coordinates of their own, so that they can be placed and moved separately; Tombola
 * joins the same parts into one still picture.
 */
namespace Korvane.Painter;

/// <summary>The way to the stage door, the tombola's churn, and the pictures that announce auditions.</summary>
static class AuditionArt
{
    public static readonly SKSize PosterSize = new(244, 102),
        StageSize = new(680, 564),
        RibbonSize = new(230, 120);

    /// <summary>The churn's, where the layout shows how full it is.</summary>
    public static readonly SKRect Window = SKRect.Create(136, 148, 128, 220);

    /// <summary>The corridor behind the Drip, with room for the door.</summary>
    public static void Corridor(Gouache brush, Scenery scenery)
    {
        const float Floor = 640;
        scenery.Planks("#5A4266", 0, Floor);
        scenery.Floor("#8A5A4A", Floor);
        brush.Glow(667, 330, 620, Hex("#FFB870"), .26f);
        brush.Line(Shape.Open((340, 22), (667, 32), (994, 22)), Hex("#C9A06E"), 3);

        brush.Band(Shape.Open((60, 250), (380, 250)), Hex("#8A5246"), 9);
        string[] cloths = ["#B9616A", "#3F6A86", "#D9A24A", "#6E58A6"];
        // Steps of 74 put the four costumes at 110, 184, 258 and 332, on a rail that ends at 380;
        // a fifth would hang at 406, beyond it.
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

    /// <summary>An old butter churn with a window and a tray, in a box of 400 by 480. The layout puts in the lots.</summary>
    public static void Churn(Gouache brush)
    {
        brush.LineWidth = 4;
        brush.Ground(200, 462, 210, 18);
        foreach (int side in Sides)
            brush.Fill(Shape.Box(190 + side * 96, 430, 20, 32, 4), Shade(Wood));
        brush.Fill(
            Shape.Closed((88, 62, 1), (312, 62, 1), (340, 180), (342, 310), (318, 440, 1), (82, 440, 1), (58, 310), (60, 180)), Wood);
        // The staves are 42 apart at the top, 54 at the belly and 45 at the foot, which makes the
        // barrel look round: the outermost runs from 284 through 308 to 290.
        foreach (var x in new[] { -2, -1, 0, 1, 2 })
            brush.Line(Shape.Open((200 + x * 42, 70), (200 + x * 54, 250), (200 + x * 45, 434)), Shade(Wood), 2.4f, .7f);
        brush.Fill(Shape.Oval(200, 62, 112, 17), Plum, .3f);
        foreach (var (y, half) in new[] { (98, 127), (404, 130) })
            brush.Band(Shape.Open((200 - half, y), (200, y + 13), (200 + half, y)), Gold, 17);
        // Goes down before the pane and is 13 units wider all round, so that the pane leaves a
        // frame of that width.
        brush.Fill(Shape.Box(Window.Left - 13, Window.Top - 13, Window.Width + 26, Window.Height + 26, 24), Gold);
        brush.Flat(Shape.Box(Window.Left, Window.Top, Window.Width, Window.Height, 14), Plum);
        brush.Fill(Shape.Closed((234, 424, 1), (384, 424, 1), (364, 456), (254, 456)), Gold);
    }

    /// <summary>Folded lots in a heap, as wide as the window and a little higher.</summary>
    public static void Lots(Gouache brush)
    {
        SKColor[] papers = [Cream, Rose, Cream, Glass, Lamplight];
        brush.LineWidth = 2;
        // From the bottom up, from y = 226 to 22, so that each row overlaps the one beneath. The
        // heap spills past the window's sides and bottom, so whoever shows it has to clip it.
        for (int row = 0; row < 13; row++)
        {
            for (int column = 0; column < 6; column++)
            {
                // A sine of row and column makes the lots look thrown in, yet gives the same heap
                // at every painting. Row 0, column 0 gets 0 and lies straight at (4, 226); others
                // shift by up to 5 and turn by up to 40 degrees.
                var wobble = MathF.Sin(row * 2.7f + column * 4.1f);
                using var place = brush.At(column * 26 - row % 2 * 13 + 4, 226 - row * 17 + wobble * 5, wobble * 40);
                brush.Fill(Shape.Box(-19, -10, 38, 20, 3), papers[(row * 3 + column * 2) % papers.Length], .5f, .8f);
                brush.Line(Shape.Open((0, -9), (0, 9)), Brown, 1.4f, .5f);
            }
        }
    }

    /// <summary>In a box of 280 by 72.</summary>
    public static void Lid(Gouache brush)
    {
        brush.LineWidth = 4;
        brush.Fill(Shape.Closed((14, 62, 1), (40, 36), (140, 24), (240, 36), (266, 62, 1)), Light(Wood));
        brush.Disc(140, 18, 13, Red);
    }

    /// <summary>Around its axle, in a box of 200.</summary>
    public static void Crank(Gouache brush)
    {
        brush.LineWidth = 4;
        brush.Rod(Leather, 17, (0, 0), (64, 44));
        brush.Disc(64, 44, 20, Red);
        // Last, to cover the end of the rod. The axle is the origin, so turning the brush there
        // turns the crank in place.
        brush.Disc(0, 0, 24, Gold);
    }

    /// <summary>The churn with some lots left in it, around its middle.</summary>
    public static void Tombola(Gouache brush, float x, float y, float scale)
    {
        // Brings the middle of the box, (200, 240), to the given point at any scale. It holds
        // until the method ends, so all the parts below are placed in the churn's own units.
        using var place = brush.At(x - 200 * scale, y - 240 * scale, scale: scale);
        Churn(brush);
        // The clip comes before the shift because it is measured in the churn's units. The extra
        // 70 sink the top row to about y = 240, which leaves the upper window empty, and the
        // lowest rows are cut off.
        using (brush.Within(Shape.Box(Window.Left, Window.Top, Window.Width, Window.Height, 14)))
        using (brush.At(Window.Left, Window.Top + 70))
            Lots(brush);
        using (brush.At(60, 2))
            Lid(brush);
        using (brush.At(326, 236))
            Crank(brush);
    }

    /// <summary>Calm cloth for the words, and somebody or something at the right.</summary>
    public static void Poster(Gouache brush, SKColor cloth, Actor? host, string icon)
    {
        var (width, height) = (PosterSize.Width, PosterSize.Height);
        brush.Fill(Shape.Box(-4, -4, width + 8, height + 8), cloth, .7f, 0);
        // The circle begins at 244 - 30 - 76 = 138, so the rays leave the cloth to the left of it
        // plain for the words.
        using (brush.Within(Shape.Circle(width - 30, height / 2, 76)))
            brush.Rays(width - 44, height / 2, 140, cloth, 14);
        brush.Glow(width - 44, height / 2, 90, Lamplight, .45f);
        // The icon counts only when there is no host.
        if (host is null)
            Icons.Draw(brush, icon, width - 48, height / 2 + 2, 86, 6);
        else
            Portraits.Bust(brush, host, SKRect.Create(width - 98, 4, 102, 102), Mood.Happy);
    }

    /// <summary>Performers at even distances. With two, the middle is left for whoever is featured.</summary>
    public static void Company(Gouache brush, Actor[] actors)
    {
        // Even places first, then odd ones, so that the nearer performers overlap those behind
        // them.
        foreach (var (index, actor) in actors.Index().OrderBy(entry => entry.Index % 2))
        {
            var isNear = actors.Length > 2 && index % 2 == 1;
            // The 432 units between the margins are shared among the gaps, so there must be at
            // least two actors. Three stand at 124, 340 and 556, two at 124 and 556.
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
            // Made for three: they stand at 130, 340 and 550, and the middle one, at the stage's
            // centre, gets the larger crate and so stands higher.
            var (x, size) = (130 + index * 210, index == 1 ? 190 : 150);
            scenery.Crate(x - size / 2f, 552, size);
            brush.Glow(x, 460 - size * .8f, 150, Lamplight, .7f, SKBlendMode.SrcOver);
            Icons.Draw(brush, icon, x, 462 - size * .8f, 196);
        }
    }

    public static void Ribbon(Gouache brush, string icon, string above, string below)
    {
        // Everything below is drawn around the ribbon's middle. Tilted by 4 degrees, its 216 by 80
        // take up about 221 by 95, which still fits the sheet.
        using var tilt = brush.At(RibbonSize.Width / 2, RibbonSize.Height / 2, 4);
        brush.LineWidth = 2.6f;
        brush.Fill(Shape.Polygon((-108, -40), (108, -40), (96, 0), (108, 40), (-108, 40), (-96, 0)), Red);
        brush.Line(Shape.Box(-88, -33, 176, 66, 4), Gold, 2);
        Icons.Draw(brush, icon, -92, -36, 46, -14);
        brush.Write(above, 0, -6, 19, Cream, Contour(Red), 160, strong: true);
        brush.Write(below, 0, 22, 22, Hex("#FFE08A"), Contour(Red), 164, strong: true);
    }
}
