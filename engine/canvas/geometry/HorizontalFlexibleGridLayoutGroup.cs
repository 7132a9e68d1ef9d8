/*
 * Breaks children into rows by their preferred widths. Measure and Arrange share Run, which cuts
 * one row after another off the front of the children and places them only for Arrange. PlaceRow
 * has to skip the same children and use the same sizes as FirstRow, or a row would not fill the
 * width counted for it.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Children of one height and any width in rows, like words. Unless it is given a height, it is as high as its rows.</summary>
public sealed class HorizontalFlexibleGridLayoutGroup : Flow
{
    /// <summary>Between rows, where it differs from <see cref="Flow.Gap"/>.</summary>
    public float? GapDown { get; set => Set(ref field, value); }

    public override Vector2 Measure(float width) =>
        new(float.NaN, Run(SKRect.Create(width - Pad.Horizontal, 0), places: false) + Pad.Vertical);

    internal override void Arrange(SKRect inside)
    {
        inside.Offset(0, Lead(Align, inside.Height - Run(inside, places: false)));
        Run(inside, places: true);
    }

    /// <summary>
    /// MaxNumber turns a side that is not a number into 0, so the sums stay numbers.
    /// </summary>
    static Vector2 SizeOf(Node child) => Vector2.MaxNumber(child.Rect.PreferredSize, Vector2.Zero);

    /// <summary>Goes through the rows and answers their height.</summary>
    float Run(SKRect inside, bool places)
    {
        var children = Node.ChildSpan;
        var (y, gap) = (0f, GapDown ?? Gap);
        while (FirstRow(children, inside.Width) is { } row)
        {
            if (places)
                PlaceRow(children[..row.Count], inside.Left + Lead(Place, inside.Width - row.Size.X), inside.Top + y);
            y += row.Size.Y + gap;
            children = children[row.Count..];
        }
        // Takes off the gap after the last row; without rows that would give a negative height.
        return Math.Max(0, y - gap);
    }

    (int Count, Vector2 Size)? FirstRow(ReadOnlySpan<Node> children, float room)
    {
        (int Count, Vector2 Size)? row = null;
        for (var i = 0; i < children.Length; i++)
        {
            if (!Flows(children[i]))
                continue;
            var size = SizeOf(children[i]);
            if (row is { Size: var before })
                size = before with { X = before.X + Gap + size.X };
            // The first child stays even if it is too wide, so each row uses up at least one and
            // Run ends. A room of NaN makes this false, which leaves all in one row.
            if (row is not null && size.X > room + .01f)
                break;
            // The count includes skipped children before this one, since Run slices by it.
            row = (i + 1, size);
        }
        return row;
    }

    void PlaceRow(ReadOnlySpan<Node> row, float left, float top)
    {
        foreach (var child in row)
        {
            if (!Flows(child))
                continue;
            var size = SizeOf(child);
            child.Rect.PlaceInFlow(left, top, size.X, size.Y);
            left += size.X + Gap;
        }
    }
}
