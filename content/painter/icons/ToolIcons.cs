/*
 * Paints tools, signs and creatures around the origin with the caller's brush. Parts are laid from
 * back to front, so a later one can hide the loose ends of an earlier one. Round icons turn the
 * brush in a loop and repeat one part, except Help, which works out its points with sine and
 * cosine. Sticker gets its face from Smile, and Oil leaves the lantern to the brush.
 */
namespace Korvane.Painter;

static class ToolIcons
{
    public static void Lock(Gouache brush)
    {
        // The ends of the shackle at y = 0 lie behind the body, which starts at -8 and is painted
        // next.
        brush.Band(Shape.Open((-19, 0), (-19, -22), (0, -42), (19, -22), (19, 0)), Steel, 10, 1, .7f);
        brush.Fill(Shape.Box(-34, -8, 68, 50, 12), Gold);
        brush.Fill(Shape.Oval(0, 12, 8, 8), Plum, 0, 0);
        brush.Line(Shape.Open((0, 14), (0, 28)), Plum, 8, 1, -.4f);
        brush.Shine((-25, 6), (-25, 22));
    }

    public static void Gear(Gouache brush)
    {
        // Eight teeth at steps of 45 degrees. Their feet are 26 units from the centre, and the
        // disc of radius 34 painted next covers them, so teeth and wheel join without a seam.
        for (int i = 0; i < 8; i++)
            using (brush.At(0, 0, i * 45))
                brush.Fill(Shape.Closed((-9, -46, 1), (9, -46, 1), (13, -26, 1), (-13, -26, 1)), Gold, .8f);
        brush.Fill(Shape.Oval(0, 0, 34, 34), Gold);
        brush.Fill(Shape.Oval(0, 0, 14, 14), Hex("#8A5246"), .8f, .9f);
        brush.Shine((-24, -6), (-18, -18), (-8, -24));
    }

    public static void Chat(Gouache brush)
    {
        brush.Fill(Shape.Closed((-2, -14), (24, -18), (46, -2), (42, 22), (38, 42, 1), (22, 30), (0, 28), (-12, 8)), Hex("#8FC8C0"));
        // Painted second, so this bubble lies in front of the other where they overlap. The three
        // dots belong to it, at x = -24, -7 and 10.
        brush.Fill(
            Shape.Closed((-8, -42), (22, -36), (32, -12), (18, 10), (-12, 14), (-34, 30, 1), (-32, 8), (-45, -12), (-36, -34)),
            Cream);
        foreach (int i in new[] { -1, 0, 1 })
            brush.Dot(-7 + i * 17, -13, 5, Plum);
    }

    public static void Help(Gouache brush)
    {
        brush.Band(Shape.Oval(0, 0, 31, 31), Cream, 21, 1, .8f);
        // Four red pieces on a whole cream ring, one in each quarter. Each needs a list of its
        // own, or the pieces would run into one band.
        for (int i = 0; i < 4; i++)
        {
            var knots = new List<Knot>();
            for (int j = 0; j <= 4; j++)
            {
                // In degrees first, then in radians for MathF. For i = 0 the angles are 27, 36,
                // 45, 54 and 63, a piece of 36 degrees centred on the diagonal; the first knot
                // lies near (27.6, 14.1). The five knots keep the band close to the ring of radius
                // 31.
                float angle = (i * 90 + 27 + j * 9) * MathF.PI / 180;
                knots.Add((MathF.Cos(angle) * 31, MathF.Sin(angle) * 31));
            }
            brush.Band(Shape.Open([.. knots]), Red, 21, 0, .8f);
        }
        // The two edges of the ring: 31 plus and minus half of its width of 21 gives 41.5 and
        // 20.5. They follow the red pieces, which have the same width and would cover them, and
        // must change with either number.
        brush.Line(Shape.Oval(0, 0, 41.5f, 41.5f), Contour(Red), 4, .9f);
        brush.Line(Shape.Oval(0, 0, 20.5f, 20.5f), Contour(Red), 4, .9f);
    }

