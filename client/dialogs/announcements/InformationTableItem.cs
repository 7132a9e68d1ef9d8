/*
 * Places one table cell and fills in its text, alignment and colour.
 */
using SkiaSharp;

namespace Korvane.Common.Information;

/// <summary>A cell of a table. That of a header is in the state "header".</summary>
public sealed class InformationTableItem : Component
{
    public Text text = null!;
    public Image cellBg = null!;

    /// <summary>
    /// Measuring and showing both use this, so a header is measured in bold, as it is shown.
    /// </summary>
    public static string TextOf(AnalyzeCell cell) => cell.IsHeader ? $"<b>{cell.Text}</b>" : cell.Text;

    public void Set(AnalyzeCell cell, SKRect place)
    {
        (Node.Rect.Left, Node.Rect.Top, Node.Rect.Width, Node.Rect.Height) = (place.Left, place.Top, place.Width, place.Height);
        (text.Value, text.Align, text.VerticalAlign) = (TextOf(cell), cell.Align, cell.VerticalAlign);
        Node.SetState("header", cell.IsHeader);
        // Without a colour of its own the cell keeps the prototype's background.
        if (cell.Color is { } color)
            cellBg.Color = color;
    }
}
