/*
 * Paints prop icons, from blades and poles to a family of coloured umbrellas, on the Gouache brush
 * it is given. Long objects are drawn straight along an axis inside an At scope that tilts the
 * whole picture, which keeps their coordinates simple. Parts are laid from back to front, so
 * fittings such as caps and handles cover or tuck under their neighbours. No state is kept between
 * calls. Brolly0 to Brolly3 only choose a colour and hand the drawing to Brolly.
 */
namespace Korvane.Painter;

static class PropIcons
{
    public static void Blade(Gouache brush)
    {
        using (brush.At(0, 0, 42))
        {
            brush.Fill(Shape.Closed((-9, 14, 1), (-11, -34), (0, -56, 1), (11, -34), (9, 14, 1)), Steel);
            brush.Line(Shape.Open((0, 10), (0, -40)), Hex("#7FA3B4"), 3.4f);
            brush.Band(Shape.Open((-23, 15), (0, 20), (23, 15)), Gold, 9, 1, .7f, SKStrokeCap.Round);
            brush.Band(Shape.Open((0, 24), (0, 44)), Red, 9, 1, .7f);
            // The pommel spans y = 42 to 56 and so covers the end of the grip at 44.
            brush.Fill(Shape.Oval(0, 49, 7, 7), Gold);
        }
    }

    public static void Bellpole(Gouache brush)
    {
        using (brush.At(0, 0, 22))
        {
            brush.Band(Shape.Open((0, -12), (0, 50)), Wood, 8, 1, .7f, SKStrokeCap.Round);
            brush.Fill(Shape.Mirrored((0, -48), (15, -42), (20, -18), (31, -2, 1), (0, 4)), Gold);
            // The clapper comes after the bell and reaches below its rim at y = 4, in front of the
            // pole.
            brush.Fill(Shape.Oval(0, 6, 7, 6), Brown);
            brush.Shine((-11, -34), (-14, -18));
        }
    }

    public static void Lamppole(Gouache brush)
    {
        using (brush.At(0, 2, 12))
        {
            brush.Band(Shape.Open((0, 46), (0, -34), (14, -46), (24, -34)), Wood, 6, 1, .7f, SKStrokeCap.Round);
            // Centred on the lantern's middle, x = 24, and painted before it so the lantern body
            // stays crisp.
            brush.Glow(24, -16, 30, Hex("#FFD870"), .8f);
            brush.Fill(Shape.Closed((15, -29), (33, -29), (37, -15), (32, 0), (16, 0), (11, -15)), Hex("#FFD870"));
            brush.Fill(Shape.Box(17, -34, 14, 6, 2), Red);
            brush.Fill(Shape.Box(17, -1, 14, 5, 2), Red);
        }
    }

    public static void Bow(Gouache brush)
    {
        using (brush.At(0, 0, 40))
        {
            brush.Band(Shape.Open((0, 46), (9, 0), (0, -48)), Wood, 7, 1, .7f, SKStrokeCap.Round);
            brush.Line(Shape.Open((-9, 42), (-7, -42)), Cream, 5);
            brush.Line(Shape.Open((-12, 42), (-10, -42)), Hex("#A98672"), 2);
            brush.Fill(Shape.Box(-14, 30, 16, 13, 2), Plum);
        }
    }

    public static void Bellows(Gouache brush)
    {
        // Pleats are 11 wide but step by 10, so each overlaps the last by 1 and no gap shows. Odd
        // ones start 3 lower and are 6 shorter, which keeps them centred: i = 1 runs from y = -23
        // to 23.
        foreach (int i in new[] { 0, 1, 2, 3, 4 })
            brush.Fill(Shape.Box(-24 + i * 10, -26 + i % 2 * 3, 11, 52 - i % 2 * 6, 3), i % 2 == 0 ? Red : Cream, .8f, .8f);
        // The two boards follow the pleats and overlap the outer ones by 1 on the left and 2 on
        // the right, hiding their raw edges.
        brush.Fill(Shape.Box(-42, -32, 19, 64, 5), Wood);
        brush.Fill(Shape.Box(25, -32, 19, 64, 5), Wood);
        // Three studs per board at y = -16, -1 and 14; the x values sit close to the middle of
        // each board.
        for (int i = 0; i < 3; i++)
            foreach (int x in new[] { -33, 34 })
                brush.Fill(Shape.Oval(x, -16 + i * 15, 4, 4), Gold, .4f, .4f);
    }

