using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Children in rows: in columns of given widths, or in cells of one size.</summary>
public sealed class Grid : Flow
{
    /// <summary>The width of each column. Without them the cells are all alike.</summary>
    public float[] Columns { get; set => Set(ref field, value); } = [];

    /// <summary>With a width of 0 the columns share the room; with a height of 0 each child keeps its own.</summary>
    public Vector2 CellSize { get; set => Set(ref field, value); }

    /// <summary>0 for as many cells as fit.</summary>
    public int ColumnCount { get; set => Set(ref field, value); }

    /// <summary>Between rows, where it differs from <see cref="Flow.Gap"/>.</summary>
    public float GapDown { get; set => Set(ref field, value); }

    public override Vector2 Measure(float width)
    {
        var inner = width - Pad.Horizontal;
        var hasOwnWidth = Columns.Length > 0 || (ColumnCount > 0 && CellSize.X > 0);
        var height = Run(SKRect.Create(inner, 0), places: false);
        return new(hasOwnWidth ? RowWidth(inner) + Pad.Horizontal : float.NaN, height + Pad.Vertical);
    }

    internal override void Arrange(SKRect inside)
    {
        var spareHeight = Align == Stand.Start ? 0 : inside.Height - Run(inside, places: false);
        inside.Offset(Lead(Place, inside.Width - RowWidth(inside.Width)), Lead(Align, spareHeight));
        Run(inside, places: true);
    }

    int CountIn(float width) =>
        Columns.Length > 0 ? Columns.Length
        : ColumnCount > 0 ? ColumnCount
        : CellSize.X > 0 ? Math.Max(1, (int)((width + Gap + .01f) / (CellSize.X + Gap)))
        : 1;

    float WidthOf(int column, float width) =>
        Columns.Length > 0 ? Columns[column] : CellSize.X > 0 ? CellSize.X : (width + Gap) / CountIn(width) - Gap;

    float RowWidth(float width)
    {
        var sum = -Gap;
        for (var column = CountIn(width) - 1; column >= 0; column--)
            sum += WidthOf(column, width) + Gap;
        return sum;
    }

    /// <summary>Goes through the rows and answers their height.</summary>
    float Run(SKRect inside, bool places)
    {
        var (count, column) = (CountIn(inside.Width), 0);
        float x = 0, y = 0, tallest = 0;
        foreach (var child in Node.ChildSpan)
        {
            if (!Flows(child))
                continue;
            if (column == count)
                (column, x, y, tallest) = (0, 0, y + tallest + (GapDown > 0 ? GapDown : Gap), 0);
            var width = WidthOf(column++, inside.Width);
            var height = CellSize.Y > 0 ? CellSize.Y : child.Rect.Measure(width).Y;
            if (float.IsNaN(height))
                height = width;
            if (places)
                child.Rect.PlaceInFlow(inside.Left + x, inside.Top + y, width, height);
            x += width + Gap;
            tallest = Math.Max(tallest, height);
        }
        return y + tallest;
    }
}
