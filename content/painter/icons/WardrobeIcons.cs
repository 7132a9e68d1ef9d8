/*
 * Paints clothes and small finery, one icon to a method, straight onto the brush it is given. The
 * drawings are laid out around (0, 0) and reach about 50 units along either axis, so placing and
 * sizing them is left to the caller. The methods hold no state and don't call one another. Marks
 * go down from back to front: a later one hides ends and edges of those before it, so changing the
 * order changes the picture.
 */
namespace Korvane.Painter;

static class WardrobeIcons
{
    public static void Armour(Gouache brush)
    {
        var plate = Shape.Mirrored((0, -30), (14, -40, 1), (34, -38), (44, -14, 1), (30, -4, 1), (32, 34), (0, 44));
        brush.Fill(plate, Hex("#7F9CC0"));
        // The hem runs from x = −40 to 40, wider than the plate at that height; the clip trims it
        // to the outline.
        using (brush.Within(plate))
        {
            brush.Band(Shape.Open((-40, 18), (0, 27), (40, 18)), Gold, 8);
        }
        brush.Line(Shape.Open((0, -28), (0, 15)), Hex("#4A5F94"), 3.4f);
        brush.Fill(Shape.Closed((0, -14), (9, -6), (0, 8, 1), (-9, -6)), Red, 1, .8f);
        foreach (int side in Sides)
            brush.Line(Shape.Open((side * 14, -38), (side * 17, -22), (side * 29, -8)), Hex("#4A5F94"), 3.4f);
        brush.Shine((-24, 0), (-24, 12));
    }

    public static void Coat(Gouache brush)
    {
        var coat = Shape.Mirrored((0, -32), (12, -42, 1), (28, -36), (44, 6, 1), (32, 12, 1), (28, 0), (32, 42, 1), (0, 44));
        brush.Fill(coat, Hex("#E9B23E"));
        brush.Ink(Brown, 4, (0, -30), (1, 42));
        // Buttons at y = −12, 4 and 20, just right of the seam. The last .5 halves the width of
        // their contour.
        for (int i = 0; i < 3; i++)
            brush.Fill(Shape.Oval(8, -12 + i * 16, 4, 4), Wood, .4f, .5f);
        // Painted after the seam to hide its upper end at y = −30.
        brush.Fill(Shape.Closed((-12, -42, 1), (0, -26, 1), (12, -42, 1), (0, -36)), Lagoon);
    }

    public static void Cape(Gouache brush)
    {
        brush.Fill(Shape.Closed((-14, -40, 1), (14, -40, 1), (34, 30), (40, 42, 1), (-40, 42, 1), (-34, 30)), Red);
        // The folds fan out towards the hem: for i = 1 from x = 6 at the top to x = 20 at the
        // bottom.
        foreach (int i in new[] { -1, 0, 1 })
            brush.Ink(Hex("#8A2B3A"), 3.6f, (i * 6, -32), (i * 20, 34));
        brush.Band(Shape.Open((-40, 38), (0, 43), (40, 38)), Gold, 8);
        brush.Band(Shape.Open((-16, -38), (0, -32), (16, -38)), Gold, 8);
    }

    public static void Tails(Gouache brush)
    {
        brush.Fill(
            Shape.Mirrored((0, -30), (12, -42, 1), (30, -36), (42, 0, 1), (30, 6, 1), (26, 8), (30, 46, 1), (14, 40), (8, 12, 1), (0, 10)),
            Cream);
        brush.Fill(Shape.Closed((-12, -42, 1), (0, -6, 1), (12, -42, 1), (0, -34)), Gold);
        // Multiplying only x by the side mirrors the stripes. On the right they start at (30,
        // −26), (33, −18) and (36, −10), stepping down and outwards.
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                brush.Ink(Gold, 3.4f, (side * (30 + i * 3), -26 + i * 8), (side * (38 + i), -20 + i * 9));
    }

