/*
 * Paints things a figure plays or holds, including a cake and a loaf. Several are built from
 * others: DoubleBass enlarges Cello, HalfCello paints it twice through different clips, and
 * Foghorn and Organ add parts around Concertina. A change to Cello or Concertina therefore shows
 * in these as well.
 */
namespace Korvane.Painter;

// What stands on the ground like the cello, 128 above it, and what is held between both hands like the concertina.
sealed partial class Figure
{
    void Washtub()
    {
        brush.Rod(Light(Wood), 14, (-26, 10), (4, -350));
        brush.Ink(Cream, 4, (34, 10), (6, -330));
        brush.Fill(Shape.Mirrored((0, 10), (68, 6, 1), (88, 120, 1), (0, 128)), Steel);
        foreach (int y in new[] { 44, 92 })
            brush.Line(Shape.Open((-76, y), (0, y + 10), (76, y)), Contour(Steel), 5, .7f);
        // The rim comes last and hides the feet of the pole and the string, which end at y = 10.
        brush.Fill(Shape.Oval(0, 8, 69, 15), Light(Steel));
    }

    void DoubleBass()
    {
        // The shift offsets the scaling so the foot stays on the ground: 128 * 1.34 - 44 is about
        // 127.5.
        using (brush.At(-22, -44, scale: 1.34f))
            Cello(Hex("#8E3F36"));
    }

    void MoonHarp()
    {
        // Strings are painted before the frame, which then covers ends that reach it.
        for (int i = 0; i < 5; i++)
            brush.Ink(Glass, 3, (i * 20 - 50, -214 - i * 14), (i * 20 - 50, 44 + i * 10));
        brush.Fill(Shape.Mirrored((0, 70), (16, 80), (54, 126, 1), (0, 128)), Gold);
        brush.Fill(
            Shape.Closed((56, -290, 1), (-74, -226), (-112, -80), (-60, 60), (64, 84, 1), (-34, 16), (-62, -90), (-32, -214)),
            Hex("#FBE3A0"));
        brush.Star(58, -292, 22, Gold);
    }

    void HalfCello()
    {
        // A zigzag with y switching between -20 and -36 every 24 units. Both clips use these same
        // points, so the broken edges match.
        Knot[] cut = [.. Enumerable.Range(0, 9).Select(i => new Knot(i * 24 - 96, -20 - i % 2 * 16))];
        using (brush.Within(Shape.Polygon([.. cut, (96, -400), (-96, -400)])))
            Cello(Varnish);
        // Must come before the second clip, so that the clip moves and tilts together with the
        // lower half.
        using var fallen = brush.At(-30, 24, -16);
        using (brush.Within(Shape.Polygon([.. cut, (96, 104), (-96, 104)])))
            Cello(Varnish);
    }

    void Saw()
    {
        // Odd steps stick out by 13 and form the tips: step 0 is at (12, -240) and step 1 at about
        // (26, -227). The slow drift of 1.2 per step widens the blade towards the handle.
        Knot[] teeth = [.. Enumerable.Range(0, 17).Select(i => new Knot(12 + i * 1.2f + i % 2 * 13, i * 13 - 240))];
        brush.Fill(Shape.Polygon([.. teeth, (-24, -32), (-16, -240)]), Steel);
        brush.Fill(Shape.Box(-32, -40, 68, 76, 22), look.Second);
    }

    void Foghorn(float width)
    {
        brush.Fill(
            Shape.Closed(
                (width, -24, 1), (width + 84, -46), (width + 140, -110, 1), (width + 150, 70, 1), (width + 84, 30), (width, 24, 1)), Gold);
        brush.Fill(Shape.Oval(width + 146, -20, 30, 92), Light(Gold));
        brush.Fill(Shape.Oval(width + 149, -20, 17, 70), Leather, .7f, 0);
        // Painted after the horn, so that the body overlaps its narrow end.
        Concertina(width);
    }

    void Organ(float width)
    {
        // Each pipe stands 24 further in and 30 lower than the last. With a width of 60 the
        // centres lie at 66, 42 and 18, and the concertina is painted over them.
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                brush.Fill(Shape.Box(side * (width + 6 - i * 24) - 11, -150 + i * 30, 22, 120, 8), Gold);
        Concertina(width);
    }

    void Cake()
    {
        brush.Fill(Shape.Mirrored((0, 0), (78, 0, 1), (78, 76, 1), (0, 92)), Hex("#C9823A"));
        brush.Band(Shape.Open((-78, 50), (0, 66), (78, 50)), Red, 10, .5f);
        brush.Puffs(Cream, (-62, 10, 20), (-32, 22, 20), (0, 24, 20), (32, 22, 20), (62, 10, 20));
        // The top covers the upper part of the cream blobs, leaving their lower edges as drips.
        brush.Fill(Shape.Oval(0, 0, 78, 20), Cream, .5f, .5f);
        brush.Disc(0, -6, 13, Red);
    }

    void Loaf()
    {
        brush.Fill(Shape.Oval(0, -56, 21, 96), Hex("#DDA05A"));
        // Cuts fall at -118, -90, -62 and -34.
        for (int y = -118; y < -20; y += 28)
            brush.Ink(Cream, 6, (-9, y + 6), (8, y - 4));
    }
}
