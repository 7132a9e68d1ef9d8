namespace Korvane.Painter;

static class CostumeIcons
{
    public static void Frock(Gouache brush) => Coat(brush, Leather, Cream);

    public static void Scarves(Gouache brush)
    {
        brush.Band(Shape.Open((18, 20), (34, 34), (30, 46)), Rose, 13);
        var ball = Shape.Circle(0, 0, 38);
        using (brush.Within(ball))
            foreach (var (i, colour) in new[] { Red, Gold, Lagoon, Violet, Blue, Rose }.Index())
                brush.Band(Shape.Open((-44, i * 15 - 38 + i % 2 * 10), (44, i * 15 - 32 - i % 2 * 10)), colour, 18);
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
                foreach (var (x, y, colour) in new[] { (-24f, 16f, Red), (8, 20, Blue), (8, -10, Rose), (-22, -8, Gold) })
                    brush.Fill(Shape.Box(x, y, 16, 16, 3), colour, .5f, .6f);
            });

    public static void PromptersJacket(Gouache brush) => Coat(brush, Hex("#574884"), Rose);

    public static void LighthouseCoat(Gouache brush) =>
        Coat(
            brush, Cream, Lamplight,
            () =>
            {
                for (int y = -18; y < 44; y += 24)
                    brush.Band(Shape.Open((-50, y + 4), (50, y - 4)), Red, 12, 0);
            });

    public static void TideRobe(Gouache brush) =>
        Coat(
            brush, Lagoon, Glass,
            () =>
            {
                for (int y = 20; y < 40; y += 13)
                    brush.Ink(Glass, 4.4f, (-32, y), (-20, y - 5), (-6, y + 2), (8, y - 5), (20, y + 2), (32, y - 4));
            });

    public static void Cork(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 14);
        brush.Fill(Shape.Mirrored((0, -32), (28, -30, 1), (21, 36, 1), (0, 41)), Hex("#D6A468"));
        brush.Fill(Shape.Oval(0, -30, 28, 10), Hex("#EBC48C"));
        brush.Note(0, 10, 1, Leather);
    }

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
