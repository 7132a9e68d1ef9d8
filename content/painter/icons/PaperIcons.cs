/*
 * Paints icons of papers, books and tickets from fixed coordinates on the Gouache brush it is
 * given. Each public method is a complete picture that stores nothing, so callers may use them in
 * any order. Within a picture the sheet or cover goes down first and its print, seals and folds
 * follow, because later paint covers earlier. Slightly tilted items wrap their drawing in an At
 * scope that ends with its using block. Album, Who and Propbook first call Book for the volume and
 * then place an emblem on its front.
 */
namespace Korvane.Painter;

static class PaperIcons
{
    public static void News(Gouache brush)
    {
        using (brush.At(0, 0, -5))
        {
            brush.Fill(Shape.Closed((-42, -34, 1), (34, -36, 1), (36, 38, 1), (-40, 40, 1)), Cream);
            brush.Fill(Shape.Closed((34, -24, 1), (46, -22, 1), (44, 34), (36, 38, 1)), Hex("#E4C9A0"), .7f, .8f);
            brush.Fill(Shape.Box(-32, -26, 56, 12, 2), Plum, .3f, 0);
            brush.Fill(Shape.Box(-32, -6, 26, 24, 2), Hex("#8FC8C0"), .8f, .7f);
            // Text lines sit beside the picture, 10 apart, and rise by 1 towards the right to
            // follow the skewed top edge: the first goes from y = -3 to -4, the last from 17 to
            // 16.
            for (int i = 0; i < 3; i++)
                brush.Line(Shape.Open((2, -3 + i * 10), (25, -4 + i * 10)), Hex("#A98672"), 4);
            brush.Line(Shape.Open((-32, 28), (25, 26)), Hex("#A98672"), 4);
        }
    }

    public static void Calendar(Gouache brush)
    {
        brush.Fill(Shape.Box(-38, -34, 76, 74, 6), Cream);
        brush.Fill(Shape.Closed((-38, -30), (-34, -35), (34, -35), (38, -30), (38, -14, 1), (-38, -14, 1)), Red);
        foreach (int i in new[] { -18, 18 })
            brush.Band(Shape.Open((i, -44), (i, -26)), Steel, 7, .9f, .6f, SKStrokeCap.Round);
        // Lays six days out in three columns and two rows. The remainder gives the column and
        // integer division the row, so i = 4 falls at x = 0, y = 23.
        for (int i = 0; i < 6; i++)
        {
            float x = -22 + i % 3 * 22,
                y = 2 + i / 3 * 21;
            // Days 0 to 3 get stars, which is the whole first row and the start of the second; the
            // last two stay dots.
            if (i < 4)
                using (brush.At(x, y))
                    brush.Fill(Shape.Star(9), Gold, .5f, .8f);
            else
                brush.Dot(x, y, 4, Hex("#C9A98A"));
        }
    }

    public static void Scroll(Gouache brush)
    {
        brush.Fill(Shape.Closed((-26, -34, 1), (30, -34, 1), (28, 30, 1), (-28, 30, 1)), Cream);
        // The rollers are painted after the sheet and overlap its ends, so the paper seems to come
        // out from behind them.
        brush.Fill(Shape.Box(-36, -44, 74, 14, 7), Hex("#E4C08E"));
        brush.Fill(Shape.Box(-38, 27, 74, 14, 7), Hex("#E4C08E"));
        // Rows are 11 apart, from y = -20 to 13. Odd rows stop at x = 10 instead of 18, which
        // gives the text a ragged edge.
        for (int i = 0; i < 4; i++)
            brush.Line(Shape.Open((-16, -20 + i * 11), (18 - i % 2 * 8, -20 + i * 11)), Hex("#A98672"), 4);
        brush.Fill(Shape.Oval(20, 22, 11, 11), Red, .8f);
    }

    public static void Quest(Gouache brush)
    {
        brush.Fill(Shape.Closed((-28, -36, 1), (28, -36, 1), (28, 34, 1), (-28, 34, 1)), Cream);
        brush.Fill(Shape.Box(-36, -44, 72, 14, 7), Hex("#E4C08E"));
        brush.Fill(Shape.Box(-36, 30, 72, 14, 7), Hex("#E4C08E"));
        for (int i = 0; i < 3; i++)
        {
            brush.Line(Shape.Open((-4, -16 + i * 16), (18, -16 + i * 16)), Hex("#A98672"), 4);
            // The tick shares its row's offset, so i = 1 runs through (-20, -1), (-16, 4) and
            // (-10, -5). The third tick is drawn too, but in the colour of the text, so only two
            // tasks look done.
            brush.Line(
                Shape.Open((-20, -17 + i * 16), (-16, -12 + i * 16), (-10, -21 + i * 16)),
                i < 2 ? Green : Hex("#A98672"),
                4.6f, 1, -.3f);
        }
    }

