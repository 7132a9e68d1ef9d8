using SkiaSharp;

namespace Pellox.Common;

/// <summary>An unseen surface that takes touches only inside an outline, for pictures that do not fill their rectangle.</summary>
public sealed class PhysicsShapeRaycastFilter : Graphic
{
    /// <summary>Corners as shares of the rectangle, across and down.</summary>
    public Vector2[] shape = [];

    public PhysicsShapeRaycastFilter() => TakesInput = true;

    public static bool IsInPolygon(ReadOnlySpan<Vector2> polygon, Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < polygon.Length; i++)
        {
            var (a, b) = (polygon[i] - point, polygon[(i + 1) % polygon.Length] - point);
            var (lower, upper) = a.Y <= b.Y ? (a, b) : (b, a);
            isInside ^= lower.Y <= 0 && upper.Y > 0 && Vector2.Cross(lower, upper) > 0;
        }
        return isInside;
    }

    protected override void Draw(Brush brush) { }

    protected override SKRect Extent(SKRect area) => SKRect.Empty;

    protected override bool Covers(Vector2 point, SKRect area) => IsInPolygon(shape, point / new Vector2(area.Width, area.Height));
}
