/*
 * Paints each supply icon around the origin, as layers from back to front, so moving a line can
 * hide or bare a part. A part that needs its own place, turn or size is drawn inside a using block
 * on brush.At, and one that must stay inside an outline is drawn within brush.Within. The methods
 * do not call each other and keep no state. Thimble and Moondrop repeat the same knots, so a
 * change of shape has to be made in both.
 */
namespace Korvane.Painter;

static class SupplyIcons
{
    public static void Potion(Gouache brush)
    {
        var body = Shape.Mirrored((0, -26), (12, -26), (13, -10), (34, 12), (30, 40), (0, 46));
        brush.Fill(body, Hex("#CFE6E2"), .6f);
        // The liquid is drawn far too large, 44 units to each side and down to 60, and this scope
        // trims it to the flask. Its wavy top needs no fitting to the glass, and neither do the
        // bubbles.
        using (brush.Within(body))
        {
            brush.Fill(Shape.Closed((-44, 8, 1), (-14, 3), (14, 11), (44, 6, 1), (44, 60, 1), (-44, 60, 1)), Hex("#E5655C"));
            foreach (var (x, y, radius) in new[] { (-10f, 24f, 5f), (9, 32, 4), (4, 17, 3) })
                brush.Fill(Shape.Oval(x, y, radius, radius), Hex("#FFB59A"), .3f, .4f);
        }
        // Follows the liquid, which reaches the edge of the flask and would cover part of an
        // earlier outline.
        brush.Line(body, Hex("#4D7886"), 5);
        brush.Fill(Shape.Box(-12, -44, 24, 18, 4), Wood);
        // Hides the joint between the cork, which ends at y = -26, and the neck, which starts
        // there.
        brush.Band(Shape.Open((-15, -24), (0, -21), (15, -24)), Gold, 7);
        brush.Shine((-20, 12), (-22, 24), (-17, 33));
    }

    public static void Flower(Gouache brush)
    {
        brush.Line(Shape.Open((0, 6), (5, 28), (-2, 48)), Hex("#3A6E55"), 6);
        brush.Fill(Shape.Closed((3, 32), (18, 14), (36, 18, 1), (24, 36)), Green);
        // Six petals at steps of 60 degrees around (0, -12). Each reaches 36 units out, so the one
        // turned by 180 degrees comes down to y = 24 and covers the top of the stem at y = 6. The
        // gold disc then covers their inner ends.
        for (int i = 0; i < 6; i++)
            using (brush.At(0, -12, i * 60))
                brush.Fill(Shape.Closed((0, -4), (-14, -20), (0, -36), (14, -20)), Hex("#F2899A"));
        brush.Fill(Shape.Oval(0, -12, 11, 11), Gold);
    }

    public static void Polish(Gouache brush)
    {
        brush.Fill(Shape.Box(-30, -12, 60, 50, 8), Hex("#D98A3C"));
        brush.Fill(Shape.Oval(0, -12, 31, 11), Hex("#F2BC48"));
        brush.Fill(Shape.Box(-22, 4, 44, 20, 3), Cream, .5f, .7f);
        // Shape.Star takes no position, so the origin is moved to where the star should stand.
        using (brush.At(0, 14))
            brush.Fill(Shape.Star(8, 4, .35f), Red, .4f, 0);
        using (brush.At(26, -34))
            brush.Fill(Shape.Star(14, 4, .3f), Hex("#FFF3C0"), .4f, .8f);
    }

