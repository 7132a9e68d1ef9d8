/*
 * Composes badges from a ground, an icon and an ornament, in coordinates of the whole square
 * instead of around its middle. Elements and Frames supply grounds and mouldings, while Icons
 * draws the picture by its name. The methods that set the brush's LineWidth, directly or through
 * Frames.Moulding, leave it changed, so later marks with the same brush are affected. Moves and
 * clips end with their scopes.
 */
namespace Korvane.Painter;

/// <summary>
/// Icons on a ground that says what kind of thing they stand for. All are painted on a square of <see cref="Frames.Size"/>.
/// </summary>
static class Badges
{
    const float Middle = Frames.Size / 2;

    public static void Skill(Gouache brush, SKColor colour, string icon)
    {
        Elements.Ground(brush, Frames.Outline(), colour);
        Icons.Draw(brush, icon, Middle, Middle, 72);
        Frames.Moulding(brush, Cream);
    }

    /// <param name="change">1 for something raised, −1 for something lowered, 0 for an ailment.</param>
    public static void State(Gouache brush, string icon, int change)
    {
        brush.Fill(
            Frames.Outline(3),
            change switch
            {
                > 0 => Amber,
                < 0 => Blue,
                _ => Violet,
            });
        // Makes room for the arrow: the icon's middle moves from x = 48 to 41 for a change of 1 or
        // −1, and stays for 0.
        Icons.Draw(brush, icon, Middle - Math.Abs(change) * 7, Middle, 74);
        if (change == 0)
            return;
        // The arrow is drawn pointing up; half a turn makes it point down for something lowered.
        using (brush.At(74, 66, change > 0 ? 0 : 180))
            brush.Fill(Shape.Polygon((0, -24), (19, 0), (8, 0), (8, 22), (-8, 22), (-8, 0), (-19, 0)), Cream, .3f);
    }

    public static void Emblem(Gouache brush, SKColor colour, string icon)
    {
        brush.LineWidth = 3;
        // Ribbon tails turned 26 degrees about a point near the star's middle. The star follows
        // and hides where they meet.
        foreach (int side in Sides)
            using (brush.At(Middle, 44, side * 26))
                brush.Fill(Shape.Polygon((-11, 0), (11, 0), (11, 50), (0, 42), (-11, 50)), Shade(colour));
        using (brush.At(Middle, 42))
            brush.Fill(Shape.Star(40, 16, .88f), colour);
        brush.Fill(Shape.Circle(Middle, 42, 29), Cream, .4f);
        Icons.Draw(brush, icon, Middle, 42, 48);
    }

    public static void Shield(Gouache brush, SKColor colour)
    {
        brush.LineWidth = 3;
        using var middle = brush.At(Middle, Middle);
        var shield = Shape.Mirrored((0, -44, 1), (20, -38), (41, -38, 1), (36, 18), (0, 44, 1));
        brush.Fill(shield, colour);
        using (brush.Within(shield))
            brush.Rays(0, 0, 70, colour);
        // Comes after the rays to cover their clipped edge; half of its width lies outside the
        // shield.
        brush.Band(shield, Gold, 3.4f, .8f);
    }

    /// <summary>A piece of a puzzle before the thing that enough of them make.</summary>
    public static void Fragment(Gouache brush, string icon)
    {
        Icons.Draw(brush, icon, Middle - 4, Middle - 4, 84);
        brush.LineWidth = 3;
        // The knob rises to y = 53 and the notch reaches in to x = 69. Joined into one path, they
        // get a single contour with no seams inside.
        var piece = Shape
            .Box(62, 64, 28, 28, 4)
            .Op(Shape.Circle(76, 60, 7), SKPathOp.Union)
            .Op(Shape.Circle(63, 78, 6), SKPathOp.Difference);
        brush.Fill(piece, Glass);
    }

    /// <summary>The frames around a player's icon: rope, brass, lamps, a matchbox.</summary>
    public static void IconFrame(Gouache brush, int number)
    {
        // The number runs from 1 to 4; any other throws at the lookup below.
        SKColor[] colours = [Hex("#D9B27C"), Gold, Navy, Red];
        Frames.Moulding(brush, colours[number - 1]);
        using var rim = new SKPathMeasure(Frames.Outline(5));
        int count = number == 1 ? 44 : 12;
        for (int i = 0; i < count; i++)
        {
            // Even steps along the rim. As i stays below count, the closing point, which is also
            // the start, isn't painted twice.
            rim.GetPosition(rim.Length * i / count, out var point);
            if (number == 1)
                brush.Ink(Leather, 1.4f, (point.X - 2, point.Y - 2.5), (point.X + 2, point.Y + 2.5));
            else if (number == 4)
                brush.Star(point.X, point.Y, 5, Cream, 4);
            else
                brush.Disc(point.X, point.Y, number == 2 ? 2 : 4, number == 2 ? Brown : Lamps[i % Lamps.Length]);
        }
    }
}
