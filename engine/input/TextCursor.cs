/*
 * Turns caret indices of a label into rectangles and paints them. Mark rebuilds them and must be
 * called again when caret, anchor or layout change; OnUpdate only blinks.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The blinking caret and the selection of a <see cref="TextField"/>, on an object that covers its label.</summary>
sealed class TextCursor(Text label) : Graphic
{
    public const float Width = 2;

    const double BlinkSeconds = 0.53;
    const byte SelectionAlpha = 70;

    readonly List<SKRect> selection = [];
    SKRect caret;
    double markedAt;
    bool isLit;

    public void Mark(int index, int anchor)
    {
        caret = BoxAt(index);
        caret.Right += Width;
        selection.Clear();
        // Both ends are visited, and boxes with the same top merge into one strip per line:
        // Mark(5, 2) on one line spans carets 2 to 5.
        for (var at = Math.Min(index, anchor); at <= Math.Max(index, anchor) && index != anchor; at++)
        {
            var box = BoxAt(at);
            if (selection.Count > 0 && selection[^1].Top == box.Top)
                selection[^1] = selection[^1] with { Right = box.Right };
            else
                selection.Add(box);
        }
        (markedAt, isLit) = (Time.Unscaled, true);
        Repaint();
    }

    /// <summary>
    /// Counted from the last Mark: 0.6 s gives 1, dark; 1.1 s gives 2, lit.
    /// </summary>
    protected override void OnUpdate() => Set(ref isLit, (int)((Time.Unscaled - markedAt) / BlinkSeconds) % 2 == 0);

    /// <summary>
    /// Includes the caret even while it is dark.
    /// </summary>
    protected internal override SKRect Extent(SKRect area) => selection.Aggregate(caret, SKRect.Union);

    protected internal override void Draw(Brush brush)
    {
        foreach (var box in selection)
            brush.Canvas.DrawRect(box, brush.Fill(Color.WithAlpha(SelectionAlpha)));
        if (isLit)
            brush.Canvas.DrawRect(caret, brush.Fill(Color));
    }

    SKRect BoxAt(int index)
    {
        var (box, frame) = (label.CaretAt(index), label.Rect.Bounds);
        // Flips y, which grows upward in the label and downward on the canvas: frame top 40 and
        // box top 35 give 5.
        return SKRect.Create(box.Min.X - frame.Min.X, frame.Max.Y - box.Max.Y, 0, box.Size.Y);
    }
}
