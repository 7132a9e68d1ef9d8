/*
 * Paints the drops and the founders' keepsakes. The drops are one wrapped sweet in different
 * colours and turns, made by Drop. The keepsakes combine icons of other classes, which Icons.Draw
 * looks up by name.
 */
namespace Korvane.Painter;

/// <summary>What performers grow by: the other Flair Drops, and what the founders have kept for themselves.</summary>
static class GrowthIcons
{
    public static void MightDrop(Gouache brush) => Drop(brush, Red, degrees: 20);

    public static void GraceDrop(Gouache brush) => Drop(brush, Hex("#E98BB0"), degrees: -40);

    public static void WitDrop(Gouache brush) => Drop(brush, Hex("#3E9A94"), degrees: 4);

    public static void FoundersPatter(Gouache brush)
    {
        Icons.Draw(brush, "scroll", -4, -2, 96);
        // Comes second to lie over the corner of the scroll. FoundersRed uses the same place and
        // size, so the two match.
        Icons.Draw(brush, "oil", 27, 22, 52, degrees: 10);
    }

    public static void FoundersRed(Gouache brush)
    {
        Icons.Draw(brush, "paint", -4, -2, 100);
        Icons.Draw(brush, "oil", 27, 22, 52, degrees: 10);
    }

    static void Drop(Gouache brush, SKColor colour, float degrees)
    {
        using (brush.At(0, 0, degrees))
        {
            // The wrapper ends come first: they reach in to x 20, and the sweet, with its radius
            // of 24, covers the joints.
            foreach (int side in Sides)
                brush.Fill(Shape.Closed((side * 44, -18, 1), (side * 20, -4), (side * 20, 4), (side * 44, 18, 1)), Cream);
            brush.Fill(Shape.Oval(0, 0, 24, 21), colour);
            foreach (int side in Sides)
                brush.Ink(Cream, 4, (side * 7, -17), (side * 11, 0), (side * 7, 17));
        }
    }
}
