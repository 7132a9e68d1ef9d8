/*
 * Paints each icon around the origin with the caller's brush, so the caller decides where it lands
 * and how large it is. Later calls cover earlier ones, so the order of lines is the order of
 * layers, from back to front. At and Within return scopes, and what is drawn inside one is placed
 * or confined by it until it is disposed. The icons keep no state; Cloth and MoonCloth share Bolt,
 * and FinaleTicket takes its outline from TicketIcons.
 */
namespace Korvane.Painter;

/// <summary>What is used up: papers, boxes and lamps.</summary>
static class StockIcons
{
    public static void KnottedScroll(Gouache brush)
    {
        var paper = Hex("#F6DFAE");
        brush.Band(Shape.Open((-40, 30), (-4, 20), (22, -8), (10, -33)), paper, 17);
        // Starts at (11, -32), beside the end of the first band at (10, -33), so the two read as
        // one strip that folds over at the top. Drawn second, it lies in front where they cross.
        brush.Band(Shape.Open((11, -32), (-12, -31), (-18, -4), (8, 22), (40, 30)), Cream, 17);
        brush.Ink(Red, 3, (-15, -22), (-19, -12), (-11, -4), (-8, 10), (4, 13), (12, 26), (26, 25));
        // The rods come last to hide the cut ends of the paper: a side of 1 gives a rod from (43,
        // 16) to (40, 44), with the band's end at (40, 30) halfway down.
        foreach (int side in Sides)
            brush.Rod(Wood, 9, (side * 43, 16), (side * 40, 44));
    }

    public static void FatNotes(Gouache brush)
    {
        // The notes are painted before the wallet, so only the parts beyond its edge show. The f
        // suffixes in the first entry make the tuples float, and the whole numbers after it are
        // converted.
        foreach (var (x, y, degrees, colour)
            in new[] { (-8f, -24f, -18f, Cream), (14, -24, 14, Glass), (26, 2, 70, Gold), (24, 20, 104, Cream) })
            using (brush.At(x, y, degrees))
                brush.Fill(Shape.Box(-13, -21, 26, 40, 2), colour, .5f, .7f);
        brush.Fill(Shape.Box(-36, 14, 64, 30, 7), Cream);
        brush.Ink(Brown, 2.4f, (-28, 36), (26, 36));
        brush.Fill(Shape.Box(-38, -28, 66, 56, 6), Hex("#A8435E"));
        brush.Line(Shape.Circle(-5, -7, 8), Gold, 5, 1, Gouache.Unbroken);
        // Starts on the ring: its centre at x = -5 plus its radius of 8 gives x = 3. Move the ring
        // and this line together.
        brush.Ink(Gold, 5, (3, -7), (1, 10), (-10, 15));
    }

    public static void SpareKey(Gouache brush)
    {
        // Disposed only when the method returns, so the turn of 35 degrees holds for the whole
        // key, which is drawn upright.
        using var aslant = brush.At(0, 0, 35);
        brush.Rod(Steel, 8, (0, -4), (0, 50));
        brush.Rod(Steel, 7, (2, 46), (16, 46));
        brush.Rod(Steel, 7, (2, 33), (12, 33));
        brush.Fill(Shape.Oval(0, -26, 22, 20), Lamplight);
        brush.Line(Shape.Oval(0, -26, 9, 19), Amber, 3);
        foreach (int y in new[] { -46, -7 })
            brush.Rod(Red, 6, (-10, y), (10, y));
    }

    public static void SurpriseBox(Gouache brush)
    {
        // The spring starts at y = 4, below the top of the box at 0, and is painted first, so the
        // box hides its foot.
        brush.Ink(Shade(Steel), 5, (0, 4, 1), (-10, -3, 1), (14, -9, 1), (-2, -16, 1), (16, -22, 1));
        brush.Star(18, -31, 17, Gold);
        brush.Band(Shape.Open((-32, 0), (-40, -42)), Red, 10);
        var box = Shape.Box(-32, 0, 66, 44, 4);
        brush.Fill(box, Cream);
        // Keeps the stripes within the box. They stand at x = -23, 1 and 25; the next would be 49,
        // past the limit of 34.
        using (brush.Within(box))
            for (int x = -23; x < 34; x += 24)
                brush.Band(Shape.Open((x, 0), (x, 44)), Red, 12, 0);
        // Comes after the stripes, which run from y = 0 to 44 and would cover the line at the top
        // and bottom edges.
        brush.Line(box, Contour(Red), brush.LineWidth);
    }

    public static void PickOneBox(Gouache brush)
    {
        brush.Fill(Shape.Box(-42, -40, 84, 82, 7), Wood);
        foreach (var (index, colour) in new[] { Red, Gold, Lagoon, Violet }.Index())
        {
            // Two columns and two rows, filled row by row. Index 3 gives column 1 and row 1, so x
            // = 3 and y = 4. The division must stay a whole-number one, and a fifth colour would
            // start at y = 40, almost at the lower edge of the board at 42.
            float x = index % 2 * 37 - 34,
                y = index / 2 * 36 - 32;
            brush.Fill(Shape.Box(x, y, 31, 30, 6), Light(colour), .6f, .7f);
            brush.Dot(x + 23, y + 16, 3.4f, Plum);
        }
    }