    public static void Pot(Gouache brush)
    {
        // Handles go first because their ends at x = 36 and 34 lie under the edge of the pot.
        brush.Band(Shape.Open((-36, -12), (-48, -8), (-46, 6), (-34, 6)), Steel, 7);
        brush.Band(Shape.Open((36, -12), (48, -8), (46, 6), (34, 6)), Steel, 7);
        brush.Fill(Shape.Closed((-37, -22, 1), (37, -22, 1), (34, 32), (0, 42), (-34, 32)), Hex("#7F9CC0"));
        brush.Fill(Shape.Oval(0, -22, 38, 10), Hex("#BCD3DC"));
        // The stirring stick follows the rim oval, which spans y = -32 to -12. Its lower end lands
        // near y = -16, inside that oval, so it seems to stand in the pot.
        using (brush.At(-6, -34, -28))
            brush.Band(Shape.Open((0, -10), (0, 20)), Wood, 7, 1, .7f, SKStrokeCap.Round);
        brush.Shine((-25, -4), (-23, 18));
    }

    /// <summary>
    /// Has the same coordinates as Brolly, written out again inside a tilt and in violet. A change
    /// to the shape in one does not reach the other.
    /// </summary>
    public static void Umbrella(Gouache brush)
    {
        using (brush.At(0, 0, 14))
        {
            brush.Band(Shape.Open((0, -30), (0, 30), (-6, 42), (-16, 38)), Wood, 6, 1, .6f, SKStrokeCap.Round);
            brush.Fill(
                Shape.Closed(
                    (-46, 0, 1), (-36, -30), (0, -44), (36, -30), (46, 0, 1), (30, -7), (15, 1, 1), (0, -7), (-15, 1, 1), (-30, -7)),
                Violet);
            brush.Line(Shape.Open((-15, 0), (-13, -24), (0, -43)), Contour(Violet), 3.4f, .8f);
            brush.Line(Shape.Open((15, 0), (13, -24), (0, -43)), Contour(Violet), 3.4f, .8f);
        }
    }

    public static void Swordfish(Gouache brush)
    {
        using (brush.At(0, 0, -38))
        {
            brush.Fill(
                Shape.Closed((-48, 0, 1), (-10, -15), (18, -11), (40, -26, 1), (32, 0), (40, 26, 1), (18, 12), (-10, 15)),
                Hex("#4A8AC0"));
            brush.Fill(Shape.Closed((-6, -14, 1), (4, -30, 1), (14, -13, 1)), Hex("#2F5A86"));
            brush.Fill(Shape.Closed((-40, 2), (-10, 5), (18, 5), (-8, 14)), Cream, .5f, 0);
            // The eye follows the pale belly patch and the body, which would otherwise hide it.
            brush.Fill(Shape.Oval(-18, -3, 3.4f, 3.6f), Plum, 0, 0);
        }
    }

    public static void Needle(Gouache brush)
    {
        using (brush.At(0, 0, 42))
        {
            brush.Fill(Shape.Closed((-6, -38), (0, -48), (6, -38), (4, 20), (0, 50, 1), (-4, 20)), Steel);
            brush.Fill(Shape.Oval(0, -36, 2.2f, 7), Plum, 0, 0);
        }
        // The thread lies outside the tilted scope and uses plain icon coordinates. The needle's
        // eye at (0, -36), turned by 42, falls near (24, -27), so the thread starts at (26, -26).
        // Change the tilt and this start must be moved too.
        brush.Line(Shape.Open((26, -26), (44, -8), (20, 4), (36, 22), (14, 34)), Red, 4.4f);
    }

    /// <summary>
    /// The four numbered variants bind a colour so that each needs only a brush, like the other
    /// public icons here.
    /// </summary>
    public static void Brolly0(Gouache brush) => Brolly(brush, Hex("#D9564A"));

    public static void Brolly1(Gouache brush) => Brolly(brush, Hex("#E9A83A"));

    public static void Brolly2(Gouache brush) => Brolly(brush, Hex("#3B78AE"));

    public static void Brolly3(Gouache brush) => Brolly(brush, Hex("#4A9068"));

    /// <summary>
    /// Draws the umbrella upright in the colour passed in; being internal, it can also be called
    /// with other colours from elsewhere in the assembly. The stick goes first so that the canopy
    /// hides its top.
    /// </summary>
    internal static void Brolly(Gouache brush, SKColor colour)
    {
        brush.Band(Shape.Open((0, -30), (0, 30), (-6, 42), (-16, 38)), Wood, 6, 1, .6f, SKStrokeCap.Round);
        brush.Fill(
            Shape.Closed((-46, 0, 1), (-36, -30), (0, -44), (36, -30), (46, 0, 1), (30, -7), (15, 1, 1), (0, -7), (-15, 1, 1), (-30, -7)),
            colour);
        // The ribs take their colour from Contour(colour), so they follow the cloth. They run from
        // the scallop points at x = -15 and 15 up to (0, -43), just inside the peak at -44.
        brush.Line(Shape.Open((-15, 0), (-13, -24), (0, -43)), Contour(colour), 3.4f, .8f);
        brush.Line(Shape.Open((15, 0), (13, -24), (0, -43)), Contour(colour), 3.4f, .8f);
    }
}
