using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Children side by side. The row is as wide as they are, unless one of them grows.</summary>
public sealed class Across() : LinearFlow(isRow: true);

/// <summary>Children one below the other. The column is as high as they are, and as wide as its place.</summary>
public sealed class Down() : LinearFlow(isRow: false);

public abstract class LinearFlow(bool isRow) : Flow
{
    /// <summary>Makes a column as wide as its widest child.</summary>
    public bool Hugs { get; set => Set(ref field, value); }

    public override Vector2 Measure(float width)
    {
        var inner = width - Pad.Horizontal;
        var sum = Sum(inner);
        var along = sum.Fixed + sum.Wanted + sum.Gaps;
        if (!isRow)
            return new(Hugs ? sum.Side + Pad.Horizontal : float.NaN, along + Pad.Vertical);

        var side = sum.Side;
        if (sum.Growing > 0 && !float.IsNaN(inner))
            side = TallestWhenShared((inner - sum.Fixed - sum.Gaps) / sum.Growing);
        return new(sum.Growing > 0 || sum.Count == 0 ? float.NaN : along + Pad.Horizontal, side > 0 ? side + Pad.Vertical : float.NaN);
    }

    internal override void Arrange(SKRect inside)
    {
        var (room, breadth) = isRow ? (inside.Width, inside.Height) : (inside.Height, inside.Width);
        var sum = Sum(inside.Width);
        var spare = room - sum.Fixed - sum.Gaps;

        // In a row that is too short the texts give way, each by its share, and end in an ellipsis.
        var squeeze = isRow && spare < 0 && sum.Yielding > 0 ? Math.Min(1, -spare / sum.Yielding) : 0;
        spare += squeeze * sum.Yielding;
        var share = sum.Growing > 0 ? Math.Max(0, spare) / sum.Growing : 0;
        if (sum.Growing > 0)
            spare = 0;

        var at = Lead(Place == Stand.Answers && sum.Count == 1 ? Stand.Middle : Place, spare);
        var index = 0;
        foreach (var child in Node.ChildSpan)
        {
            if (!Flows(child))
                continue;
            var (along, side) = Wish(child, inside.Width);
            if (Grows(child, along))
                (along, side) = (share, isRow ? child.Rect.Measure(share).Y : side);
            else if (IsLooseText(child))
                along *= 1 - squeeze;
            if (float.IsNaN(side) || (!isRow && (IsLooseText(child) || (side > breadth && child.Rect.Width is null))))
                side = breadth;
            if (index++ == 1 && Place >= Stand.Corners)
                at += spare;

            var aside = Lead(Align, breadth - side);
            if (isRow)
                child.Rect.PlaceInFlow(inside.Left + at, inside.Top + aside, along, side);
            else
                child.Rect.PlaceInFlow(inside.Left + aside, inside.Top + at, side, along);
            at += along + Gap;
        }
    }

    static bool Grows(Node child, float along) => child.Rect.Grow || float.IsNaN(along);

    static bool IsLooseText(Node child) => child.Rect.Width is null && child.Get<Text>() is not null;

    (float Along, float Side) Wish(Node child, float width)
    {
        var size = child.Rect.Measure(isRow ? float.NaN : width);
        return isRow ? (size.X, size.Y) : (size.Y, size.X);
    }

    float TallestWhenShared(float share)
    {
        var tallest = 0f;
        foreach (var child in Node.ChildSpan)
        {
            if (Flows(child) && Wish(child, float.NaN) is var (along, side))
                tallest = float.MaxNumber(tallest, Grows(child, along) ? child.Rect.Measure(share).Y : side);
        }
        return tallest;
    }

    Totals Sum(float width)
    {
        var sum = default(Totals);
        foreach (var child in Node.ChildSpan)
        {
            if (!Flows(child))
                continue;
            var (along, side) = Wish(child, width);
            sum.Gaps = Gap * sum.Count++;
            sum.Side = float.MaxNumber(sum.Side, side);
            if (Grows(child, along))
                (sum.Growing, sum.Wanted) = (sum.Growing + 1, sum.Wanted + float.MaxNumber(along, 0));
            else
                (sum.Fixed, sum.Yielding) = (sum.Fixed + along, sum.Yielding + (IsLooseText(child) ? along : 0));
        }
        return sum;
    }

    struct Totals
    {
        public int Count, Growing;

        /// <summary>Lengths along the flow: of those that do not grow, of the texts among these, and of those that do.</summary>
        public float Fixed, Yielding, Wanted;

        public float Gaps, Side;
    }
}
