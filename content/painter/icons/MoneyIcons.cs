/*
 * Paints currencies and containers of goods as icons, looked up by method name through Icons.
 * Solid things are built from a silhouette, then lighter faces, then the lines along their edges,
 * so the same corner often stands in several calls and has to be changed in each. Parts that are
 * to look tucked in are painted before the body that hides their ends. Turned or shifted details
 * are wrapped in At, whose effect ends with its block.
 */
namespace Korvane.Painter;

static class MoneyIcons
{
    public static void Coin(Gouache brush)
    {
        // The dark oval lies 5 to the right of the gold one and 4 below it, and what stays visible
        // reads as the thickness of the coin.
        brush.Fill(Shape.Oval(3, 4, 39, 40), Hex("#B9772E"));
        brush.Fill(Shape.Oval(-2, 0, 38, 39), Gold);
        brush.Line(Shape.Oval(-2, 0, 28, 29), Hex("#B9772E"), 3.6f);
        // Puts the origin in the middle of the coin for the inner shape only; the line after it
        // adds the -2 itself.
        using (brush.At(-2, 0))
            brush.Fill(
                Shape.Closed((-13, -12, 1), (0, -17), (13, -12, 1), (16, 2), (12, 15, 1), (-12, 15, 1), (-16, 2)),
                Hex("#FFE08A"), .8f);
        brush.Line(Shape.Open((-2, -16), (-2, 14)), Hex("#B9772E"), 3);
        brush.Shine((-29, -12), (-20, -26), (-9, -31));
    }

    public static void Gem(Gouache brush)
    {
        brush.Fill(Shape.Closed((-24, -32, 1), (24, -32, 1), (42, -8, 1), (0, 44, 1), (-42, -8, 1)), Hex("#6FC1D8"));
        // The front facet and the one beside it share the corner (-14, -8) with the lines below,
        // which are drawn last to cover the seams between the colours.
        brush.Fill(Shape.Closed((-14, -8, 1), (14, -8, 1), (0, 42, 1)), Hex("#A8E6EC"), .5f, 0);
        brush.Fill(Shape.Closed((-24, -32, 1), (0, -32, 1), (-14, -8, 1), (-42, -8, 1)), Hex("#D2F4F0"), .4f, 0);
        brush.Line(Shape.Open((-40, -8, 1), (40, -8, 1)), Hex("#32779C"), 3);
        brush.Line(Shape.Open((-24, -30, 1), (-14, -8, 1), (0, 40, 1), (14, -8, 1), (24, -30, 1)), Hex("#32779C"), 2.6f, .8f);
        brush.Line(Shape.Open((-14, -8, 1), (0, -31, 1), (14, -8, 1)), Hex("#32779C"), 2.6f, .8f);
    }

    /// <summary>
    /// Within this class the plain name Amber means this method and hides the palette colour.
    /// </summary>
    public static void Amber(Gouache brush)
    {
        brush.Fill(Shape.Closed((-6, -42), (22, -28), (38, 4), (24, 36), (-10, 42), (-36, 20), (-36, -14)), Hex("#EE9A35"));
        brush.Fill(Shape.Closed((-4, -28), (16, -18), (24, 4), (10, 22), (-12, 24), (-24, 6), (-22, -12)), Hex("#FFC55E"), .8f, 0);
        brush.Note(0, 0, 1, Hex("#A8562A"));
        brush.Shine((-26, -8), (-20, -22), (-8, -31));
    }

    public static void Pearl(Gouache brush)
    {
        // The last pearl lies over the other two. The shine scales with the radius: for the first
        // it runs from about (-24.6, 12.1) to (-19.8, 4.5).
        foreach (var (x, y, radius) in new[] { (-16f, 14f, 19f), (18, 16, 16), (2, -16, 18) })
        {
            brush.Fill(Shape.Oval(x, y, radius, radius), Hex("#EDE0EC"), .9f);
            brush.Shine((x - radius * .45, y - radius * .1), (x - radius * .2, y - radius * .5));
        }
    }

