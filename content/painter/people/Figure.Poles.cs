/*
 * Paints tools that OwnOr selects from look.Tool. Negative y runs up the tool from the hand and
 * positive y is the part below the grip. Shaft supplies the handle for several of them, and the
 * others draw their own. Where a head sits on a handle it is painted later and overlaps the end,
 * so a changed shaft length must still reach under it. Net and GreatBell also draw icons by name,
 * and IconsOf has to list the same names.
 */
namespace Korvane.Painter;

// The tools that are held like the lamplighter's pole or the bell on its stick, with the hand at the origin.
sealed partial class Figure
{
    /// <summary>
    /// top is negative, so the whole length is 230 - top: the beacon's -240 gives 470 units. The
    /// middle point lies 2 units off the axis, which keeps the stick from being dead straight.
    /// </summary>
    void Shaft(float top, SKColor colour, float width = 13) => brush.Rod(colour, width, (0, 230), (2, 0), (0, top));

    void Snuffer()
    {
        brush.Rod(Hex("#5D4A86"), 11, (0, 250), (2, 0), (0, -330), (22, -392), (66, -386));
        brush.Fill(Shape.Closed((70, -398, 1), (116, -280, 1), (70, -268), (24, -280, 1)), Gold);
        brush.Fill(Shape.Mirrored((0, -404), (9, -398), (16, -376, 1), (0, -374)), Cream, .6f, .7f);
        brush.Shine((62, -356), (46, -296));
        brush.Line(Shape.Open((72, -252), (58, -224), (82, -198), (66, -168)), Steel, 8, .8f);
    }

    void Beacon()
    {
        Shaft(-240, Hex("#8A5246"), 16);
        // The wide glow goes down before the lantern's body and stays as a halo around it; the
        // small one, painted after the body, lights the pane. Roof and sill come last and cover
        // the ends of the bars.
        brush.Glow(0, -292, 130, Hex("#FFB84A"), .75f, SKBlendMode.SrcOver);
        brush.Fill(Shape.Box(-44, -340, 88, 100, 16), Hex("#FFDB7A"));
        brush.Glow(0, -290, 46, Hex("#FFFBE0"), 1, SKBlendMode.SrcOver);
        foreach (int side in Sides)
            brush.Ink(Hex("#D9792F"), 4, (side * 20, -338), (side * 22, -242));
        brush.Fill(Shape.Mirrored((0, -396, 1), (22, -362), (58, -336, 1), (0, -332)), Red);
        brush.Fill(Shape.Box(-56, -246, 112, 20, 6), Red);
    }

    void Oar()
    {
        Shaft(-200, Light(Wood), 15);
        var blade = Shape.Mirrored((0, -410), (42, -396), (46, -280), (12, -190, 1), (0, -190));
        brush.Fill(blade, Light(Wood));
        // The stripes run to x = ±60 while the blade's widest points are at ±46, so the clip gives
        // them ends that follow its edge.
        using (brush.Within(blade))
        {
            brush.Band(Shape.Open((-60, -372), (60, -372)), look.Main, 30, .6f);
            brush.Band(Shape.Open((-60, -334), (60, -334)), Cream, 14, .6f);
        }
    }

    void Net()
    {
        Shaft(-230, Light(Wood), 11);
        var bag = Shape.Closed((10, -366), (96, -330), (132, -226), (92, -186), (14, -236));
        brush.Flat(bag, Faded(Glass, .45f));
        // Drawn between the bag's tint and the mesh, so the fish shows behind the cords.
        Icons.Draw(brush, "fish", 86, -238, 78, 30);
        // The rows start from y = -500 to -84, well beyond the bag's own -366 to -186, because
        // each cord climbs or drops 140 units on its way to x = 140. A shorter range would leave
        // corners without mesh.
        using (brush.Within(bag))
            for (int y = -500; y < -80; y += 26)
            foreach (int side in Sides)
                brush.Ink(Cream, 3, (0, y), (140, y + side * 140));
        brush.Line(bag, Teal, 4);
        brush.Band(Shape.Oval(4, -300, 30, 72), Leather, 9);
    }

