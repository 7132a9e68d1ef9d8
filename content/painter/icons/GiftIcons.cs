/*
 * Paints gifts as icons that Icons finds by method name. Each picture is built from back to front,
 * so swapping calls changes what hides what. Moves and turns made with At last until their using
 * ends: a block limits them to one part, while a using declaration covers the rest of the method.
 * The private Shoe serves two pictures and must stay private, since Icons collects public methods
 * and would meet the name twice.
 */
namespace Korvane.Painter;

static class GiftIcons
{
    public static void Bun(Gouache brush)
    {
        brush.Fill(Shape.Mirrored((0, -14), (32, -4), (42, 26), (28, 40), (0, 41)), Hex("#DDA05A"));
        foreach (int x in new[] { -16, 0, 16 })
        {
            brush.Ink(Cream, 4.4f, (x + 3, -2), (x - 3, 12));
            brush.Ink(Steel, 4, (x, -24), (x - 4, -33), (x + 2, -44));
        }
    }

    public static void Mittens(Gouache brush)
    {
        // Both mittens have the same outline; the side only shifts it, tilts it and picks the
        // colour.
        foreach (int side in Sides)
            using (brush.At(side * 20, side * 3, side * 10))
            {
                brush.Fill(
                    Shape.Closed((-14, 26, 1), (-16, 8), (-28, -6), (-16, -8, 1), (-10, -34), (12, -34), (17, 0), (14, 26, 1)),
                    side < 0 ? Red : Blue);
                brush.Band(Shape.Open((-16, 30), (16, 30)), Cream, 11);
            }
    }

    public static void Cake(Gouache brush)
    {
        brush.Rod(Wood, 3, (2, -6), (2, -44));
        brush.Fill(Shape.Polygon((4, -45), (30, -35), (4, -25)), Red);
        brush.Fill(Shape.Box(-38, -4, 76, 42, 7), Hex("#8A4F3C"));
        // Painted last: the icing spreads over the top of the cake and the foot of the flagpole.
        brush.Fill(Shape.Closed((-40, -8, 1), (40, -8, 1), (38, 10), (22, 6), (8, 16), (-8, 6), (-24, 14), (-39, 8)), Cream);
    }

    public static void Anvil(Gouache brush)
    {
        brush.Fill(
            Shape.Closed((-47, -20, 1), (40, -22, 1), (38, -2, 1), (16, 12), (32, 36, 1), (-24, 36, 1), (-10, 12), (-24, -2)),
            Hex("#7E86B4"));
        // The edges cross at (6, -27), so this single polygon makes the two halves of a bow.
        brush.Fill(Shape.Polygon((-12, -38), (24, -16), (24, -38), (-12, -16)), Red);
    }

    public static void Kite(Gouache brush)
    {
        brush.Ink(Leather, 3, (-10, 18), (-14, 38), (-42, 40));
        brush.Star(-16, 38, 9, Lagoon, 4);
        brush.Fill(Shape.Polygon((30, -46), (40, -4), (-12, 22), (-10, -34)), Red);
        // Both gold triangles meet at (14, -20), about where the diagonals of the kite cross. They
        // cover two opposite quarters and leave the other two red, so a changed corner must be
        // changed here as well.
        brush.Fill(Shape.Polygon((30, -46), (40, -4), (14, -20)), Gold, .5f, .5f);
        brush.Fill(Shape.Polygon((-12, 22), (-10, -34), (14, -20)), Gold, .5f, .5f);
    }

    public static void Top(Gouache brush)
    {
        // Tilts the whole top, band and peg included.
        using var leaning = brush.At(0, 0, 22);
        brush.Rod(Wood, 8, (0, -20), (0, -42));
        brush.Fill(Shape.Mirrored((0, -24), (30, -18), (38, 0), (0, 44, 1)), Blue);
        brush.Band(Shape.Open((-37, -4), (0, 4), (37, -4)), Gold, 9);
    }