    public static void Boot(Gouache brush)
    {
        brush.Fill(Shape.Closed((-18, -42, 1), (16, -42, 1), (15, -4), (40, 12), (42, 36, 1), (-20, 36, 1)), Hex("#6E5A9E"));
        brush.Band(Shape.Open((-19, -38), (0, -34), (17, -38)), Gold, 8);
        brush.Band(Shape.Open((-21, 37), (42, 37)), Plum, 7);
        foreach (int i in new[] { 0, 1, 2 })
            brush.Line(Shape.Open((-6, -22 + i * 11), (12, -20 + i * 11)), Cream, 4);
    }

    public static void Ring(Gouache brush)
    {
        // The hoop's top lies at y = 14 − 27 = −13, where the stone, which reaches down to −4,
        // covers it.
        brush.Band(Shape.Oval(0, 14, 27, 27), Gold, 11, 1, .9f);
        brush.Fill(Shape.Closed((-19, -25, 1), (-9, -40, 1), (10, -40, 1), (20, -25, 1), (0, -4, 1)), Hex("#4FB3A5"));
        brush.Line(Shape.Open((-18, -25), (0, -22), (18, -25)), Hex("#D5F5EC"), 3);
        brush.Line(Shape.Open((-7, -25), (0, -8)), Hex("#D5F5EC"), 2.4f, .8f);
        brush.Shine((-22, 4), (-25, 14), (-22, 24));
    }

    public static void Watch(Gouache brush)
    {
        brush.Line(Shape.Open((0, -34), (16, -50), (40, -40)), Gold, 4.4f);
        brush.Fill(Shape.Box(-6, -42, 12, 12, 2), Gold);
        brush.Fill(Shape.Oval(0, 4, 35, 35), Gold);
        brush.Fill(Shape.Oval(0, 4, 26, 26), Cream);
        // Both hands start at the middle of the dial, (0, 4); the red hub goes over them to hide
        // the joint.
        brush.Ink(Plum, 4.6f, (0, 4), (0, -14));
        brush.Ink(Plum, 4.6f, (0, 4), (12, 10));
        brush.Fill(Shape.Oval(0, 4, 3.4f, 3.4f), Red, 0, 0);
    }

    public static void Shell(Gouache brush)
    {
        brush.Glow(0, 4, 46, Hex("#FFE2C0"), .9f);
        brush.Fill(Shape.Closed((-10, 36, 1), (-42, 6), (-32, -26), (0, -40), (32, -26), (42, 6), (10, 36, 1)), Hex("#F2A7A0"));
        // Outer ribs end lower, to follow the rounded rim: the middle one at y = −32, the
        // outermost at −32 + 3 * 4 = −20.
        foreach (int i in new[] { -3, -2, -1, 0, 1, 2, 3 })
            brush.Ink(Hex("#C0607A"), 2.8f, (i * 2, 30), (i * 10, -32 + Math.Abs(i) * 4));
        brush.Fill(Shape.Closed((-14, 32), (14, 32), (18, 42, 1), (-18, 42, 1)), Hex("#F6C4A8"));
    }

    public static void Button(Gouache brush)
    {
        brush.Fill(Shape.Oval(0, 0, 36, 36), Blue);
        brush.Line(Shape.Oval(0, 0, 26, 26), Hex("#2B5A80"), 3.6f);
        foreach (var (x, y) in new[] { (-8f, -8f), (8, -8), (-8, 8), (8, 8) })
            brush.Fill(Shape.Oval(x, y, 4, 4), Plum, 0, 0);
        // The thread passes through two opposite holes and runs out past the rim, so it has to
        // come after both.
        brush.Line(Shape.Open((-8, -8), (8, 8), (26, 30), (44, 22)), Cream, 4);
        brush.Shine((-25, -12), (-16, -24));
    }

    public static void Spoon(Gouache brush)
    {
        using (brush.At(0, 0, 38))
        {
            // The handle ends at y = −12, under the bowl, whose lower edge is at −28 + 20 = −8.
            brush.Band(Shape.Open((0, 46), (2, 6), (0, -12)), Steel, 6, 1, .7f, SKStrokeCap.Round);
            brush.Fill(Shape.Oval(0, -28, 15, 20), Steel);
            brush.Fill(Shape.Oval(1, -26, 9, 13), Hex("#94B6C0"), .5f, 0);
        }
    }
}
