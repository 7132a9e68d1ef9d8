using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Takes touches and shows nothing.</summary>
public class Touch : Graphic
{
    public Touch() => TakesInput = true;

    /// <summary>How far beyond its rectangle it can be touched.</summary>
    public Edges Reach { get; set; }

    /// <summary>A polygon in its own space (y up) that stands in for the rectangle. Where it overlaps itself there is a hole.</summary>
    public Vector2[] Outline { get; set; } = [];

    protected internal override SKRect Extent(SKRect area) => SKRect.Empty;

    protected internal override void Draw(Brush brush) { }

    protected internal override bool Covers(Vector2 point, SKRect area)
    {
        if (Outline.Length == 0)
            return base.Covers(point, Reach.Around(area));
        var (local, inside, from) = (Rect.DrawingToLocal(point), false, Outline[^1]);
        foreach (var to in Outline)
        {
            if (from.Y > local.Y != to.Y > local.Y && local.X < float.Lerp(from.X, to.X, (local.Y - from.Y) / (to.Y - from.Y)))
                inside = !inside;
            from = to;
        }
        return inside;
    }
}