    public static void Shoe(Gouache brush)
    {
        // Calls the private overload, which takes the colour.
        Shoe(brush, Red);
        brush.Note(20, -28, .8f, Violet);
    }

    public static void Feather(Gouache brush)
    {
        brush.Fill(Shape.Closed((-22, 22, 1), (-14, -18), (42, -44, 1), (28, -2), (12, 2, 1), (10, 14)), Cream);
        brush.Rod(Blue, 3.4f, (-38, 42), (-4, -2), (24, -28));
    }

    public static void Fireflies(Gouache brush)
    {
        brush.Fill(Shape.Box(-30, -26, 60, 70, 16), Navy);
        brush.Rod(Glass, 9, (-22, -31), (22, -31));
        // Four lie inside the jar and the last, at (34, -42), is outside it. Each glow is painted
        // before its dot, which stays crisp on top.
        foreach (var (x, y) in new[] { (-14f, 24f), (12, 12), (-8, -6), (14, 32), (34, -42) })
        {
            brush.Glow(x, y, 14, Lamplight, 1, SKBlendMode.SrcOver);
            brush.Dot(x, y, 4, Hex("#FFF3C8"));
        }
    }

    public static void StarMap(Gouache brush)
    {
        brush.Fill(Shape.Box(-36, -32, 72, 64, 3), Navy);
        foreach (int side in Sides)
            brush.Rod(Cream, 10, (side * 38, -34), (side * 38, 34));
        brush.Ink(Glass, 2, (-20, 16, 1), (-4, -14, 1), (18, 8, 1));
        // The stars sit on the knots of the line above, so both lists must change together.
        foreach (var (x, y) in new[] { (-20f, 16f), (-4, -14), (18, 8) })
            brush.Star(x, y, 9, Gold);
    }

    public static void Bishop(Gouache brush)
    {
        brush.Fill(Shape.Polygon((0, 18), (44, 32), (0, 46), (-44, 32)), Violet);
        brush.Fill(Shape.Mirrored((0, -6), (8, -6, 1), (11, 18), (22, 32, 1), (0, 36)), Cream);
        brush.Fill(Shape.Drop(0, -20, 15), Cream);
        brush.Rod(Cream, 5, (-14, -4), (14, -4));
    }

    public static void Mug(Gouache brush)
    {
        // Both ends of the handle lie inside the body, which is painted next and hides them.
        brush.Rod(Blue, 8, (20, -16), (40, -10), (38, 14), (18, 22));
        brush.Fill(Shape.Box(-38, -30, 60, 68, 12), Blue);
        brush.Fill(Shape.Oval(-8, -28, 29, 8), Leather);
        brush.Ink(Gold, 4, (-16, -18, 1), (-4, 0, 1), (-18, 14, 1), (-8, 36, 1));
    }

    public static void Seat(Gouache brush)
    {
        brush.Fill(Shape.Box(-28, -38, 56, 60, 18), Red);
        brush.Fill(Shape.Box(-32, 10, 64, 20, 9), Light(Red));
        foreach (int side in Sides)
            brush.Rod(Gold, 7, (side * 36, 0), (side * 34, 42));
        brush.Fill(Shape.Drop(0, -10, 8), Glass);
    }

    public static void Plank(Gouache brush)
    {
        // The ball's top is at 16 - 27 = -11. Over its middle the plank is at y -17 and 11 thick,
        // so its lower edge comes to about -11.5 and it seems to rest there.
        brush.Disc(0, 16, 27, Red);
        brush.Band(Shape.Open((-4, -10), (8, 16), (-4, 42)), Cream, 11, 0);
        brush.Band(Shape.Open((-46, -6), (46, -28)), Light(Wood), 11);
    }

    public static void Beeswax(Gouache brush)
    {
        foreach (var (x, y) in new[] { (-20f, 16f), (20, 16), (0, -19) })
            using (brush.At(x, y))
            {
                // With a ratio of 1 the notches of a star are as far out as its points, so three
                // points make a hexagon, the cell of a comb.
                brush.Fill(Shape.Star(23, 3, 1), Gold);
                brush.Flat(Shape.Star(12, 3, 1), Amber);
            }
    }

