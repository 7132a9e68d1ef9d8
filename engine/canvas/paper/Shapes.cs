/*
 * Describes each outline to Build, which lends it a builder and returns the detached path for the
 * caller to dispose of.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The outlines that paper is cut to.</summary>
static class Shapes
{
    public static SKPath Box(SKRect area, float radius)
    {
        // A radius beyond half the shorter side is cut down: 14 in a box of 40 by 20 becomes 10.
        radius = Math.Min(radius, Math.Min(area.Width, area.Height) / 2);
        return Build(path => path.AddRoundRect(area, radius, radius));
    }

    public static SKPath Oval(SKRect area) => Build(path => path.AddOval(area));

    public static SKPath Polygon(params SKPoint[] corners) => Build(path => path.AddPoly(corners, close: true));

    public static SKPath Stroke(params SKPoint[] corners) => Build(path => path.AddPoly(corners, close: false));

    public static SKPath Star(SKPoint centre, float radius, int points, float waist) => Polygon([
        .. Enumerable.Range(0, points * 2).Select(i =>
        {
            // Corners go clockwise from the top, alternating between the full radius and the
            // waist; for 5 points they lie 36 degrees apart.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points);
            var reach = i % 2 == 0 ? radius : radius * waist;
            return new SKPoint(centre.X + sin * reach, centre.Y - cos * reach);
        }),
    ]);

    /// <summary>A rounded box whose lower right corner is cut off, or else its lower left.</summary>
    public static SKPath Folded(SKRect area, float radius, float fold, bool isRight) => Build(path =>
    {
        // Near is the side with the cut and inwards the direction from it into the area, so that
        // one trace serves both sides.
        var (near, far, inwards) = isRight ? (area.Right, area.Left, -1) : (area.Left, area.Right, 1);
        path.MoveTo(near, area.Bottom - fold);
        path.LineTo(near, area.Top + radius);
        path.QuadTo(near, area.Top, near + inwards * radius, area.Top);
        path.LineTo(far - inwards * radius, area.Top);
        path.QuadTo(far, area.Top, far, area.Top + radius);
        path.LineTo(far, area.Bottom - radius);
        path.QuadTo(far, area.Bottom, far - inwards * radius, area.Bottom);
        path.LineTo(near + inwards * fold, area.Bottom);
        // Draws the slanted cut, from the lower edge back up to the first point.
        path.Close();
    });

    public static SKPath Build(Action<SKPathBuilder> trace)
    {
        using var builder = new SKPathBuilder();
        trace(builder);
        return builder.Detach();
    }
}
