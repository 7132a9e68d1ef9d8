/*
 * Draws small signs with the brush and colour given to the constructor, the only state that the
 * signs share. A sign calls Stroke for an open line through corners, Outline for a path with a
 * line width of its own, or Solid for a filled path. Stroke passes through Outline and so ends in
 * brush.Line, while Solid ends in brush.Flat. The signs do not call each other, and y grows
 * downwards, so the tip of Up lies at -4.
 */
namespace Korvane.Painter;

/// <summary>Pencil signs for buttons, in one colour and a box of 24 around the origin. Each public method is a sign of its name.</summary>
sealed class Signs(Gouache brush, SKColor colour)
{
    public void Back()
    {
        Stroke((9, 0, 1), (-9, 0, 1));
        // The tip lies at -10, one unit past the end of the shaft at -9, so the shaft does not
        // stick out of the head. Next is this sign with each x negated.
        Stroke((-2, -8, 1), (-10, 0, 1), (-2, 8, 1));
    }

    public void Next()
    {
        Stroke((-9, 0, 1), (9, 0, 1));
        Stroke((2, -8, 1), (10, 0, 1), (2, 8, 1));
    }

    public void Left() => Stroke((4, -8, 1), (-4, 0, 1), (4, 8, 1));

    public void Right() => Stroke((-4, -8, 1), (4, 0, 1), (-4, 8, 1));

    public void Up() => Stroke((-8, 4, 1), (0, -4, 1), (8, 4, 1));

    public void Down() => Stroke((-8, -4, 1), (0, 4, 1), (8, -4, 1));

    public void Plus()
    {
        Stroke((-8, 0, 1), (8, 0, 1));
        Stroke((0, -8, 1), (0, 8, 1));
    }

    public void Minus() => Stroke((-8, 0, 1), (8, 0, 1));

    public void Check() => Stroke((-9, 0, 1), (-3, 7, 1), (9, -7, 1));

    public void Cross()
    {
        Stroke((-7, -7, 1), (7, 7, 1));
        Stroke((7, -7, 1), (-7, 7, 1));
    }

    public void Sort()
    {
        Stroke((-6, -9, 1), (-6, 9, 1));
        Stroke((-10, 5, 1), (-6, 9, 1), (-2, 5, 1));
        // The bars share their left edge at x = 3 and shrink by 2 each: 7, 5 and 3 units long.
        Stroke((3, -7, 1), (10, -7, 1));
        Stroke((3, 0, 1), (8, 0, 1));
        Stroke((3, 7, 1), (6, 7, 1));
    }

    /// <summary>
    /// Stroke draws an open line, so the funnel closes only because its first corner is repeated at
    /// the end; move both together. Pencil and Shield close in the same way.
    /// </summary>
    public void Filter() => Stroke((-10, -8, 1), (10, -8, 1), (2, 1, 1), (2, 9, 1), (-2, 7, 1), (-2, 1, 1), (-10, -8, 1));

    public void Copy()
    {
        Outline(Shape.Box(-9, -5, 13, 14, 3), 3);
        Stroke((-4, -9, 1), (9, -9, 1), (9, 5, 1));
    }

    public void Search()
    {
        Outline(Shape.Oval(-2, -2, 7, 7), 3.2f);
        Stroke((4, 4, 1), (10, 10, 1));
    }

    public void Send() => Solid(Shape.Closed((-10, -9, 1), (11, 0, 1), (-10, 9, 1), (-6, 0, 1)));

    public void Lock()
    {
        // The legs end at y = -2, one unit below the top of the body at -3, so no gap shows
        // between them.
        Stroke((-5, -2), (-5, -7), (0, -10), (5, -7), (5, -2));
        Solid(Shape.Closed((-8, -3, 1), (8, -3, 1), (8, 9, 1), (-8, 9, 1)));
    }

    public void Star() => Solid(Shape.Star(11));

    public void Menu()
    {
        Stroke((-9, -7, 1), (9, -7, 1));
        Stroke((-9, 0, 1), (9, 0, 1));
        Stroke((-9, 7, 1), (9, 7, 1));
    }

    public void Clock()
    {
        Outline(Shape.Oval(0, 0, 9.5f, 9.5f), 3);
        Stroke((0, -5, 1), (0, 0, 1), (4, 2, 1));
    }

