/*
 * Paints further hats, each run by Headwear on the brush that Head has prepared. Parts that stick
 * out of a hat are painted before the piece that hides their base. Helmet and Hood differ from the
 * rest in cutting a hole in their shape, because the face is already painted and has to remain
 * visible. Those two and HeadMirror also follow Glance.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    void Bowler()
    {
        var felt = Shade(look.Main);
        brush.Fill(Shape.Mirrored((0, -244), (82, -218), (108, -116, 1), (0, -120)), felt);
        brush.Band(Shape.Open((-107, -134), (0, -146), (107, -134)), look.Second, 20);
        // The brim comes after crown and band to cover the crown's lower edge.
        brush.Rod(felt, 18, (-156, -122), (-110, -108), (0, -120), (110, -108), (156, -122));
        using (brush.At(74, -172, 18))
            brush.Fill(Shape.Box(-17, -30, 34, 52, 4), Cream, .4f, .7f);
    }

    void Boater()
    {
        // Stays in force to the end of the method, so brim, crown and band tilt as one.
        using var jaunty = brush.At(10, -130, 9);
        var straw = Hex("#F0D08A");
        brush.Fill(Shape.Oval(0, 0, 178, 28), straw);
        brush.Fill(Shape.Mirrored((0, -84), (98, -76, 1), (102, -8, 1), (0, 4)), straw);
        brush.Band(Shape.Open((-101, -24), (0, -14), (101, -24)), look.Second, 26);
    }

    void Nightcap()
    {
        var cap = Shape.Closed(
            (148, -92, 1), (100, -196), (-20, -246), (-160, -196), (-226, -50, 1), (-150, -130, 1), (-148, -92, 1), (0, -116));
        brush.Fill(cap, look.Second);
        // Six stripes from x = -200 to 110. They are 62 apart at the top but about 37 at the
        // bottom, because x is scaled by .6 there, so they draw together towards the brow. The
        // clip removes what passes the cap's edge.
        using (brush.Within(cap))
            for (int x = -200; x < 140; x += 62)
                brush.Band(Shape.Open((x, -260), (x * .6 + 50, -80)), look.Trim, 18, 0);
        brush.Rod(look.Trim, 28, (-144, -88), (0, -118), (144, -88));
        brush.Puffs(look.Trim, (-238, -32, 20), (-214, -30, 20), (-226, -12, 20));
    }

    void Helmet()
    {
        brush.Fill(Shape.Box(-24, -236, 48, 40, 8), Brown);
        foreach (int side in Sides)
            brush.Fill(Shape.Box(side * 190 - 22, -46, 44, 92, 14), Brown);
        // The bolts below repeat this centre and these radii, so change them together.
        var port = Shape.Oval(Glance, 26, 140, 124);
        // Difference leaves the window unpainted. The shell also covers the inner parts of the
        // boxes painted before it.
        brush.Fill(Shape.Oval(0, -16, 192, 192).Op(port, SKPathOp.Difference), Hex("#D98E4A"));
        brush.Band(port, Gold, 20);
        // Ten bolts, 36 degrees apart, starting from the bottom: bolt 0 has sine 0 and cosine 1,
        // which puts it at y = 150.
        for (int bolt = 0; bolt < 10; bolt++)
            brush.Dot(Glance + 140 * MathF.Sin(bolt * MathF.Tau / 10), 26 + 124 * MathF.Cos(bolt * MathF.Tau / 10), 5.5f, Leather);
        brush.Shine((-130, -112), (-84, -160), (-30, -178));
    }

    void Hood()
    {
        // Shifts by only .6 of Glance, less than the helmet's window.
        var opening = Shape.Oval(Glance * .6f, 18, 142, 132);
        var hood = Shape.Closed(
            (-150, 130), (-196, 0), (-140, -150), (-50, -216), (-40, -276, 1), (90, -196), (186, -50), (160, 126), (0, 170));
        brush.Fill(hood.Op(opening, SKPathOp.Difference), look.Main);
        brush.Band(opening, look.Trim, 20);
    }

    void Turban()
    {
        // Painted first so that the cloth covers whatever reaches below its top edge.
        Icons.Draw(brush, "kettle", 10, -292, 150, 8);
        brush.Fill(Shape.Mirrored((0, -250), (120, -226), (182, -140), (150, -66, 1), (0, -116, 1)), look.Second);
        // Two folds per side. The upper one is 44 higher at the centre and ends at x = 128 instead
        // of 172, as the cloth narrows towards the top.
        foreach (int side in Sides)
        foreach (int up in new[] { 0, 44 })
            brush.Line(
                Shape.Open((0, -124 - up), (side * 90, -160 - up), (side * (172 - up), -150 - up * 1.4)), Contour(look.Second), 4, .7f);
        brush.Disc(0, -160, 26, Gold);
        brush.Disc(0, -160, 14, Red);
    }

    void Weathervane()
    {
        brush.Rod(Gold, 7, (6, -210), (6, -310));
        brush.Rod(Gold, 6, (-56, -256), (62, -256));
        brush.Fill(Shape.Polygon((-84, -256), (-52, -274), (-52, -238)), Gold);
        using (brush.At(6, -312))
            Fish(52, Gold);
        // Comes last so that the crown hides the foot of the pole, which ends at -210, just below
        // the crown's top.
        Souwester();
    }

    void Earmuffs()
    {
        brush.Band(Shape.Open((-160, -10), (-110, -150), (0, -190), (110, -150), (160, -10)), Red, 16);
        // The pads cover both ends of the band.
        foreach (int side in Sides)
            brush.Puffs(look.Second, (side * 168, 4, 36), (side * 186, 32, 34), (side * 164, 56, 36));
    }

    void HeadMirror()
    {
        brush.Band(Shape.Open((-146, -64), (0, -104), (146, -64)), Leather, 16);
        // The mirror slides twice as far as the face. Disc, hole and shine share that shift and
        // must keep it to stay together.
        brush.Disc(Glance * 2 + 20, -122, 44, Steel);
        brush.Disc(Glance * 2 + 20, -122, 11, Navy);
        brush.Shine((Glance * 2 - 10, -126), (Glance * 2 + 4, -148), (Glance * 2 + 22, -153));
    }

    void Horns()
    {
        // The horns go first so that the cap covers their roots.
        foreach (int side in Sides)
            brush.Fill(
                Shape.Closed((side * 90, -170, 1), (side * 176, -196), (side * 196, -290, 1), (side * 226, -180), (side * 126, -116, 1)),
                Cream);
        brush.Fill(Shape.Mirrored((0, -232), (92, -200), (134, -104, 1), (0, -120)), Steel);
        brush.Band(Shape.Open((0, -232), (0, -124)), Gold, 18);
        brush.Band(Shape.Open((-136, -104), (0, -126), (136, -104)), Gold, 24);
    }
}