    public static void Hourglass(Gouache brush)
    {
        brush.Fill(Shape.Mirrored((0, -36), (24, -36, 1), (20, -14), (5, 0), (20, 14), (24, 36, 1), (0, 36)), Glass);
        brush.Fill(Shape.Polygon((0, 8), (19, 34), (-19, 34)), Gold, .6f, 0);
        // The caps go over the ends of the glass, at y -36 and 36, and so must follow it.
        foreach (int side in Sides)
            brush.Rod(Wood, 8, (-28, side * 39), (28, side * 39));
    }

    public static void BootPolish(Gouache brush)
    {
        // One boot is the mirror image of the other. The tin comes afterwards and stands in front
        // of both.
        foreach (int side in Sides)
            using (brush.At(side * 21, -10, scale: .68f, mirror: side < 0))
                WardrobeIcons.Boot(brush);
        brush.Fill(Shape.Box(-22, 22, 44, 22, 7), Red);
        brush.Fill(Shape.Oval(0, 22, 23, 9), Gold);
    }

    public static void DancingShoes(Gouache brush)
    {
        // The rear shoe is darker and comes first, so that the front one overlaps it.
        using (brush.At(-10, 22, scale: .72f))
            Shoe(brush, Shade(Red));
        using (brush.At(10, -16, -28, .78f))
            Shoe(brush, Red);
        brush.Note(34, 18, .9f, Violet);
    }

    public static void LegalTea(Gouache brush)
    {
        brush.Fill(Shape.Box(-30, -30, 60, 74, 8), Green);
        brush.Fill(Shape.Box(-33, -42, 66, 16, 5), Gold);
        // Turns only what follows, about (10, 12); the tin above stays upright. Seal, ring and
        // tick are placed from that point as their origin.
        using var aslant = brush.At(10, 12, 14);
        brush.Fill(Shape.Star(31, 14, .86f), Cream, .4f, .7f);
        brush.Line(Shape.Circle(0, 0, 19), Red, 3.6f, 1, Gouache.Unbroken);
        brush.Ink(Red, 5.4f, (-9, 0, 1), (-2, 8, 1), (10, -8, 1));
    }

    public static void Crossword(Gouache brush)
    {
        using (brush.At(-5, 0, -8))
        {
            brush.Fill(Shape.Box(-36, -38, 72, 76, 3), Cream);
            for (int square = 0; square < 9; square++)
            {
                // The remainder gives the column and the quotient the row: square 5 is in column
                // 2, row 1, with its corner at (9, -8).
                var box = Shape.Box(square % 3 * 18 - 27, square / 3 * 18 - 26, 18, 18);
                // These three form the diagonal from top right to bottom left.
                if (square is 2 or 4 or 6)
                    brush.Flat(box, Plum);
                brush.Line(box, Plum, 2.4f, 1, Gouache.Unbroken);
            }
        }
        // The block of the paper has ended, so this turn starts from the upright box and does not
        // add to the paper's.
        using var aslant = brush.At(29, 14, 28);
        brush.Fill(Shape.Polygon((-6, -34), (6, -34), (6, 18), (0, 32), (-6, 18)), Gold);
        brush.Fill(Shape.Box(-6, -40, 12, 10, 3), Rose, .5f, .7f);
    }

    /// <summary>
    /// The star is placed in the shoe's own coordinates, so it follows whatever turn and scale the
    /// caller has set.
    /// </summary>
    static void Shoe(Gouache brush, SKColor colour)
    {
        brush.Fill(
            Shape.Closed(
                (-38, -26, 1), (-14, -6), (12, 2), (42, 20), (38, 32, 1), (0, 30), (-24, 12, 1), (-26, 32, 1), (-38, 32, 1), (-43, -4)),
            colour);
        brush.Star(14, 4, 11, Gold);
    }
}
