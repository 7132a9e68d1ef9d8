/*
 * Paints the troupe's icons around the origin, each a stack of layers in which later calls lie on
 * top. Paired parts come from a loop over Sides, where the factor side mirrors x and its sign can
 * choose the colour. Turned or shifted parts are drawn inside a using block on brush.At, and what
 * follows the block is back in the icon's own space. The methods share no state and do not call
 * each other, but TicketIcons draws some of them at a smaller scale.
 */
namespace Korvane.Painter;

static class TroupeIcons
{
    public static void Units(Gouache brush)
    {
        using (brush.At(-3, 0, -8))
        {
            brush.Fill(Shape.Mirrored((0, -34), (30, -38), (38, -10), (24, 28), (0, 40)), Cream);
            // The same five knots as above, closed without mirroring, so they cover only the right
            // half of the mask. Change both lists together, or the second colour will miss the
            // edge.
            brush.Fill(Shape.Closed((0, -34), (30, -38), (38, -10), (24, 28), (0, 40)), Hex("#F39A6B"), .7f, .6f);
            foreach (int side in Sides)
                brush.Line(Shape.Open((side * 9, -6), (side * 17, -13), (side * 25, -7)), Plum, 5, 1, -.4f);
            brush.Line(Shape.Open((-14, 12), (0, 23), (14, 12)), Plum, 5, 1, -.4f);
            brush.Dust(-19, 6, 7, 5, Red, .7f);
        }
        // Outside the block, so the ribbon does not tilt with the mask.
        brush.Line(Shape.Open((33, -22), (46, -8), (42, 14), (48, 30)), Red, 6);
    }

    public static void Party(Gouache brush)
    {
        // The figures are painted in the order of the list, so the last one, at (0, 8), stands in
        // front of the two at the sides. The coat, face, hair and eyes are placed relative to x
        // and y, so a figure moves by its first two numbers alone.
        foreach (
            var (x, y, coat, hair) in new[]
            {
                (-25f, -2f, Blue, Hex("#E07B2E")), (25, -2, Green, Hex("#4A3A66")), (0, 8, Red, Hex("#F0C25A")),
            })
        {
            brush.Fill(Shape.Closed((x - 19, y + 36, 1), (x - 13, y + 8), (x + 13, y + 8), (x + 19, y + 36, 1)), coat);
            brush.Fill(Shape.Oval(x, y - 8, 17, 16), Hex("#F3C9A0"), .5f);
            // Follows the face and covers its top. The last knot, at y - 15, lifts the lower edge
            // in the middle, which leaves the forehead and the eyes free.
            brush.Fill(Shape.Closed((x - 18, y - 8, 1), (x - 13, y - 25), (x + 13, y - 25), (x + 18, y - 8, 1), (x, y - 15)), hair);
            brush.Dot(x - 6, y - 5, 2.2f, Plum);
            brush.Dot(x + 6, y - 5, 2.2f, Plum);
        }
    }

    public static void Duel(Gouache brush)
    {
        using (brush.At(0, 0, 40))
        {
            brush.Band(Shape.Open((0, 20), (0, -48)), Steel, 7, 1, .7f, SKStrokeCap.Round);
            brush.Band(Shape.Open((-14, 20), (14, 20)), Gold, 8, 1, .7f, SKStrokeCap.Round);
            brush.Band(Shape.Open((0, 24), (0, 42)), Red, 8, 1, .7f, SKStrokeCap.Round);
        }
        // The staff is turned as far to the left as the sword is to the right, and lies over it
        // because it is drawn second. The star comes last and covers the crossing.
        using (brush.At(0, 0, -40))
        {
            brush.Band(Shape.Open((0, 44), (0, -48)), Wood, 7, 1, .7f, SKStrokeCap.Round);
            brush.Line(Shape.Open((9, 40), (12, 0), (9, -44)), Cream, 4, .95f, -.3f);
        }
        using (brush.At(0, -2))
            brush.Fill(Shape.Star(15), Gold, .6f);
    }