    void LampTree()
    {
        Shaft(-350, Red, 11);
        brush.Rod(Gold, 8, (0, -330), (40, -384), (88, -366));
        brush.Rod(Gold, 8, (0, -190), (44, -232), (90, -216));
        brush.Rod(Gold, 8, (0, -340), (-18, -400), (-62, -412));
        // The lamps hang 36 to 38 units below the arm ends set above: the arm to (88, -366)
        // carries the lamp at (88, -328). Move both together.
        foreach (var (x, y, colour) in new[] { (88f, -328f, Lamps[4]), (90, -178, Lamps[2]), (-64, -376, Lamplight) })
        {
            brush.Glow(x, y, 80, colour, .6f, SKBlendMode.SrcOver);
            brush.Fill(Shape.Oval(x, y, 35, 31), colour);
            brush.Line(Shape.Oval(x, y, 15, 30), Contour(colour), 3, .6f);
            foreach (int side in Sides)
                brush.Rod(Leather, 7, (x - 14, y + side * 31), (x + 14, y + side * 31));
        }
    }

    void Gavel()
    {
        brush.Rod(Wood, 17, (0, 70), (0, -170));
        brush.Fill(Shape.Box(-78, -236, 156, 84, 22), Leather);
        foreach (int side in Sides)
            brush.Band(Shape.Open((side * 50, -238), (side * 50, -150)), Gold, 12);
        brush.Shine((-26, -218), (24, -218));
    }

    void Stamp()
    {
        brush.Fill(Shape.Mirrored((0, -130), (24, -130, 1), (11, -60), (14, 20), (30, 56), (0, 82)), Wood);
        brush.Fill(Shape.Box(-70, -196, 140, 26, 6), Red);
        brush.Fill(Shape.Box(-78, -176, 156, 52, 10), Light(Wood));
        brush.Fill(Shape.Box(-40, -163, 80, 26, 4), Cream, .4f, .6f);
        brush.Ink(Red, 5, (-26, -150), (26, -150));
    }

    void GreatBell()
    {
        Shaft(-190, Leather, 20);
        Icons.Draw(brush, "greatBell", 0, -262, 240);
    }

    void ThunderSheet()
    {
        Shaft(-380, Wood);
        var tin = Shape.Closed((0, -366, 1), (-136, -372, 1), (-122, -300), (-146, -220), (-126, -150, 1), (0, -160, 1));
        brush.Fill(tin, Steel);
        brush.Fill(Shape.Polygon((-50, -350), (-104, -252), (-72, -254), (-90, -178), (-28, -282), (-60, -280)), Gold, .6f, .8f);
        brush.Disc(0, -386, 13, Gold);
    }

    void Anchor()
    {
        var iron = Hex("#6F8FA8");
        brush.Band(Shape.Circle(0, 112, 22), iron, 12);
        brush.Rod(iron, 22, (0, 88), (0, -240));
        brush.Rod(Wood, 16, (-46, 56), (46, 56));
        brush.Rod(iron, 22, (-78, -180), (0, -250), (78, -180));
        foreach (int side in Sides)
            brush.Fill(Shape.Polygon((side * 96, -132), (side * 52, -176), (side * 102, -200)), iron);
        brush.Rod(Green, 8, (-14, -190), (14, -160), (-12, -126), (14, -92));
    }

    void Gazette()
    {
        var roll = Shape.Polygon((-16, 70), (16, 70), (44, -230), (-44, -230));
        brush.Fill(roll, Cream);
        brush.Fill(Shape.Oval(0, -230, 44, 15), Hex("#D9B98A"));
        brush.Ink(Plum, 13, (-20, -192), (22, -192));
        for (int y = -164; y < -70; y += 20)
            brush.Ink(Hex("#8C6A96"), 5, (-16, y), (16, y));
        // At y = -48 the roll's half-width is 16 + 28 * 118 / 300, about 27, so ±28 just wraps it.
        brush.Band(Shape.Open((-28, -48), (28, -48)), Red, 12);
    }
}
