/*
 * Paints ten prop icons by sending fixed shapes and colours to the Gouache brush passed in. The
 * public methods are independent and keep nothing between calls, so they can run in any order.
 * Inside one, order matters: later fills lie over earlier ones, and many joins are hidden that
 * way. Scopes from At and Within are held with using, so their effect ends with the block or
 * method. The three umbrellas share Open and then add their own mark on top.
 */
namespace Korvane.Painter;

/// <summary>The props of the Prop Room that a plainer icon stands for elsewhere.</summary>
static class OddPropIcons
{
    public static void SqueakyBow(Gouache brush)
    {
        brush.Ink(Cream, 5, (-26, 36), (42, -30));
        // Each start is 15 right and 15 up from the last, following the slope of the long stroke
        // above. A zigzag ends 21 right and 21 down from its start, so (-6, 17) ends at (15, 38).
        foreach (var (x, y) in new[] { (-6f, 17f), (9, 2), (24, -13) })
            brush.Ink(Hex("#E9C98A"), 3.4f, (x, y), (x + 13, y + 5), (x + 12, y + 16), (x + 21, y + 21));
        brush.Rod(Wood, 8, (-42, 40, 1), (-16, -4, 1), (-4, -8, 1), (36, -42, 1), (43, -31, 1));
        using (brush.At(-29, 32, -50))
            brush.Fill(Shape.Box(-11, -8, 22, 16, 4), Violet);
    }

    public static void Foghorn(Gouache brush)
    {
        brush.Ink(Red, 4, (-30, 26), (-24, 44), (-8, 30));
        brush.Fill(Shape.Closed((-44, 16, 1), (-14, 10), (2, -14), (6, -44, 1), (44, 4, 1), (16, 16), (-12, 31), (-42, 27, 1)), Gold);
        using (brush.At(25, -19, -38))
        {
            brush.Fill(Shape.Oval(0, 0, 13, 33), Light(Gold));
            brush.Fill(Shape.Oval(1, 0, 7, 24), Leather, .6f, 0);
        }
        brush.Disc(-42, 22, 8, Red);
        brush.Shine((-18, 17), (-4, 8), (3, -4));
    }

    public static void FerryUmbrella(Gouache brush)
    {
        Open(brush, Blue, Cream);
        // The string must end where the tag begins. The tag's left point (-14, 0), turned by 24
        // about (28, 24), lands near (15, 18), so moving one means moving the other.
        brush.Ink(Leather, 2.6f, (2, 12), (16, 18));
        using (brush.At(28, 24, 24))
            brush.Fill(Shape.Polygon((-14, 0), (-6, -9), (15, -9), (15, 9), (-6, 9)), Hex("#EBC48C"), .5f, .7f);
    }

    public static void IndoorUmbrella(Gouache brush)
    {
        // Held to the end of the method, so the umbrella, disc and question stroke lean and shrink
        // together.
        using var aslant = brush.At(0, 0, 16, .94f);
        Open(brush, Violet, Violet);
        brush.Disc(0, -20, 15, Cream);
        brush.Ink(Plum, 4, (-6, -27, 1), (6, -27, 1), (-2, -12, 1));
    }

    public static void NobodysUmbrella(Gouache brush)
    {
        using var aslant = brush.At(0, 0, -14);
        Open(brush, Green, Green);
        foreach (int side in Sides)
            brush.Fill(Shape.Closed((0, 16, 1), (side * 20, 4), (side * 22, 24)), Red, .6f, .7f);
        // Both red loops start at (0, 16), so this disc comes after them to cover the join.
        brush.Disc(0, 16, 5, Red);
    }

    public static void PotForForty(Gouache brush)
    {
        // Spoons and handles come before the pot, whose body then hides their inner ends.
        // Multiplying x and the turn by side makes the spoons lean opposite ways.
        foreach (int side in Sides)
        {
            brush.Rod(Light(Wood), 6, (side * 8, 0), (side * 20, -30));
            using (brush.At(side * 23, -36, side * 22))
                brush.Fill(Shape.Oval(0, 0, 8, 11), Light(Wood));
            brush.Rod(Leather, 5, (side * 36, 4), (side * 47, 8), (side * 36, 19));
        }
        brush.Fill(Shape.Mirrored((0, -6), (37, -8, 1), (39, 26), (26, 43), (0, 45)), Hex("#C9743E"));
        brush.Rod(Hex("#E39A5A"), 8, (-38, -7), (0, -3), (38, -7));
        brush.Fill(Shape.Closed((4, 0, 1), (24, -1, 1), (22, 12), (16, 8), (11, 22), (5, 12)), Cream, .4f, .5f);
        brush.Shine((-27, 10), (-25, 28));
    }

