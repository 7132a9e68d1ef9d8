namespace Korvane.Painter;

/// <summary>A point of a spline: (10, 20) is soft, (10, 20, 1) is a corner.</summary>
readonly record struct Knot(float X, float Y, bool Sharp = false)
{
    public static implicit operator Knot((double X, double Y) point) => new((float)point.X, (float)point.Y);

    public static implicit operator Knot((double X, double Y, int Corner) point) => new((float)point.X, (float)point.Y, point.Corner != 0);

    public static implicit operator SKPoint(Knot knot) => new(knot.X, knot.Y);
}
