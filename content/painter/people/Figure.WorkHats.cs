/*
 * Paints hats in the coordinates of the head: Draw has already moved to HeadY and applied
 * look.Tilt and look.Head, so the numbers here stay fixed whatever the performer's height. Shapes
 * are layered from back to front, and brims, bands and buttons cover the joints. Cap and Goggles
 * also use Glance, so that they follow the turn of the face.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    void Cap()
    {
        brush.Fill(Shape.Mirrored((0, -206), (110, -192), (168, -140), (146, -84, 1), (0, -108)), look.Main);
        foreach (int side in Sides)
            brush.Line(Shape.Open((0, -204), (side * 56, -166), (side * 70, -104)), Contour(look.Main), 4, .6f);
        // Only the two lower points move with Glance, so the peak swings while its upper edge
        // stays on the cap. A look.Turn of .5 makes Glance 16 and puts them at x = 102 and -38.
        brush.Fill(Shape.Closed((-124, -92, 1), (0, -120), (124, -92, 1), (Glance * 2 + 70, -66), (Glance * 2 - 70, -66)), look.Second);
        Button(0, -208, look.Trim, 12);
    }

    void Bobble()
    {
        var wool = Shape.Mirrored((0, -228), (96, -196), (148, -96, 1), (0, -116));
        brush.Fill(wool, look.Main);
        using (brush.Within(wool))
            brush.Band(Shape.Open((-150, -152), (0, -180), (150, -152)), look.Trim, 16, .6f);
        brush.Band(Shape.Open((-152, -88), (0, -120), (152, -88)), look.Second, 40);
        // The x * x / 720f term bends the ribs along the band: at x = 152 it would come to 32,
        // which is the band's drop from -120 to -88. The f matters, since integer division would
        // give 0 at x = 24.
        for (int x = -120; x <= 120; x += 24)
            brush.Line(Shape.Open((x, -134 + x * x / 720f), (x * 1.03, -106 + x * x / 720f)), Contour(look.Second), 3.4f, .6f);
        brush.Puffs(look.Trim, (-16, -244, 22), (16, -246, 22), (0, -264, 22));
    }

    void Toque()
    {
        brush.Puffs(Cream, (-92, -226, 58), (92, -226, 58), (-36, -262, 60), (40, -260, 60), (0, -200, 70));
        brush.Fill(Shape.Mirrored((0, -186), (112, -170, 1), (122, -104, 1), (0, -124)), Cream, .7f);
        brush.Band(Shape.Open((-122, -108), (0, -128), (122, -108)), look.Second, 12);
    }

    void Goggles()
    {
        brush.Band(Shape.Open((-146, -70), (0, -122), (146, -70)), Leather, 26);
        // Glance moves both lenses alike, so their centres stay 108 apart and the rims of radius
        // 46 leave 16 units between them.
        foreach (int side in Sides)
            using (brush.At(side * 54 + Glance, -118, side * 10))
            {
                brush.Disc(0, 0, 46, Gold);
                brush.Disc(0, 0, 32, Glass);
                brush.Shine((-18, -2), (-12, -15), (0, -20));
            }
    }

    void Plumed()
    {
        // Turns the whole hat as one piece. The feather goes first so that the crown hides its
        // root, and the brim follows the crown to cover its lower edge.
        using (brush.At(0, -116, -8))
        {
            brush.Fill(Shape.Closed((60, -30), (110, -140), (196, -170), (252, -110, 1), (190, -112), (140, -40)), look.Trim);
            brush.Line(Shape.Open((80, -36), (150, -126), (240, -120)), Contour(look.Trim), 4, .7f);
            brush.Fill(Shape.Mirrored((0, -104), (84, -88), (116, 0, 1), (0, 0)), look.Main);
            brush.Band(Shape.Open((-112, -22), (0, -34), (112, -22)), look.Second, 22);
            brush.Fill(
                Shape.Closed((-214, -14, 1), (-110, -8), (0, -20), (120, -6), (206, 26, 1), (110, 34), (0, 18), (-130, 34)),
                look.Main);
            Button(74, -28, Gold, 14);
        }
    }

    void Pointed()
    {
        brush.Fill(Shape.Closed((-122, -110, 1), (-66, -230), (20, -320), (104, -306, 1), (58, -270), (122, -110, 1)), look.Main);
        foreach (var (x, y, radius) in new[] { (-34f, -176f, 18f), (40, -160, 13), (14, -240, 12), (112, -284, 20) })
            brush.Star(x, y, radius, Gold);
        brush.Fill(Shape.Mirrored((0, -136), (120, -124), (204, -80, 1), (120, -82), (0, -98)), look.Second);
    }

    void Kerchief()
    {
        brush.Fill(Shape.Closed((140, -76), (206, -104, 1), (214, -52, 1)), look.Second);
        brush.Fill(Shape.Closed((140, -70), (204, -30, 1), (168, 4, 1)), look.Second);
        var cloth = Shape.Mirrored((0, -184), (112, -150), (162, -58, 1), (84, -94), (0, -104));
        brush.Fill(cloth, look.Second);
        // Nine dots, 34 apart, from x = -136 to 136. Odd ones sit 30 units higher and the last
        // term lowers the outer ones: y is -94 at i = 0, -132 at i = 1 and -126 at i = 4.
        using (brush.Within(cloth))
            for (int i = 0; i < 9; i++)
                brush.Dot(i * 34 - 136, -126 - i % 2 * 30 + Math.Abs(i - 4) * 8, 8, look.Trim);
        // The knot comes last to cover the place where the two tails meet the cloth.
        Button(154, -68, look.Second, 17);
    }

    void Mortarboard()
    {
        brush.Fill(Shape.Mirrored((0, -190), (104, -176, 1), (116, -112, 1), (0, -126)), Shade(look.Main));
        brush.Fill(Shape.Polygon((0, -236), (190, -188), (0, -150), (-190, -188)), look.Main);
        // The cord starts near the middle of the board and bends close to its edge before it falls
        // to the tassel.
        brush.Ink(Gold, 6, (0, -194), (-140, -180), (-156, -120));
        brush.Fill(Shape.Drop(-156, -96, 15), Gold);
    }
}