    public static void Menu(Gouache brush)
    {
        // Each bar crosses the centre from -46 to 46, so four turns of 45 degrees are enough for
        // eight spokes. The rim and the hub go on top and hide the crossing.
        for (int i = 0; i < 4; i++)
            using (brush.At(0, 0, i * 45))
                brush.Band(Shape.Open((0, -46), (0, 46)), Wood, 8, 1, .7f, SKStrokeCap.Round);
        brush.Band(Shape.Oval(0, 0, 28, 28), Hex("#C88A56"), 10, 1, .8f);
        brush.Fill(Shape.Oval(0, 0, 10, 10), Gold);
    }

    public static void Clock(Gouache brush)
    {
        brush.Fill(Shape.Oval(0, 2, 40, 40), Gold);
        brush.Fill(Shape.Oval(0, 2, 31, 31), Cream, .6f, .8f);
        brush.Line(Shape.Open((0, 2, 1), (0, -20, 1)), Plum, 6, 1, -.4f);
        brush.Line(Shape.Open((0, 2, 1), (14, 10, 1)), Plum, 6, 1, -.4f);
        // The brush is turned around (0, 2), the centre of the face and the start of both hands.
        // The marks sit 25 units out, inside the face of radius 31.
        for (int i = 0; i < 4; i++)
            using (brush.At(0, 2, i * 90))
                brush.Dot(0, -25, 3, Hex("#A98672"));
    }

    public static void Sticker(Gouache brush)
    {
        brush.Fill(Shape.Closed((-4, -42), (30, -30), (42, 2), (26, 14, 1), (14, 30, 1), (2, 42), (-32, 28), (-42, -4), (-30, -32)), Gold);
        // The curled corner. It meets the sticker's outline at (42, 2) and (2, 42) and bridges the
        // dent between them, so keep those two points equal in both paths.
        brush.Fill(Shape.Closed((42, 2), (24, 8), (14, 16), (2, 42), (26, 34)), Cream, .8f, .9f);
        Smile(brush, -8, -6, 1.25f);
    }

    public static void Sad(Gouache brush)
    {
        brush.Fill(Shape.Oval(0, 0, 40, 40), Hex("#A9B7D0"));
        brush.Dot(-14, -6, 5, Plum);
        brush.Dot(14, -6, 5, Plum);
        brush.Line(Shape.Open((-13, 20), (0, 11), (13, 20)), Plum, 5, 1, -.4f);
    }

    public static void Rocket(Gouache brush)
    {
        for (int i = 0; i < 10; i++)
            using (brush.At(6, -10, i * 36))
            {
                var colour =
                    i % 3 == 0 ? Red
                    : i % 3 == 1 ? Gold
                    : Hex("#5FB0A4");
                brush.Line(Shape.Open((0, -14), (0, -30)), colour, 6, 1, -.4f);
                brush.Dot(0, -40, 4.6f, colour);
            }
        using (brush.At(6, -10))
            brush.Fill(Shape.Star(11, 6, .5f), Hex("#FFF0B8"), .5f, .8f);
        brush.Line(Shape.Open((4, 4), (-4, 26), (-18, 46)), Hex("#B98A5A"), 4.4f);
    }

    public static void Broom(Gouache brush)
    {
        using (brush.At(4, -2, 32))
        {
            brush.Band(Shape.Open((0, -50), (0, 8)), Wood, 7, 1, .7f, SKStrokeCap.Round);
            brush.Fill(Shape.Closed((-11, 8, 1), (11, 8, 1), (24, 44, 1), (8, 40), (-8, 46), (-24, 42, 1)), Gold);
            brush.Band(Shape.Open((-13, 13), (13, 13)), Red, 7, .8f);
            // The straws fan out, since x is multiplied by .7 at the top and 1.3 at the bottom: i
            // = 10 runs from 7 to 13, i = -9 from -6.3 to -11.7.
            foreach (int i in new[] { -9, 1, 10 })
                brush.Line(Shape.Open((i * .7, 20), (i * 1.3, 38)), Hex("#B9772E"), 3, .8f);
        }
    }