    public static void Soup(Gouache brush)
    {
        brush.Fill(Shape.Closed((-42, -4, 1), (42, -4, 1), (30, 34), (-30, 34)), Hex("#C9583F"));
        // As wide as the bowl, 42 to each side, and laid over its flat rim at y = -4 to make it
        // look round. The greens have to follow, or the soup would cover them.
        brush.Fill(Shape.Oval(0, -5, 42, 11), Hex("#F2C26A"));
        foreach (var (x, y) in new[] { (-16, -6), (4, -3), (20, -7) })
            brush.Fill(Shape.Oval(x, y, 5, 3.4f), Green, .4f, .5f);
        // Each wisp is one wavy line that swings 7 and then 6 units to the right of its start, so
        // i = 10 moves between x = 10 and 17.
        foreach (int i in new[] { -12, 10 })
            brush.Line(Shape.Open((i, -20), (i + 7, -30), (i, -40), (i + 6, -48)), Hex("#F4E3E0"), 4.6f, .8f);
    }

    public static void Fish(Gouache brush)
    {
        using (brush.At(0, 0, -12))
        {
            brush.Fill(Shape.Closed((-42, 2), (-18, -24), (16, -14), (40, -26, 1), (36, 2), (42, 26, 1), (16, 16), (-18, 26)), Blue);
            brush.Fill(Shape.Closed((-40, 6), (-16, 8), (14, 12), (-18, 25)), Hex("#BFE0E0"), .6f, 0);
            brush.Fill(Shape.Oval(-24, -4, 5, 5.5f), Cream, .2f, .7f);
            // The pupil sits one unit left of and one below the centre of the eye, towards the
            // mouth, and must follow the eye to be seen.
            brush.Fill(Shape.Oval(-25, -3, 2.4f, 2.6f), Plum, 0, 0);
            brush.Ink(Plum, 3.4f, (-40, 6), (-32, 8), (-28, 6));
            brush.Ink(Hex("#2F5A7E"), 3, (-6, -14), (-2, 0), (-6, 14));
        }
    }

    public static void Tin(Gouache brush)
    {
        brush.Fill(Shape.Box(-36, -12, 72, 42, 8), Red);
        brush.Fill(Shape.Oval(0, -12, 37, 17), Hex("#E9D3AE"));
        using (brush.At(0, -12))
        {
            // Flattens the star to match the lid seen at an angle: its radius of 24 becomes 12 in
            // height, within the lid's 17. Called after At, it squeezes around the lid's centre;
            // called before, it would also halve the shift to y = -12. The band below counts on
            // the end of the block to undo it.
            brush.Canvas.Scale(1, .5f);
            brush.Fill(Shape.Star(24, 4, .35f), Gold, .4f, .6f);
        }
        brush.Band(Shape.Open((-34, 12), (0, 22), (34, 12)), Cream, 8);
    }

    public static void Thimble(Gouache brush)
    {
        brush.Fill(Shape.Closed((-24, 42, 1), (-18, -2), (0, -8), (18, -2), (24, 42, 1)), Steel);
        // Nine dimples in a square, at x = -10, 0 and 10 and y = 10, 20 and 30.
        for (int i = 0; i < 3; i++)
        for (int j = 0; j < 3; j++)
            brush.Fill(Shape.Oval(-10 + j * 10, 10 + i * 10, 2.2f, 2.2f), Hex("#6E8FA0"), 0, 0);
        brush.Glow(0, -20, 30, Hex("#FFC860"), .9f);
        brush.Fill(Shape.Closed((0, -46, 1), (15, -20), (0, -6), (-15, -20)), Hex("#F5A83A"));
        brush.Shine((-6, -22), (-4, -16));
    }

    public static void Moondrop(Gouache brush)
    {
        brush.Fill(Shape.Closed((-24, 42, 1), (-18, -2), (0, -8), (18, -2), (24, 42, 1)), Hex("#5F7FB6"));
        // Lies between the body and the flame, so it lights the body and leaves the flame's own
        // colour clear.
        brush.Glow(0, -20, 30, Hex("#CFE4FF"), .9f);
        brush.Fill(Shape.Closed((0, -46, 1), (15, -20), (0, -6), (-15, -20)), Hex("#DCEBFA"));
        brush.Shine((-6, -22), (-4, -16));
    }

