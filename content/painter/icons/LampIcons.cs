namespace Korvane.Painter;

/// <summary>The pieces on the map of the Lamp Round. They are pale, to take the colour of a troupe.</summary>
static class LampIcons
{
    public static void Pennant(Gouache brush)
    {
        brush.Fill(Shape.Closed((-24, -42, 1), (6, -44), (42, -34, 1), (26, -20, 1), (40, -4, 1), (6, -10), (-24, -6, 1)), Cream);
        brush.Rod(Cream, 6, (-26, -44), (-26, 46));
    }

    public static void LampFoot(Gouache brush)
    {
        brush.Fill(Shape.Oval(0, 0, 47, 23), Cream);
        brush.Flat(Shape.Oval(0, -1, 33, 14), Hex("#CFC4BC"));
    }

    public static void Walkers(Gouache brush)
    {
        foreach (var (x, y) in new[] { (-24f, 2f), (24f, 2f), (0f, 10f) })
        {
            brush.Fill(Shape.Closed((x - 19, y + 34, 1), (x - 12, y - 2), (x, y - 10), (x + 12, y - 2), (x + 19, y + 34, 1)), Cream);
            brush.Fill(Shape.Circle(x, y - 22, 14), Cream);
        }
    }
}