    public static void Letter(Gouache brush)
    {
        using (brush.At(0, 0, -7))
        {
            brush.Fill(Shape.Closed((-42, -28, 1), (42, -28, 1), (43, 30, 1), (-43, 30, 1)), Cream);
            brush.Line(Shape.Open((-40, 28, 1), (-10, 0, 1)), Hex("#B98A5A"), 3.4f);
            brush.Line(Shape.Open((40, 28, 1), (10, 0, 1)), Hex("#B98A5A"), 3.4f);
            brush.Fill(Shape.Closed((-42, -28, 1), (42, -28, 1), (0, 10)), Hex("#FBE3B8"));
            // The seal comes after the flap and fold lines because it covers the flap's tip at (0,
            // 10) and the inner ends of both folds at (-10, 0) and (10, 0).
            brush.Fill(Shape.Closed((0, -9), (13, -4), (14, 9), (2, 17), (-12, 12), (-14, -3)), Red);
            brush.Fill(Shape.Star(7), Hex("#F39A8B"), .3f, 0);
        }
    }

    public static void Sheet(Gouache brush)
    {
        using (brush.At(0, 0, 6))
        {
            brush.Fill(Shape.Closed((-32, -42, 1), (18, -42, 1), (34, -26, 1), (33, 42, 1), (-33, 43, 1)), Cream);
            // The turned corner reuses the sheet's points (18, -42) and (34, -26). If the cut
            // corner moves, these must move too or a gap opens.
            brush.Fill(Shape.Closed((18, -42, 1), (18, -25, 1), (34, -26, 1)), Hex("#E4C08E"), .5f, .7f);
            // Five staff lines, 8 apart from y = -4 to 28, go down before the notes so that the
            // notes stay solid on top.
            for (int i = 0; i < 5; i++)
                brush.Line(Shape.Open((-26, -4 + i * 8), (26, -4 + i * 8)), Hex("#B99A86"), 2.2f, .9f);
            brush.Fill(Shape.Oval(-12, 24, 8, 6), Plum, 0, 0);
            brush.Fill(Shape.Oval(12, 16, 8, 6), Plum, 0, 0);
            // The stems stand at x = -5 and 19, each 7 right of its note's centre. With note heads
            // 8 wide on each side they still touch.
            brush.Line(Shape.Open((-5, 23, 1), (-5, -12, 1), (19, -20, 1), (19, 15, 1)), Plum, 4.4f, 1, -.4f);
            // Thickens the beam. It runs 3 below the beam of the previous stroke at both ends, so
            // the two stay parallel and merge.
            brush.Line(Shape.Open((-5, -9), (19, -17)), Plum, 7, 1, -.4f);
        }
    }

    public static void Notes(Gouache brush)
    {
        using (brush.At(0, 0, 6))
        {
            brush.Fill(Shape.Box(-30, -40, 62, 80, 4), Lagoon);
            brush.Fill(Shape.Box(-20, -26, 40, 22, 2), Cream);
            brush.Ink(Hex("#A98672"), 3, (-13, -19), (13, -19));
            brush.Ink(Hex("#A98672"), 3, (-13, -12), (7, -12));
            brush.Line(Shape.Oval(10, 18, 13, 12), Hex("#2B5A5E"), 3.4f, .7f);
            brush.Ink(Hex("#2B5A5E"), 3, (-24, -38), (-24, 38));
        }
    }

    public static void Passport(Gouache brush)
    {
        using (brush.At(0, 0, 5))
        {
            brush.Fill(Shape.Box(-28, -40, 58, 80, 5), Hex("#3F5A9E"));
            using (brush.At(1, -8))
                brush.Line(Shape.Oval(0, 0, 15, 15), Gold, 4);
            brush.Ink(Gold, 4, (-11, 22), (13, 22));
            // Uses the same origin as the ring above, so the star stays in its middle only while
            // both are changed together.
            using (brush.At(1, -8))
                brush.Fill(Shape.Star(9), Gold, .4f, .4f);
        }
    }

    public static void Album(Gouache brush)
    {
        Book(brush, Hex("#C06A7C"));
        using (brush.At(3, -8, -6))
        {
            brush.Fill(Shape.Box(-19, -20, 38, 34, 2), Cream, .5f, .8f);
            brush.Fill(Shape.Box(-14, -15, 28, 20, 1), Hex("#8FC8C0"), .8f, .5f);
            // The hills end at y = 5 and x = -14 and 14, exactly the edges of the picture behind.
            // That is why no Within scope is needed; wider hills would run onto the cream border.
            brush.Fill(Shape.Closed((-14, 5, 1), (-4, -7), (6, 1), (14, -4), (14, 5, 1)), Green, .6f, 0);
            brush.Dot(7, -9, 3.5f, Gold);
        }
    }