    public static void Lampout(Gouache brush)
    {
        // The lamp is drawn from its top downwards, and this shift centres it: the cap at y = 8
        // lands at -38, and the end of the tassel at 95 lands at 49.
        using (brush.At(0, -46))
        {
            brush.Fill(Shape.Closed((-24, 18), (0, 12), (24, 18), (31, 46), (22, 72), (0, 76), (-22, 72), (-31, 46)), Hex("#8E97B6"));
            brush.Line(Shape.Open((-12, 17), (-16, 46), (-11, 73)), Hex("#5A5F86"), 3, .8f);
            brush.Line(Shape.Open((12, 17), (16, 46), (11, 73)), Hex("#5A5F86"), 3, .8f);
            brush.Fill(Shape.Box(-19, 8, 38, 11, 4), Hex("#8A4A4E"));
            brush.Fill(Shape.Box(-17, 71, 34, 10, 4), Hex("#8A4A4E"));
            brush.Line(Shape.Open((0, 82), (0, 95)), Hex("#8A4A4E"), 5);
            brush.Line(Shape.Open((3, 62), (-6, 52), (6, 42), (-2, 30)), Hex("#ECE9F2"), 5, .95f);
        }
    }

    public static void Oil(Gouache brush)
    {
        brush.Lantern(.01f, false);
        using (brush.At(0, -46))
            brush.Lantern(1, false);
    }

    public static void Gull(Gouache brush)
    {
        brush.Fill(Shape.Closed((-46, 4, 1), (-22, -6), (4, -16), (22, -34), (40, -30), (40, -14), (28, 12), (0, 26), (-24, 18)), Cream);
        brush.Fill(Shape.Closed((-42, 0, 1), (-10, -12), (12, -4), (-6, 12), (-28, 10)), Hex("#A9B7D0"), .7f, .7f);
        brush.Fill(Shape.Closed((38, -28, 1), (52, -20, 1), (38, -18, 1)), Hex("#F2A23E"), .6f, .8f);
        brush.Dot(30, -26, 3.4f, Plum);
        // One line draws a leg and its foot: down 18 units, then 10 to the right along y = 42.
        foreach (int i in new[] { -6, 8 })
            brush.Line(Shape.Open((i, 24), (i - 2, 42), (i + 8, 42)), Hex("#E0862E"), 4.4f, 1, -.4f);
    }

    public static void Kettle(Gouache brush)
    {
        brush.Band(Shape.Open((-22, -14), (-18, -42), (18, -42), (22, -14)), Wood, 7, 1, .6f);
        // The handle and the spout come before the body, which covers their inner ends, so they
        // seem to grow out of it.
        brush.Fill(Shape.Closed((26, 8), (40, -16, 1), (50, -18, 1), (40, 22), (26, 30)), Teal);
        brush.Fill(Shape.Closed((-22, -16), (22, -16), (36, 16), (28, 40, 1), (-28, 40, 1), (-36, 16)), Teal);
        brush.Fill(Shape.Oval(0, -17, 22, 6), Hex("#8FC8C0"), .6f, .9f);
        brush.Fill(Shape.Oval(0, -25, 6, 5), Gold, .5f, .8f);
        brush.Shine((-24, 6), (-26, 20));
    }

    /// <summary>
    /// Draws two eyes and a mouth around (x, y). The scope scales the distances, the dots and the
    /// line alike, so the face keeps its proportions.
    /// </summary>
    static void Smile(Gouache brush, float x, float y, float scale)
    {
        using (brush.At(x, y, scale: scale))
        {
            brush.Dot(-9, -4, 3.6f, Plum);
            brush.Dot(9, -4, 3.6f, Plum);
            brush.Line(Shape.Open((-9, 6), (0, 13), (9, 6)), Plum, 4.4f, 1, -.4f);
        }
    }
}
