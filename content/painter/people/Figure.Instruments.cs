namespace Korvane.Painter;

// What stands on the ground like the cello, 128 above it, and what is held between both hands like the concertina.
sealed partial class Figure
{
    void PanFiddle()
    {
        brush.Rod(Hex("#5E3328"), 20, (0, -20), (0, -240));
        brush.Line(Shape.Circle(0, -252, 14), Hex("#5E3328"), 9, 1, Gouache.Unbroken);
        brush.Disc(0, 50, 76, Hex("#5B5A82"));
        brush.Fill(Shape.Closed((-44, 44), (-14, 8), (36, 18), (48, 64), (4, 96), (-30, 80)), Cream, .4f, .6f);
        brush.Disc(2, 52, 20, Gold);
        Strings(100, -236);
    }

    void Washtub()
    {
        brush.Rod(Light(Wood), 14, (-26, 10), (4, -350));
        brush.Ink(Cream, 4, (34, 10), (6, -330));
        brush.Fill(Shape.Mirrored((0, 10), (68, 6, 1), (88, 120, 1), (0, 128)), Steel);
        foreach (int y in new[] { 44, 92 })
            brush.Line(Shape.Open((-76, y), (0, y + 10), (76, y)), Contour(Steel), 5, .7f);
        brush.Fill(Shape.Oval(0, 8, 69, 15), Light(Steel));
    }

    void DoubleBass()
    {
        using (brush.At(-22, -44, scale: 1.34f))
            Cello(Hex("#8E3F36"));
    }

    void MoonHarp()
    {
        for (int i = 0; i < 5; i++)
            brush.Ink(Glass, 3, (i * 20 - 50, -214 - i * 14), (i * 20 - 50, 44 + i * 10));
        brush.Fill(Shape.Mirrored((0, 70), (16, 80), (54, 126, 1), (0, 128)), Gold);
        brush.Fill(Shape.Closed((56, -290, 1), (-74, -226), (-112, -80), (-60, 60), (64, 84, 1), (-34, 16), (-62, -90), (-32, -214)), Hex("#FBE3A0"));
        brush.Star(58, -292, 22, Gold);
    }

    void Saw()
    {
        Knot[] teeth = [.. Enumerable.Range(0, 23).Select(i => new Knot(-24 - i * 1.6f - i % 2 * 15, -310 + i * 15.4f))];
        brush.Fill(Shape.Polygon([.. teeth, (40, 30), (20, -310)]), Steel);
        brush.Shine((6, -270), (16, -60));
        brush.Fill(Shape.Box(-52, 16, 104, 110, 30).Op(Shape.Box(-24, 62, 48, 34, 16), SKPathOp.Difference), look.Second);
    }

    void Strings(float bottom, float top)
    {
        for (int i = -1; i <= 1; i++)
            brush.Line(Shape.Open((i * 7, bottom), (i * 4, top)), Cream, 1.8f, .9f);
    }

    void Foghorn(float width)
    {
        brush.Band(Shape.Oval(-10, 22, width * .7f, 34), Gold, 14);
        brush.Fill(Shape.Closed((-width - 60, -12, 1), (20, -20), (width + 70, -50), (width + 126, -104, 1), (width + 136, 76, 1), (width + 70, 34), (20, 14), (-width - 60, 6, 1)), Gold);
        brush.Fill(Shape.Oval(width + 132, -14, 30, 92), Light(Gold));
        brush.Fill(Shape.Oval(width + 135, -14, 17, 70), Leather, .7f, 0);
        brush.Disc(-width - 62, -3, 17, Red);
    }

    void Teapot(float width)
    {
        brush.Rod(Gold, 12, (width - 30, -30), (width + 28, -30), (width + 26, 20), (width - 30, 32));
        brush.Fill(Shape.Limb((-40, 26), (-width - 40, 30), (-width - 70, -62), 44, 18), Gold);
        brush.Fill(Shape.Mirrored((0, -52), (width * .6, -44), (width, 14), (width * .62, 66, 1), (0, 70)), Gold);
        brush.Band(Shape.Open((-width, 12), (0, 26), (width, 12)), Teal, 18, .6f);
        brush.Fill(Shape.Oval(0, -50, 38, 13), Teal);
        brush.Puffs(Cream, (-width - 84, -98, 13), (-width - 104, -126, 19));
    }

    void Organ(float width)
    {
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
        brush.Fill(Shape.Oval(0, 0, 78, 20), Cream, .5f, .5f);
        brush.Disc(0, -6, 13, Red);
    }

    void Loaf()
    {
        brush.Fill(Shape.Oval(0, -56, 21, 96), Hex("#DDA05A"));
        for (int y = -118; y < -20; y += 28)
            brush.Ink(Cream, 6, (-9, y + 6), (8, y - 4));
    }
}