    public static void Reel(Gouache brush)
    {
        brush.Fill(Shape.Box(-26, -38, 52, 12, 4), Wood);
        brush.Fill(Shape.Box(-18, -26, 36, 52, 2), Gold);
        // Five slanted threads, each falling 4 units from left to right. The last runs from y = 20
        // to 24 and so stays above the lower rim at 26.
        for (int i = 0; i < 5; i++)
            brush.Ink(Brown, 2.6f, (-18, -20 + i * 10), (18, -16 + i * 10));
        brush.Fill(Shape.Box(-26, 26, 52, 12, 4), Wood);
        brush.Line(Shape.Open((18, 10), (36, 18), (42, -20)), Gold, 4);
    }

    public static void Pie(Gouache brush)
    {
        brush.Fill(Shape.Closed((-42, 8, 1), (42, 8, 1), (32, 34, 1), (-32, 34, 1)), Steel);
        brush.Fill(Shape.Closed((-42, 10), (-30, -16), (0, -26), (30, -16), (42, 10)), Hex("#E0A258"));
        brush.Glow(0, -6, 20, Hex("#FFE08A"), .9f);
        brush.Fill(Shape.Closed((-8, -14), (8, -14), (11, -4), (6, 6), (-6, 6), (-11, -4)), Hex("#FFD870"), .4f, .7f);
        // Nine scallops from x = -38 to 38, painted last because they hide the seam where the
        // crust, ending at y = 10, meets the tin, starting at 8. Neighbours are 9.5 apart and 12
        // wide, so they overlap without gaps.
        for (int i = -4; i < 5; i++)
            brush.Fill(Shape.Oval(i * 9.5f, 9, 6, 5), Hex("#C98238"), .6f, .5f);
    }

    public static void Basket(Gouache brush)
    {
        // The handle comes first, so that its ends at y = 0 vanish behind the basket and the
        // cloth.
        brush.Band(Shape.Open((-30, 0), (-20, -38), (20, -38), (30, 0)), Wood, 8);
        brush.Fill(Shape.Closed((-40, -4, 1), (40, -4, 1), (32, 38, 1), (-32, 38, 1)), Hex("#C88A56"));
        // Each line is 2 units shorter at both ends than the one above, to follow the narrowing
        // sides: 36 to each side at y = 8, but 32 at y = 28.
        for (int i = 0; i < 3; i++)
            brush.Ink(Hex("#8A5246"), 3, (-36 + i * 2, 8 + i * 10), (36 - i * 2, 8 + i * 10));
        brush.Fill(Shape.Closed((-40, -8, 1), (40, -8, 1), (24, 10, 1), (0, 0), (-22, 12, 1)), Hex("#F4D9C0"));
        foreach (int i in new[] { -1, 0, 1 })
            brush.Line(Shape.Open((i * 20 - 6, -7), (i * 20 - 2, 4)), Red, 5);
    }

    public static void Spring(Gouache brush)
    {
        brush.Fill(Shape.Box(-32, 0, 64, 42, 4), Violet);
        brush.Line(Shape.Open((0, 0), (-11, -8), (11, -15), (-11, -22), (8, -30)), Steel, 5.4f);
        // Covers the upper end of the spring: the head reaches down to y = -28, and the spring
        // ends at -30.
        brush.Fill(Shape.Oval(4, -38, 11, 10), Red);
        using (brush.At(0, 22))
            brush.Fill(Shape.Star(14), Gold, .5f, .6f);
        // The origin is moved to the hinge at the box's upper left corner and the lid drawn from
        // there, so another angle swings the lid without tearing it off the box.
        using (brush.At(-34, 0, -52))
            brush.Fill(Shape.Box(0, -8, 62, 8, 2), Hex("#9A78BE"));
    }