    public static void FinaleTicket(Gouache brush)
    {
        // The same tilt as in TicketIcons.Ticket, written out again because this ticket shares
        // only the paper. Change both to keep the tickets alike.
        using var aslant = brush.At(0, 0, -12);
        brush.Fill(TicketIcons.Paper(), Red);
        brush.Fill(Shape.Box(-28, -20, 56, 40, 3), Lamplight, .5f, .6f);
        // One curtain for each side, mirrored by the factor on x. Its outer edge at 29 passes the
        // window's edge at 28, so no strip of the window shows beside it.
        foreach (int side in Sides)
            brush.Fill(
                Shape.Closed((0, -21, 1), (side * 29, -21, 1), (side * 29, 21, 1), (side * 17, 21, 1), (side * 20, 4, 1), (side * 7, -6)),
                Shade(Red), .6f, .6f);
        brush.Star(0, 8, 9, Cream);
    }

    public static void TreeLamp(Gouache brush)
    {
        brush.Fill(Shape.Closed((-46, 34, 1), (-16, 8), (22, 8), (47, 18, 1), (20, 42), (-14, 44)), Green);
        brush.Ink(Light(Light(Green)), 3, (-44, 35), (0, 30), (36, 21));
        // The glow lies under the lamp's body and over the leaf, so it shows only around the lamp.
        // Lamps must have at least five entries.
        brush.Glow(0, -10, 44, Lamps[4], .9f, SKBlendMode.SrcOver);
        brush.Rod(Gold, 3.4f, (-8, -36), (0, -47), (8, -36));
        brush.Fill(Shape.Oval(0, -8, 24, 26), Hex("#BDEBC8"));
        brush.Line(Shape.Oval(0, -8, 10, 25), Lagoon, 2.6f);
        foreach (int y in new[] { -33, 17 })
            brush.Rod(Leather, 6, (-11, y), (11, y));
    }

    public static void ForgetMeLots(Gouache brush)
    {
        brush.Rod(Green, 5, (-16, -26), (4, -40), (20, -22), (2, 0), (0, 16));
        foreach (var (x, y, size) in new[] { (-24f, -18f, 1f), (0, 32, .8f), (31, 6, .72f) })
        {
            // Five petals at steps of 72 degrees fill the circle. The scope scales a petal along
            // with its distance from the centre, while the dot below is drawn outside it and has
            // to multiply by size itself: 6 * .8 = 4.8.
            for (int petal = 0; petal < 5; petal++)
                using (brush.At(x, y, petal * 72, size))
                    brush.Fill(Shape.Circle(0, -12, 9), Hex("#7FB2E6"), .6f, .7f);
            brush.Dot(x, y, 6 * size, Gold);
        }
    }

    public static void DuetSheet(Gouache brush)
    {
        foreach (int side in Sides)
            using (brush.At(side * 21, 0, side * 7))
            {
                brush.Fill(Shape.Box(-21, -32, 42, 66, 3), Cream);
                for (int y = -16; y < 24; y += 12)
                    brush.Ink(Hex("#D9B98A"), 2, (-15, y), (15, y));
                brush.Note(0, 2, 1.15f, side < 0 ? Red : Blue);
            }
    }

    public static void LuckyBag(Gouache brush)
    {
        brush.Fill(Shape.Mirrored((0, -36), (12, -44, 1), (25, -38, 1), (13, -18, 1), (38, 12), (32, 40), (0, 44)), Red);
        brush.Rod(Gold, 6, (-15, -19), (15, -19));
        brush.Rod(Gold, 3.4f, (12, -19), (28, -18), (38, -6));
        brush.Star(0, 15, 19, Cream);
    }

    public static void MakersMark(Gouache brush)
    {
        brush.Fill(Shape.Oval(0, 35, 42, 11), Red);
        // Only the right half is listed, from the axis at x = 0 back to the axis. The handle ends
        // at y = 8, two units behind the top of the gold block, which is painted after it.
        brush.Fill(Shape.Mirrored((0, -46), (15, -38), (14, -22), (7, -10), (10, 8, 1), (0, 8)), Wood);
        brush.Fill(Shape.Box(-26, 6, 52, 26, 6), Gold);
        brush.Star(0, 19, 10, Leather);
        brush.Shine((-7, -36), (-7, -28));
    }

    public static void Cloth(Gouache brush) => Bolt(brush, Gold, Cream);

    public static void MoonCloth(Gouache brush) => Bolt(brush, Hex("#8088CC"), Hex("#E4E6FF"));

    /// <summary>
    /// Both cloths get their shape here and differ only in two colours: the roll and its end are
    /// derived from colour, and gleam serves the wavy thread and the star. The roll is painted
    /// after the hanging cloth and covers its top edge, from -18 down to -11.
    /// </summary>
    static void Bolt(Gouache brush, SKColor colour, SKColor gleam)
    {
        using var aslant = brush.At(0, 0, -10);
        brush.Fill(Shape.Closed((-34, -18, 1), (32, -18, 1), (36, 14), (42, 38, 1), (16, 33), (-8, 42), (-32, 36, 1), (-36, 10)), colour);
        brush.Ink(gleam, 3.4f, (-30, 28), (-8, 33), (16, 25), (36, 29));
        brush.Fill(Shape.Box(-42, -38, 80, 27, 12), Light(colour));
        brush.Fill(Shape.Oval(33, -24.5f, 9, 13), Shade(colour), .5f, .7f);
        brush.Star(0, 8, 14, gleam, 4);
    }
}