    public void Pencil() => Stroke((-9, 9, 1), (-7, 3, 1), (5, -9, 1), (9, -5, 1), (-3, 7, 1), (-9, 9, 1));

    public void Eye()
    {
        Stroke((-11, 0), (0, -7), (11, 0));
        Stroke((-11, 0), (0, 7), (11, 0));
        Solid(Shape.Oval(0, 0, 3.4f, 3.4f));
    }

    public void Picture()
    {
        Outline(Shape.Box(-10, -9, 20, 18, 3), 2.6f);
        Stroke((-8, 6, 1), (-2, -1, 1), (2, 3, 1), (5, 0, 1), (9, 5, 1));
        Solid(Shape.Oval(4, -4, 1.8f, 1.8f));
    }

    public void Pose()
    {
        Solid(Shape.Oval(1, -8, 3.6f, 3.6f));
        Stroke((0, -3, 1), (-1, 4, 1), (-6, 10, 1));
        Stroke((-1, 4, 1), (5, 10, 1));
        Stroke((-9, -5, 1), (0, -1, 1), (9, -6, 1));
    }

    public void Swap()
    {
        Stroke((-9, -4, 1), (8, -4, 1));
        Stroke((4, -8, 1), (9, -4, 1), (4, 0, 1));
        Stroke((9, 5, 1), (-8, 5, 1));
        Stroke((-4, 1, 1), (-9, 5, 1), (-4, 9, 1));
    }

    public void Refresh()
    {
        Stroke((8, -4), (0, -9), (-8, -4), (-9, 3));
        // The first arc turned by half a circle, with both coordinates negated. It ends at (9,
        // -3), the tip of the first head below, and the first arc ends at (-9, 3), the tip of the
        // second.
        Stroke((-8, 4), (0, 9), (8, 4), (9, -3));
        Stroke((3, -5, 1), (9, -3, 1), (10, -9, 1));
        Stroke((-3, 5, 1), (-9, 3, 1), (-10, 9, 1));
    }

    public void Grid()
    {
        // A side of -1 puts a tile at -9.5 to -1.5, a side of 1 puts it at 1.5 to 9.5. The gap is
        // 3 units, which the 2.4 line leaves open and the 3.4 of Stroke would fill.
        foreach (int i in Sides)
        foreach (int j in Sides)
            Outline(Shape.Box(i * 5.5f - 4, j * 5.5f - 4, 8, 8, 2), 2.4f);
    }

    public void Play() => Solid(Shape.Closed((-6, -9, 1), (9, 0, 1), (-6, 9, 1)));

    public void Ff()
    {
        Solid(Shape.Closed((-10, -7, 1), (0, 0, 1), (-10, 7, 1)));
        Solid(Shape.Closed((0, -7, 1), (10, 0, 1), (0, 7, 1)));
    }

    public void Stop() => Solid(Shape.Box(-7, -7, 14, 14, 2));

    public void List()
    {
        foreach (int i in new[] { -7, 0, 7 })
        {
            Stroke((-4, i, 1), (10, i, 1));
            Solid(Shape.Oval(-9, i, 1.8f, 1.8f));
        }
    }

    public void Flag()
    {
        Stroke((-6, 10, 1), (-6, -10, 1));
        Solid(Shape.Closed((-6, -10, 1), (9, -6, 1), (-6, -1, 1)));
    }

    public void Sword()
    {
        Stroke((-8, 9, 1), (8, -9, 1));
        Stroke((-9, 1, 1), (-1, 9, 1));
    }

    public void Shield() => Stroke((0, -10, 1), (9, -7, 1), (7, 4), (0, 10, 1), (-7, 4), (-9, -7, 1), (0, -10, 1));

    public void Cart()
    {
        Stroke((-10, -8, 1), (-6, -8, 1), (-3, 4, 1), (7, 4, 1), (10, -4, 1), (-5, -4, 1));
        Solid(Shape.Oval(-2, 9, 2, 2));
        Solid(Shape.Oval(6, 9, 2, 2));
    }

    void Stroke(params Knot[] corners) => Outline(Shape.Open(corners), 3.4f);

    void Outline(SKPath path, float width) => brush.Line(path, colour, width, 1, Gouache.Unbroken);

    void Solid(SKPath path) => brush.Flat(path, colour);
}
