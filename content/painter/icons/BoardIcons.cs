/*
 * Paints the signs that Icons hands out for the boards. Rise and Sink share one arrow that is
 * flipped by a sign, and Cure has the outline of BattleIcons.Heart in green, copied and not
 * shared.
 */
namespace Korvane.Painter;

/// <summary>What flies about the boards in a fight.</summary>
static class BoardIcons
{
    /// <summary>Pale, to take the colour of a light.</summary>
    public static void Quaver(Gouache brush)
    {
        // The plum pass is 9 wider than the cream one that covers it, which leaves a rim of 4.5 on
        // both sides of the stem and around the head.
        foreach (var (colour, rim) in new[] { (Plum, 9f), (Cream, 0f) })
        {
            brush.Ink(colour, 8 + rim, (6, 22), (8, -38, 1), (22, -22), (32, -8));
            brush.Flat(Shape.Oval(-11, 26, 19 + rim / 2, 14 + rim / 2), colour);
        }
    }

    public static void Rise(Gouache brush) => brush.Fill(Arrow(1), Amber);

    public static void Sink(Gouache brush) => brush.Fill(Arrow(-1), Violet);

    public static void Cure(Gouache brush)
    {
        brush.Fill(Shape.Mirrored((0, -20, 1), (20, -36), (41, -16), (28, 14), (0, 40, 1)), Hex("#7FD6A0"));
        brush.Shine((-30, -14), (-26, -23), (-18, -26));
    }

    /// <summary>
    /// Takes 1 or -1: y grows downwards, so 1 puts the tip at -44, the top, and -1 at 44.
    /// </summary>
    static SKPath Arrow(int up) =>
        Shape.Polygon((0, -44 * up), (38, 2 * up), (16, 2 * up), (16, 42 * up), (-16, 42 * up), (-16, 2 * up), (-38, 2 * up));
}