    public static void Megaphone(Gouache brush)
    {
        using (brush.At(0, 4, -12))
        {
            // The grip goes first, so the horn painted next hides its upper end.
            brush.Band(Shape.Open((-18, 12), (-12, 38)), Wood, 9, 1, .7f, SKStrokeCap.Round);
            brush.Fill(Shape.Closed((-34, -10), (-20, -14, 1), (30, -42, 1), (30, 34, 1), (-20, 12, 1), (-34, 8)), Gold);
            brush.Fill(Shape.Oval(30, -4, 11, 38), Hex("#C9583F"));
            brush.Fill(Shape.Oval(31, -4, 5, 27), Hex("#7A3A44"), .6f, .5f);
        }
        // Three sound marks that fan out from (34, -10) at -26, 0 and 26 degrees. Each starts 14
        // units from that point, which leaves space in front of the horn.
        foreach (var (a, b) in new[] { (-26f, 1f), (0, 1), (26, 1) })
            using (brush.At(34, -10, a))
                brush.Line(Shape.Open((14, 0), (22, 0)), Red, 5);
    }

    public static void Cup(Gouache brush)
    {
        // Both ends of each handle lie behind the bowl, which is painted afterwards and hides
        // them.
        foreach (int side in Sides)
            brush.Band(Shape.Open((side * 24, -24), (side * 44, -20), (side * 36, 4), (side * 18, 8)), Gold, 7, 1, .6f);
        brush.Fill(Shape.Closed((-28, -36, 1), (28, -36, 1), (24, 0), (8, 14), (-8, 14), (-24, 0)), Gold);
        brush.Band(Shape.Open((0, 14), (0, 28)), Gold, 10, 1);
        brush.Fill(Shape.Closed((-22, 42, 1), (-16, 28), (16, 28), (22, 42, 1)), Hex("#8A5246"));
        brush.Fill(Shape.Closed((4, -30), (-12, -22), (-10, -6), (6, 0), (-2, -14)), Hex("#6E58A6"), .6f, .6f);
        brush.Shine((19, -28), (17, -12));
    }

    public static void Rosette(Gouache brush)
    {
        // The tails come first, so that their upper ends, at y = 4 to 6, are covered by the ring
        // of petals and the disc.
        foreach (int side in Sides)
            brush.Fill(
                Shape.Closed((side * 2, 6, 1), (side * 22, 4, 1), (side * 26, 46, 1), (side * 15, 37, 1), (side * 6, 46, 1)),
                side < 0 ? Hex("#B83B4A") : Red);
        // Twelve petals at steps of 30 degrees, 26 units from the centre with a radius of 9. They
        // begin 17 units out, so the disc of radius 24 hides their inner parts and leaves a
        // scalloped rim.
        for (int i = 0; i < 12; i++)
            using (brush.At(0, -10, i * 30))
                brush.Fill(Shape.Oval(0, -26, 9, 9), Gold, .7f, .8f);
        brush.Fill(Shape.Oval(0, -10, 24, 24), Cream);
        using (brush.At(0, -10))
            brush.Fill(Shape.Star(15), Red, .6f, .8f);
    }

    public static void Medal(Gouache brush)
    {
        // The ribbons end at y = -8 behind the medal, whose top is at 16 - 27 = -11. The one drawn
        // second crosses over the first near the medal.
        foreach (int side in Sides)
            brush.Band(Shape.Open((side * 22, -46), (side * 4, -8)), side < 0 ? Blue : Red, 15, .9f, .6f);
        brush.Fill(Shape.Oval(0, 16, 27, 27), Gold);
        brush.Line(Shape.Oval(0, 16, 19, 19), Hex("#B9772E"), 3);
        using (brush.At(0, 16))
            brush.Fill(Shape.Star(13), Hex("#FFE9A8"), .5f, .8f);
    }