    public static void Penny(Gouache brush)
    {
        // The lower end of the thread lies just inside the coin, which covers it.
        brush.Line(Shape.Open((-8, -30), (4, -48), (20, -46)), Red, 5);
        brush.Fill(Shape.Oval(0, 4, 36, 36), Hex("#D98A4E"));
        brush.Line(Shape.Oval(0, 4, 27, 27), Hex("#8F4A2E"), 3);
        // One leaf, turned to 45, 135, 225 and 315 degrees, makes the clover.
        foreach (int i in new[] { 0, 1, 2, 3 })
            using (brush.At(0, 4, i * 90 + 45))
                brush.Fill(Shape.Closed((0, -2), (-11, -12), (0, -18), (11, -12)), Green, .8f, .7f);
    }

    public static void Purse(Gouache brush)
    {
        brush.Fill(Shape.Closed((-20, -20, 1), (20, -20, 1), (42, 14), (28, 42), (-28, 42), (-42, 14)), Leather);
        brush.Band(Shape.Open((-26, -20), (0, -26), (26, -20)), Gold, 9, 1, .7f, SKStrokeCap.Round);
        // The beads are 11 apart with a radius of 7, so the second overlaps the first to look like
        // a clasp.
        brush.Dot(-5, -33, 7, Gold);
        brush.Dot(6, -34, 7, Hex("#E0A23A"));
        brush.Line(Shape.Open((-24, 8), (-28, 24), (-18, 34)), Hex("#D9A27E"), 4, .8f);
        using (brush.At(4, 14))
        {
            brush.Fill(Shape.Oval(0, 0, 14, 14), Gold, .7f, .8f);
            brush.Line(Shape.Oval(0, 0, 7, 7), Hex("#B9772E"), 3);
        }
    }

    public static void Crate(Gouache brush)
    {
        brush.Line(Shape.Open((0, -48), (0, -34)), Plum, 4);
        // The ropes end at y -14, below the crate's upper edge at -16, so the crate hides their
        // ends.
        brush.Line(Shape.Open((-30, -14), (0, -36), (30, -14)), Plum, 4);
        brush.Fill(Shape.Box(-38, -16, 76, 58, 3), Hex("#D9A566"));
        // Gaps between the boards, at y -6, 13 and 32. The upright battens come afterwards and
        // cross over them.
        foreach (int i in new[] { -1, 0, 1 })
            brush.Line(Shape.Open((-36, 13 + i * 19), (36, 13 + i * 19)), Hex("#9A6A3C"), 3.4f, .8f);
        foreach (int i in new[] { -30, 30 })
            brush.Band(Shape.Open((i, -15), (i, 41)), Hex("#B97E48"), 9, .7f);
        brush.Fill(Shape.Closed((-14, 4, 1), (14, 4, 1), (22, 14, 1), (0, 34, 1), (-22, 14, 1)), Hex("#6FC1D8"), .7f, .9f);
        brush.Line(Shape.Open((-20, 14, 1), (20, 14, 1)), Hex("#32779C"), 2.6f);
    }

    public static void Chest(Gouache brush)
    {
        brush.Fill(Shape.Box(-42, -4, 84, 46, 5), Wood);
        brush.Fill(Shape.Closed((-44, -4, 1), (-42, -26), (-26, -36), (26, -36), (42, -26), (44, -4, 1)), Hex("#C07A48"));
        // The straps run across lid and chest, so both must be there already; the lock comes last.
        foreach (int i in new[] { -26, 26 })
        {
            brush.Band(Shape.Open((i, -34), (i, 41)), Gold, 8, .7f);
        }
        brush.Fill(Shape.Box(-10, -12, 20, 22, 4), Gold);
        brush.Dot(0, -3, 3.6f, Plum);
    }