    public static void Paint(Gouache brush)
    {
        brush.Fill(Shape.Closed((-30, -14, 1), (30, -14, 1), (27, 40, 1), (-27, 40, 1)), Steel);
        brush.Fill(Shape.Oval(0, -14, 30, 9), Red);
        // Starts inside the red surface and has its colour, so the two read as paint running over
        // the rim.
        brush.Fill(Shape.Closed((-26, -10), (-20, 18), (-12, 4), (-4, 24), (2, -6)), Red, .8f, .6f);
        using (brush.At(20, -24, 28))
        {
            brush.Band(Shape.Open((0, -22), (0, 8)), Wood, 7);
            brush.Fill(Shape.Box(-8, 6, 16, 14, 2), Hex("#7A4632"));
        }
    }

    public static void Anchorline(Gouache brush)
    {
        // Three loops, each 9 units higher and 3 narrower to each side than the last: the widths
        // are 28, 25 and 22. Going upwards, each loop lies on top of the one below.
        for (int i = 0; i < 3; i++)
            brush.Band(Shape.Oval(-8, 10 - i * 9, 28 - i * 3, 15), Hex("#E0BC84"), 8, .8f);
        brush.Band(Shape.Open((18, -20), (34, -36)), Hex("#E0BC84"), 6);
        brush.Ink(Hex("#4F5A86"), 6, (34, -38), (34, 0));
        brush.Ink(Hex("#4F5A86"), 6, (20, -10), (26, 2), (34, 5), (42, 2), (46, -10));
    }

    public static void Sweet(Gouache brush)
    {
        using (brush.At(0, 0, -18))
        {
            brush.Fill(Shape.Closed((-44, -18, 1), (-20, -4), (-20, 4), (-44, 18, 1)), Cream);
            brush.Fill(Shape.Closed((44, -18, 1), (20, -4), (20, 4), (44, 18, 1)), Cream);
            // Painted after the wrapper's wings, since it reaches 24 units to each side and covers
            // their inner edges at 20.
            brush.Fill(Shape.Oval(0, 0, 24, 21), Hex("#F08A3C"));
            brush.Ink(Cream, 5, (-8, -17), (2, 0), (-6, 17));
        }
    }

    public static void Offcuts(Gouache brush)
    {
        using (brush.At(-14, 8, -14))
            brush.Fill(Shape.Closed((-22, -18, 1), (-10, -14, 1), (0, -20, 1), (10, -14, 1), (22, -18, 1), (20, 20, 1), (-20, 20, 1)), Red);
        using (brush.At(16, -10, 12))
        {
            var outline = Shape.Closed((-22, -18, 1), (22, -20, 1), (18, -6, 1), (23, 4, 1), (18, 18, 1), (-20, 20, 1));
            brush.Fill(outline, Gold);
            // The stripes run from y = -30 to 30, longer than the patch, and this scope cuts them
            // off along its uneven edge.
            using (brush.Within(outline))
            {
                foreach (int i in new[] { -1, 0, 1 })
                    brush.Band(Shape.Open((i * 14, -30), (i * 14 + 4, 30)), Cream, 5, 0);
            }
        }
        using (brush.At(10, 26, -6))
            brush.Fill(Shape.Closed((-16, -12, 1), (16, -14, 1), (13, 0, 1), (17, 13, 1), (-16, 13, 1)), Lagoon);
    }

    public static void Goldleaf(Gouache brush)
    {
        using (brush.At(-6, 6, -8))
            brush.Fill(Shape.Box(-28, -28, 56, 56, 2), Cream);
        using (brush.At(4, -4, 7))
        {
            brush.Fill(Shape.Closed((-26, -27, 1), (20, -28, 1), (28, -18, 1), (26, 27, 1), (-28, 26, 1)), Gold);
            // The folded corner. It shares the points (20, -28) and (28, -18) with the slanted
            // edge of the leaf above, so move them in both.
            brush.Fill(Shape.Closed((20, -28, 1), (18, -16, 1), (28, -18, 1)), Hex("#FFF0B8"), .4f, .6f);
            brush.Shine((-18, 8), (-8, -14));
            brush.Shine((-4, 14), (8, -12));
        }
    }
}