    public static void Drum(Gouache brush)
    {
        brush.Fill(Shape.Closed((-36, -14, 1), (-34, 30), (0, 40), (34, 30), (36, -14, 1)), Red);
        // The lower ends follow the curve of the drum's base: for i from 0 to 4 the last term adds
        // 0, 2, 4, 2 and 0, so y is 32, 34, 36, 34 and 32.
        for (int i = 0; i < 5; i++)
            brush.Line(Shape.Open((-34 + i * 17, -6, 1), (-26 + i * 17, 32 + (2 - Math.Abs(i - 2)) * 2, 1)), Cream, 3.6f, .9f);
        // Hides the straight top edge of the body at y = -14 and is one unit wider than it on each
        // side. The sticks are painted after it and so rest on the skin.
        brush.Fill(Shape.Oval(0, -14, 37, 13), Cream);
        foreach (int side in Sides)
        {
            brush.Band(Shape.Open((side * 4, -20), (side * 34, -44)), Wood, 6, .9f, .6f, SKStrokeCap.Round);
            brush.Dot(side * 5, -20, 6, Hex("#E0A86E"));
        }
    }

    public static void Horn(Gouache brush)
    {
        brush.Band(Shape.Open((-42, -4), (-6, -4), (4, -2)), Gold, 8, 1, .7f, SKStrokeCap.Round);
        brush.Band(Shape.Oval(-10, 12, 17, 13), Gold, 7, 1, .7f);
        // Overlaps the end of the tube, which stops at x = 4 while the bell begins at 0, so the
        // two join without a gap.
        brush.Fill(Shape.Closed((0, -10, 1), (22, -16), (40, -36, 1), (40, 32, 1), (22, 10), (0, 4, 1)), Gold);
        // Centred on the bell's straight edge at x = 40, which runs from y = -36 to 32, to make it
        // look like a round opening.
        brush.Fill(Shape.Oval(40, -2, 6, 33), Hex("#C98A32"), .8f, .8f);
    }

    public static void Mouth(Gouache brush)
    {
        brush.Fill(Shape.Closed((-38, -34), (38, -34), (44, 6), (18, 26), (-4, 28), (-26, 46, 1), (-22, 24), (-44, 6)), Cream);
        // Bubble, opening and tongue are nested layers, each smaller than the one before, so they
        // only work in this order.
        brush.Fill(Shape.Closed((-22, -10), (22, -10), (14, 12), (-14, 12)), Hex("#8A3A48"), .6f, .9f);
        brush.Fill(Shape.Closed((-10, 8), (0, 0), (10, 8), (0, 13)), Hex("#F08A7C"), .5f, .3f);
    }

    public static void Palette(Gouache brush)
    {
        brush.Fill(
            Shape.Closed((-6, -38), (32, -28), (44, 2), (26, 14), (14, 14), (14, 30), (-2, 42), (-34, 26), (-44, -8), (-30, -32)),
            Hex("#E0B47C"));
        // The f suffixes in the first entry make x and y float for the whole list. Each dab of
        // paint has the same size, so another colour needs only a new entry.
        foreach (var (x, y, colour) in new[] { (-22f, -12f, Red), (0, -22, Gold), (22, -12, Green), (-24, 10, Blue) })
            brush.Fill(Shape.Oval(x, y, 8.5f, 8), colour, .5f, .7f);
        brush.Fill(Shape.Oval(-2, 22, 7, 7), Hex("#8A5246"), .5f, .6f);
    }

    public static void Film(Gouache brush)
    {
        brush.Fill(Shape.Box(-40, -28, 80, 56, 6), Plum);
        brush.Fill(Shape.Box(-28, -20, 56, 40, 3), Hex("#FFCF6A"));
        brush.Fill(Shape.Closed((-9, -12, 1), (14, 0, 1), (-9, 12, 1)), Cream, .4f, .6f);
        // Five holes in each margin, with tops at y = -22, -12, -2, 8 and 18. On the right they
        // span x = 31 to 37, between the picture's edge at 28 and the film's edge at 40; the left
        // side mirrors this.
        for (int i = 0; i < 5; i++)
            foreach (int side in Sides)
                brush.Fill(Shape.Box(side * 34 - 3, -22 + i * 10, 6, 5, 1), Cream, 0, 0);
    }
}