    public static void Suitcase(Gouache brush)
    {
        // The feet of the handle end at y -20, inside the case that starts at -22 and covers them.
        brush.Band(Shape.Open((-14, -20), (-14, -36), (14, -36), (14, -20)), Leather, 8, 1, .6f);
        brush.Fill(Shape.Box(-44, -22, 88, 62, 9), Hex("#B97245"));
        foreach (int i in new[] { -24, 24 })
        {
            brush.Band(Shape.Open((i, -21), (i, 39)), Hex("#7A4632"), 8, .6f);
            // Starting 6 left of the strap with a width of 12 centres the buckle on it.
            brush.Fill(Shape.Box(i - 6, -4, 12, 12, 2), Gold, .6f, .7f);
        }
        using (brush.At(0, 16, -10))
            brush.Fill(Shape.Box(-12, -8, 24, 17, 2), Hex("#8FC8C0"), .5f, .7f);
    }

    public static void Parcel(Gouache brush)
    {
        brush.Fill(Shape.Closed((-40, -20, 1), (0, -34, 1), (40, -20, 1), (40, 26, 1), (0, 44, 1), (-40, 26, 1)), Hex("#C98E58"));
        // The lighter top face ends in the near corner (0, -4), where the upright edge drawn next
        // begins.
        brush.Fill(Shape.Closed((-40, -20, 1), (0, -34, 1), (40, -20, 1), (0, -4, 1)), Hex("#E2B179"), .7f, .9f);
        brush.Line(Shape.Open((0, -4, 1), (0, 43, 1)), Hex("#7A4632"), 3.4f, .8f);
        // Both strings start and bend halfway along edges of the top face: (20, -12) is the middle
        // between (40, -20) and (0, -4). They cross near (0, -19.5), just under the bow.
        brush.Line(Shape.Open((-20, -27, 1), (20, -12, 1), (20, 35, 1)), Red, 5);
        brush.Line(Shape.Open((20, -27, 1), (-20, -12, 1), (-20, 35, 1)), Red, 5);
        using (brush.At(4, -24, 12))
        {
            brush.Fill(Shape.Closed((0, 0), (-16, -14), (-20, 0)), Red, .6f, .7f);
            brush.Fill(Shape.Closed((0, 0), (16, -14), (20, 0)), Red, .6f, .7f);
        }
    }

    public static void Box(Gouache brush)
    {
        brush.Fill(Shape.Box(-38, -8, 76, 50, 4), Hex("#3E8C84"));
        // The lid juts out by 5 on either side and overlaps the box by 4, so no gap shows between
        // them.
        brush.Fill(Shape.Box(-43, -24, 86, 20, 4), Hex("#5BAA9C"));
        brush.Band(Shape.Open((0, -24), (0, 42)), Gold, 14);
        brush.Fill(Shape.Closed((0, -25), (-12, -48), (-32, -42), (-24, -26)), Gold);
        brush.Fill(Shape.Closed((0, -25), (12, -48), (32, -42), (24, -26)), Gold);
        // The knot hides where the two loops meet.
        brush.Fill(Shape.Oval(0, -27, 8, 7), Hex("#F7D27C"));
    }

    public static void Key(Gouache brush)
    {
        using (brush.At(0, 0, 38))
        {
            brush.Band(Shape.Open((0, -8), (0, 46)), Gold, 9, 1, .7f);
            // The teeth begin at x 2, inside the shaft, which reaches 4.5 to each side, so they
            // join without a gap.
            brush.Fill(Shape.Box(2, 28, 18, 8, 2), Gold);
            brush.Fill(Shape.Box(2, 40, 13, 8, 2), Gold);
            foreach (var (x, y) in new[] { (-12, -24), (12, -24), (0, -38) })
                brush.Band(Shape.Oval(x, y, 10, 10), Gold, 7, 1, .7f);
            brush.Fill(Shape.Oval(0, -26, 6, 6), Red, 1, .7f);
        }
    }
}