    public static void Who(Gouache brush)
    {
        Book(brush, Teal);
        using (brush.At(3, -8))
        {
            brush.Fill(Shape.Oval(0, 0, 21, 22), Cream, .5f, .9f);
            brush.Fill(Shape.Closed((-17, 14), (-12, 6), (12, 6), (17, 14), (0, 22)), Red, .5f, .6f);
            brush.Fill(Shape.Oval(0, -3, 10, 10), Hex("#F3C9A0"), .5f, .7f);
            // Hair goes last because it overlaps the top of the head drawn just before it.
            brush.Fill(Shape.Closed((-11, -4, 1), (-9, -14), (9, -14), (11, -4, 1), (0, -9)), Wood, .5f, .5f);
        }
    }

    public static void Propbook(Gouache brush)
    {
        Book(brush, Violet);
        using (brush.At(3, -8, 40))
        {
            brush.Fill(Shape.Closed((-5, 8, 1), (-6, -16), (0, -26, 1), (6, -16), (5, 8, 1)), Steel, .6f, .9f);
            brush.Band(Shape.Open((-11, 9), (11, 9)), Gold, 6, .8f, .6f, SKStrokeCap.Round);
            // The grip starts at y = 12, just under the guard at y = 9, so the three pieces read
            // as one small sword.
            brush.Band(Shape.Open((0, 12), (0, 22)), Red, 6, .8f);
        }
    }

    public static void Ticket(Gouache brush)
    {
        using (brush.At(0, 0, -14))
        {
            // The notches come from pulling the middle of each short side in from 44 to 37. The
            // outline is symmetrical, so a change on one side needs its mirror on the other.
            var tower = Shape.Closed(
                (-44, -24, 1), (44, -24, 1), (44, -8, 1), (37, 0), (44, 8, 1), (44, 24, 1), (-44, 24, 1), (-44, 8, 1), (-37, 0),
                (-44, -8, 1));
            brush.Fill(tower, Hex("#F08A5A"));
            brush.Line(Shape.Box(-30, -16, 42, 32, 3), Cream, 3);
            // Perforation dots fall at y = -17, -8.5, 0, 8.5 and 17, to the right of the frame,
            // which ends at x = 12.
            for (int i = 0; i < 5; i++)
                brush.Dot(23, -17 + i * 8.5f, 2, Cream);
            // The frame runs from x = -30 to 12, so its centre is -9, and the star has to follow
            // if the frame changes.
            using (brush.At(-9, 0))
                brush.Fill(Shape.Star(12), Cream, .5f, .5f);
        }
    }

    public static void Stub(Gouache brush)
    {
        using (brush.At(0, 0, -12))
        {
            // The right side steps between x = 26 and 32 to look torn, while the left side stays
            // straight.
            var tower = Shape.Closed(
                (-36, -22, 1), (26, -22, 1), (32, -14, 1), (26, -7, 1), (32, 0, 1), (26, 7, 1), (32, 14, 1), (26, 22, 1), (-36, 22, 1));
            brush.Fill(tower, Hex("#8FC8C0"));
            brush.Line(Shape.Box(-29, -15, 46, 30, 3), Cream, 3);
            // This is the middle of the frame, which spans x = -29 to 17.
            using (brush.At(-6, 0))
                brush.Fill(Shape.Star(10), Cream, .4f, .5f);
        }
    }

    /// <summary>
    /// Paints a closed book in the given colour, from back cover to pages to front. Emblems must
    /// follow this call or the front cover hides them. Between the spine line at x = -26 and the
    /// edge at 32, and from y = -44 to 28, the front's centre is (3, -8), the origin the callers
    /// use.
    /// </summary>
    static void Book(Gouache brush, SKColor cover)
    {
        brush.Fill(Shape.Closed((-36, -42, 1), (32, -42, 1), (36, -36), (36, 40, 1), (-30, 44), (-38, 36)), Shade(cover));
        brush.Fill(Shape.Closed((-30, 26, 1), (34, 26, 1), (34, 38, 1), (-28, 38)), Cream, .5f, .8f);
        // The front stops near y = 28 while the pages reach 38, and that difference is the strip
        // of paper left visible.
        brush.Fill(Shape.Closed((-37, -44, 1), (32, -44, 1), (32, 28, 1), (-28, 28), (-38, 36)), cover);
        brush.Line(Shape.Open((-26, -42), (-26, 27)), Contour(cover), 4, .8f);
    }
}
