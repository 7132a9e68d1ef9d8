/*
 * Builds Skia paths from few points, with y growing downward. Spline does the main work: it joins
 * neighbouring knots by one cubic curve each, and Handle takes the direction at a knot from the
 * knots around it. Most other shapes only prepare knots for it, sharp ones where a corner is
 * wanted, while ovals and boxes come from Skia directly.
 */
namespace Korvane.Painter;

/// <summary>Outlines from few points.</summary>
static class Shape
{
    public static SKPath Closed(params Knot[] knots) => Spline(knots, closed: true);

    public static SKPath Open(params Knot[] knots) => Spline(knots, closed: false);

    /// <summary>Straight sides between all points.</summary>
    public static SKPath Polygon(params Knot[] corners) => Closed([.. corners.Select(corner => corner with { Sharp = true })]);

    /// <summary>Takes the right half from top to bottom and mirrors it on x = 0.</summary>
    public static SKPath Mirrored(params Knot[] half) =>
        Closed([.. half, .. half.Reverse().Where(knot => knot.X > .01f).Select(knot => knot with { X = -knot.X })]);

    public static SKPath Oval(float x, float y, float radiusX, float radiusY)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY));
        return builder.Detach();
    }

    public static SKPath Circle(float x, float y, float radius) => Oval(x, y, radius, radius);

    public static SKPath Box(float x, float y, float width, float height, float radius = 0)
    {
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius);
        return builder.Detach();
    }

    public static SKPath Star(float radius, int points = 5, float inner = .45f)
    {
        Knot Corner(int index)
        {
            // Index 0 points straight up and the rest follow clockwise, 36° apart for five points.
            // Even corners lie on the outer radius, odd ones on the inner.
            var (sin, cos) = MathF.SinCos(index * MathF.PI / points);
            float reach = index % 2 == 0 ? radius : radius * inner;
            return new(sin * reach, -cos * reach);
        }
        return Polygon([.. Enumerable.Range(0, points * 2).Select(Corner)]);
    }

    /// <summary>
    /// Only the tip, 1.8 radii above the centre, is sharp; the other three knots are soft and round
    /// the foot.
    /// </summary>
    public static SKPath Drop(float x, float y, float radius) =>
        Closed((x, y - radius * 1.8, 1), (x + radius, y), (x, y + radius), (x - radius, y));

    /// <summary>A limb or ribbon: a bent stroke with its own width at each end.</summary>
    public static SKPath Limb(Knot start, Knot bend, Knot end, float startWidth, float endWidth)
    {
        List<Knot> left = [],
            right = [];
        // Seven samples of a quadratic Bézier curve. It is pulled towards the bend without
        // reaching it: halfway, the weights of start, bend and end are ¼, ½ and ¼.
        for (int i = 0; i <= 6; i++)
        {
            float along = i / 6f,
                rest = 1 - along;
            float x = rest * rest * start.X + 2 * rest * along * bend.X + along * along * end.X;
            float y = rest * rest * start.Y + 2 * rest * along * bend.Y + along * along * end.Y;
            // The direction of the curve at this sample. Turned by a quarter, it gives the way to
            // both edges.
            var heading = Direction(
                rest * (bend.X - start.X) + along * (end.X - bend.X),
                rest * (bend.Y - start.Y) + along * (end.Y - bend.Y));
            float half = float.Lerp(startWidth, endWidth, along) / 2;
            left.Add(new(x - heading.Y * half, y + heading.X * half));
            // Inserted at the front, so this side runs from end back to start and the joined list
            // goes once around the limb. Appended, the outline would cross itself.
            right.Insert(0, new(x + heading.Y * half, y - heading.X * half));
        }
        return Closed([.. left, .. right]);
    }

    public static SKPoint Direction(float x, float y)
    {
        // The floor keeps two equal points from dividing by zero; they give (0, 0) rather than a
        // unit vector.
        float length = MathF.Max(.01f, float.Hypot(x, y));
        return new(x / length, y / length);
    }

    static SKPath Spline(Knot[] knots, bool closed)
    {
        using var builder = new SKPathBuilder();
        int count = knots.Length;
        builder.MoveTo(knots[0]);
        // An open line has one segment fewer than knots; a closed one also joins the last knot to
        // the first. At least one knot is required.
        for (int i = 0; i < (closed ? count : count - 1); i++)
        {
            Knot start = knots[i],
                end = knots[(i + 1) % count];
            var before = closed || i > 0 ? knots[(i + count - 1) % count] : start;
            var after = closed || i < count - 2 ? knots[(i + 2) % count] : end;
            // With more than two knots, i can't be both 0 and count − 2, so each ArcEnd call gets
            // a real neighbour as its far knot. Two knots, or a sharp end, keep the straight
            // start.
            if (!closed && count > 2 && i == 0 && !start.Sharp)
                before = ArcEnd(start, end, after);
            if (!closed && count > 2 && i == count - 2 && !end.Sharp)
                after = ArcEnd(end, start, before);
            builder.CubicTo(Handle(start, end, before), Handle(end, start, after), end);
        }
        if (closed)
            builder.Close();
        return builder.Detach();
    }

    // The neighbour that makes an open line leave its end as an arc; without it three points give a V.
    static Knot ArcEnd(Knot end, Knot next, Knot far)
    {
        // Handle will subtract this knot from next, which leaves the direction 2 × toNext − toFar:
        // the way to the far knot, reflected on the way to the next. For (0, 0), (10, 10), (20, 0)
        // the line leaves at about 74° instead of 45°. The factor 50 drops out when Handle
        // normalises.
        SKPoint toNext = Direction(next.X - end.X, next.Y - end.Y),
            toFar = Direction(far.X - end.X, far.Y - end.Y);
        return new(next.X - (2 * toNext.X - toFar.X) * 50, next.Y - (2 * toNext.Y - toFar.Y) * 50);
    }

    static SKPoint Handle(Knot at, Knot towards, Knot behind)
    {
        // A soft knot heads along the line between its two neighbours, so the handles on its two
        // sides are opposite and the joint is smooth. A sharp one ignores the knot behind and aims
        // straight at the other end.
        float reach = SKPoint.Distance(at, towards) * .37f;
        var from = at.Sharp ? at : behind;
        var heading = Direction(towards.X - from.X, towards.Y - from.Y);
        return new(at.X + heading.X * reach, at.Y + heading.Y * reach);
    }
}
