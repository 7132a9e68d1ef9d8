/*
 * Gives the elements their colours and paints a ground of rays in a given colour. A name that the
 * switch doesn't list gets the colour of "dark", so a new entry in Names needs its own case.
 */
namespace Korvane.Painter;

/// <summary>The six lights, by their names in the game data.</summary>
static class Elements
{
    public static readonly string[] Names = ["fire", "ice", "wind", "thunder", "light", "dark"];

    public static SKColor ColourOf(string element) =>
        Hex(
            element switch
            {
                "fire" => "#D9564A",
                "ice" => "#3B78AE",
                "wind" => "#4A9068",
                "thunder" => "#C9587F",
                "light" => "#E59A35",
                _ => "#6E58A6",
            });

    public static void Ground(Gouache brush, SKPath outline, SKColor colour)
    {
        var box = outline.Bounds;
        brush.Fill(outline, colour, .9f, 0, .3f, .9f);
        // Width plus height exceeds the diagonal, enough to reach the corners.
        using (brush.Within(outline))
            brush.Rays(box.MidX, box.MidY, box.Width + box.Height, colour);
    }
}
