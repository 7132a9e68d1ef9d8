/*
 * Paints costumes as icons, looked up by method name through Icons. Those cut like a coat pass
 * their colours to the private Coat, with a callback if the cloth has a pattern, and add details
 * on top afterwards. The others build their own shapes, and Oilskin reuses the coat of
 * WardrobeIcons. Coat takes more than a brush, so it must not become public, or Icons would list
 * it and fail to call it.
 */
namespace Korvane.Painter;

static class CostumeIcons
{
    public static void Frock(Gouache brush)
    {
        // Painted before the coat, which covers the part where they overlap.
        brush.Band(Shape.Open((38, 4), (43, 26), (38, 47)), Leather, 14);
        Coat(brush, Leather, Cream);
        for (int y = -6; y < 30; y += 15)
            brush.Dot(7, y, 3.6f, Gold);
    }

    public static void Oilskin(Gouache brush)
    {
        // The shrinking ends with this statement, so the drops below are placed in the full box.
        using (brush.At(0, 5, scale: .86f))
            WardrobeIcons.Coat(brush);
        foreach (var (x, y) in new[] { (-42f, -16f), (-25, -39), (25, -39), (42, -16), (-41, 36), (41, 36) })
            brush.Fill(Shape.Drop(x, y, 6), Light(Blue), .5f, .6f);
    }

    public static void Scarves(Gouache brush)
    {
        brush.Band(Shape.Open((18, 20), (34, 34), (30, 46)), Rose, 13);
        var ball = Shape.Circle(0, 0, 38);
        // The bands run from -44 to 44, past the ball's radius of 38, and are cut off by this
        // clip. Band 0 goes from y -38 to -32 and band 1 from -13 to -27, so neighbours slant in
        // opposite ways.
        using (brush.Within(ball))
            foreach (var (i, colour) in new[] { Red, Gold, Lagoon, Violet, Blue, Rose }.Index())
                brush.Band(Shape.Open((-44, i * 15 - 38 + i % 2 * 10), (44, i * 15 - 32 - i % 2 * 10)), colour, 18);
        // Drawn after the clip has ended, so that the outline keeps its full width and hides the
        // cut ends of the bands.
        brush.Line(ball, Plum, 4.4f);
        foreach (int side in Sides)
        {
            brush.Dot(side * 11, -6, 8, Cream);
            brush.Dot(side * 11, -5, 4, Plum);
        }
    }

    public static void Patchwork(Gouache brush) =>
        Coat(
            brush, Green, Gold,
            () =>
            {
                foreach (var (x, y, colour) in new[] { (-24f, 16f, Red), (8, -10, Rose), (-22, -8, Gold) })
                    brush.Fill(Shape.Box(x, y, 16, 16, 3), colour, .5f, .6f);
                brush.Disc(16, 15, 8, Hex("#EBC48C"));
                brush.Fill(Shape.Box(6, 18, 20, 18, 3), Blue, .5f, .6f);
            });

    public static void PromptersJacket(Gouache brush)
    {
        Coat(brush, Hex("#574884"), Cream);
        brush.Fill(Shape.Mirrored((0, 2), (8, -2), (20, 9, 1), (9, 20), (0, 21)), Rose, .5f, .7f);
        brush.Fill(Shape.Oval(0, 10, 10, 3.6f), Plum, 0, 0);
    }

    public static void LighthouseCoat(Gouache brush) =>
        Coat(
            brush, Cream, Lamplight,
            () =>
            {
                // Stripes start at -18, 6 and 30. They reach past the coat's widest point of 47 on
                // both sides, and the clip in Coat trims them.
                for (int y = -18; y < 44; y += 24)
                    brush.Band(Shape.Open((-50, y + 4), (50, y - 4)), Red, 12, 0);
            });

    public static void TideRobe(Gouache brush)
    {
        // The sleeves come first, so that the robe covers their inner ends.
        foreach (int side in Sides)
            brush.Fill(Shape.Closed((side * 12, -40, 1), (side * 34, -30), (side * 48, 4, 1), (side * 20, 10, 1)), Shade(Lagoon));
        brush.Fill(Shape.Mirrored((0, -36), (16, -41, 1), (18, -4), (34, 42, 1), (0, 44)), Lagoon);
        brush.Ink(Glass, 5, (-12, -39, 1), (0, -14, 1), (12, -39, 1));
        brush.Band(Shape.Open((-19, -4), (19, -4)), Gold, 7, .7f);
        brush.Puffs(Glass, (-28, 39, 7), (-14, 40, 8), (0, 41, 8), (14, 40, 8), (28, 39, 7));
    }

    public static void Cork(Gouache brush)
    {
        // Stays in force to the end of the method, so the note leans with the cork.
        using var aslant = brush.At(0, 0, 14);
        brush.Fill(Shape.Mirrored((0, -32), (28, -30, 1), (21, 36, 1), (0, 41)), Hex("#D6A468"));
        brush.Fill(Shape.Oval(0, -30, 28, 10), Hex("#EBC48C"));
        brush.Note(0, 10, 1, Leather);
    }

    /// <summary>
    /// Builds the coat in layers: cloth, pattern, outline and front seam, collar. The pattern is
    /// clipped to the cloth and must come before the outline, which would otherwise be painted over
    /// along its inner half. Without a pattern the cloth stays plain.
    /// </summary>
    static void Coat(Gouache brush, SKColor cloth, SKColor collar, Action? pattern = null)
    {
        var coat = Shape.Mirrored((0, -38), (22, -38), (40, -16), (47, 16, 1), (32, 20, 1), (25, -6, 1), (32, 42, 1), (0, 44));
        brush.Fill(coat, cloth, 1, 0);
        using (brush.Within(coat))
            pattern?.Invoke();
        brush.Line(coat, Contour(cloth), brush.LineWidth);
        brush.Line(Shape.Open((0, -20), (0, 42)), Contour(cloth), 3);
        foreach (int side in Sides)
            brush.Fill(Shape.Polygon((0, -18), (side * 7, -43), (side * 22, -34)), collar, .6f, .7f);
    }
}
