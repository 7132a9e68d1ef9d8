/*
 * Paints small emblems, one to a public method, which Icons finds by reflection and calls with
 * nothing but a brush. The method name is the key of the icon, so renaming one breaks whoever asks
 * for it, and a name used in two such classes makes the lookup throw. The methods share no state,
 * and inside each the later calls paint over the earlier ones.
 */
namespace Korvane.Painter;

/// <summary>What songs and states are shown by.</summary>
static class BattleIcons
{
    public static void Note(Gouache brush) => brush.Note(0, 2, 2.2f, Cream);

    public static void Shield(Gouache brush)
    {
        brush.Fill(Shape.Mirrored((0, -42, 1), (36, -30, 1), (30, 16), (0, 45, 1)), Steel);
        brush.Fill(Shape.Mirrored((0, -28, 1), (22, -20, 1), (18, 11), (0, 30, 1)), Blue, .8f, .6f);
    }

    public static void Heart(Gouache brush)
    {
        brush.Fill(Shape.Mirrored((0, -20, 1), (20, -36), (41, -16), (28, 14), (0, 40, 1)), Red);
        brush.Shine((-30, -14), (-26, -23), (-18, -26));
    }

    public static void Target(Gouache brush)
    {
        // The radii are 41, 27 and 13, largest first, since each disc covers the middle of the one
        // before.
        for (int ring = 0; ring < 3; ring++)
            brush.Disc(0, 0, 41 - ring * 14, ring == 1 ? Cream : Red);
    }

    public static void Burst(Gouache brush)
    {
        brush.Fill(Shape.Star(47, 8, .55f), Amber);
        brush.Fill(Shape.Star(26, 8, .55f), Cream, .5f, 0);
    }

    public static void Fog(Gouache brush) => brush.Puffs(Hex("#D7DCEB"), (-24, 8, 18), (24, 10, 18), (-4, -10, 24), (0, 14, 16));

    public static void Peel(Gouache brush)
    {
        brush.Fill(Shape.Mirrored((0, -34), (9, -28), (16, 10), (46, 24, 1), (22, 30), (10, 20, 1), (0, 38, 1)), Hex("#F4D45A"));
        brush.Rod(Leather, 6, (0, -34), (3, -42));
    }

    /// <summary>
    /// Knot i lies at an angle of 1.2 * i radians and a radius of 4 + 3.6 * i, so the line winds
    /// outwards from 4 to 40 in nearly two turns.
    /// </summary>
    public static void Swirl(Gouache brush) =>
        brush.Rod(
            Rose, 8,
            [.. Enumerable.Range(0, 11).Select(i => new Knot(MathF.Cos(i * 1.2f) * (4 + i * 3.6f), MathF.Sin(i * 1.2f) * (4 + i * 3.6f)))]);

    public static void Sweat(Gouache brush)
    {
        brush.Fill(Shape.Drop(-10, 14, 26), Glass);
        brush.Fill(Shape.Drop(28, -14, 12), Glass);
    }

    public static void GreenEye(Gouache brush)
    {
        brush.Fill(Shape.Closed((-46, 0, 1), (0, -27), (46, 0, 1), (0, 27)), Cream);
        // Iris and pupil share the centre (6, 0), so move them together.
        brush.Disc(6, 0, 19, Green);
        brush.Dot(6, 0, 8, Plum);
    }
}