    public static void KeenSwordfish(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 24, .9f);
        brush.Fill(Shape.Closed((0, 30, 1), (22, 52, 1), (0, 45), (-22, 52, 1)), Navy);
        brush.Fill(Shape.Closed((10, -14, 1), (36, -14, 1), (26, 6), (12, 20, 1)), Navy);
        // Kept in a variable because the same outline is filled and then confines the belly patch.
        var body = Shape.Mirrored((0, -58, 1), (4, -28, 1), (15, -14), (17, 8), (6, 36), (0, 38));
        brush.Fill(body, Blue);
        // The oval reaches x = -28, while the body is at most 17 wide on that side, so without
        // this scope the cream would spill out.
        using (brush.Within(body))
            brush.Fill(Shape.Oval(-16, 10, 12, 34), Cream, .4f, 0);
        brush.Rod(Navy, 5, (-10, 8, 1), (-27, -2, 1), (-14, -15, 1));
        brush.Dot(4, -12, 6, Cream);
        brush.Dot(4, -13, 3.2f, Plum);
    }

    public static void StageDoor(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 7);
        brush.Fill(Shape.Box(-28, -44, 56, 88, 4), Green);
        brush.Fill(Shape.Box(-18, 14, 36, 22, 2), Shade(Green), .5f, .6f);
        brush.Star(0, -20, 18, Gold);
        brush.Disc(19, 4, 5.5f, Gold);
        // Here side scales y while x stays at -29, which puts the hinges along the left edge of
        // the door rather than on opposite sides.
        foreach (int side in Sides)
            brush.Rod(Leather, 5, (-29, side * 22), (-29, side * 32));
    }

    public static void FastWatch(Gouache brush)
    {
        // Legs start at y = 16, inside the case of radius 30 centred on (6, -9). The case is
        // painted later and hides their tops, as it does the foot of the winder.
        brush.Ink(Plum, 5, (0, 16, 1), (-12, 34, 1), (-28, 28, 1));
        brush.Ink(Plum, 5, (10, 16, 1), (26, 27, 1), (24, 42, 1));
        brush.Fill(Shape.Oval(-32, 33, 6, 10), Red, .5f, .6f);
        brush.Fill(Shape.Oval(31, 43, 11, 6), Red, .5f, .6f);
        foreach (int y in new[] { -24, -11, 2 })
            brush.Ink(Light(Blue), 4, (-46, y), (-32, y));
        brush.Rod(Gold, 8, (14, -36), (17, -44));
        brush.Disc(6, -9, 30, Gold);
        brush.Disc(6, -9, 21, Cream);
        // The middle point is the centre of both discs, so the hands must move with them.
        brush.Ink(Plum, 4.4f, (10, -24, 1), (6, -9, 1), (16, -4, 1));
    }

    public static void ThumbLamp(Gouache brush)
    {
        brush.Rod(Hex("#EBC48C"), 5, (24, 24), (36, -34));
        brush.Fill(Shape.Oval(37, -37, 7, 9), Red);
        brush.Fill(Shape.Box(-42, 20, 76, 24, 3), Blue);
        brush.Fill(Shape.Box(-32, 27, 56, 10, 2), Leather, .5f, .5f);
        brush.Glow(-10, -8, 42, Lamplight, .9f, SKBlendMode.SrcOver);
        // Reuses the oil lamp icon at 0.72 of its size. It follows the glow so that the light
        // stays behind the lamp.
        using (brush.At(-10, -10, scale: .72f))
            ToolIcons.Oil(brush);
    }

    public static void LuckyTeaspoon(Gouache brush)
    {
        brush.Rod(Steel, 7, (14, -12, 1), (-12, 12, 1), (-6, 28, 1), (-32, 40, 1));
        // The handle starts at (14, -12), about 13 from this centre and so under the bowl, which
        // hides the joint.
        using (brush.At(22, -22, 42))
        {
            brush.Fill(Shape.Oval(0, 0, 17, 23), Steel);
            brush.Fill(Shape.Oval(1, 2, 10, 15), Hex("#94B6C0"), .5f, 0);
        }
        brush.Star(-24, -22, 14, Gold, 4);
    }

    /// <summary>
    /// Draws the umbrella about x = 0 without tilting it; a caller wanting a lean must open its own
    /// At scope first. Marks belonging on the cloth must be drawn after this returns.
    /// </summary>
    static void Open(Gouache brush, SKColor cloth, SKColor stripe)
    {
        brush.Rod(Wood, 6, (0, -44), (0, 34), (-7, 44), (-16, 35));
        var canopy = Shape.Mirrored((0, -39), (32, -28), (46, 2, 1), (31, -3), (16, 3, 1), (0, -2));
        brush.Fill(canopy, cloth, 1, 0);
        // The panels run from y = -40 to 8, past the canopy at top and bottom, so they are
        // confined to it.
        using (brush.Within(canopy))
            foreach (int side in Sides)
                brush.Fill(
                    Shape.Closed((0, -40, 1), (side * 25, -24), (side * 33, 8, 1), (side * 15, 8, 1), (side * 11, -20)), stripe, .5f, .4f);
        // The outline waits until the panels are down, since they would otherwise paint over its
        // inner half.
        brush.Line(canopy, Contour(cloth), brush.LineWidth);
    }
}
