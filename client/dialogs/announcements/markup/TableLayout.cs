using SkiaSharp;

namespace Korvane.Common.Information;

/// <summary>Gives the cells of a table their places: columns share the width by what they hold, rows are as high as they must be.</summary>
public static class TableLayout
{
    /// <param name="measure">The size that a cell needs if it may be that wide.</param>
    /// <returns>Places count from the table's top left corner, downwards.</returns>
    public static List<(AnalyzeCell Cell, SKRect Place)> Arrange(AnalyzeTable table, float width, Func<AnalyzeCell, float, Vector2> measure)
    {
        var slots = ToSlots(table);
        if (slots is [])
            return [];

        var widths = new float[slots.Max(slot => slot.Columns.End.Value)];
        foreach (var slot in slots)
            Claim(widths.AsSpan(slot.Columns), measure(slot.Cell, MathF.Floor(width / 2)).X);
        var needed = widths.Sum();
        // Too much is taken off in proportion, since an equal share could leave a narrow column with nothing.
        widths = Array.ConvertAll(widths, column => needed > width ? column * width / needed : column + (width - needed) / widths.Length);

        var heights = new float[slots.Max(slot => slot.Rows.End.Value)];
        foreach (var slot in slots)
            Claim(heights.AsSpan(slot.Rows), measure(slot.Cell, widths[slot.Columns].Sum()).Y);

        return slots.ConvertAll(slot => (slot.Cell, new SKRect(
            Edge(widths, slot.Columns.Start), Edge(heights, slot.Rows.Start),
            Edge(widths, slot.Columns.End), Edge(heights, slot.Rows.End))));
    }

    static List<Slot> ToSlots(AnalyzeTable table)
    {
        // A cell outside any row is a row by itself.
        var rows = table.Children.Where(child => child is AnalyzeTr or AnalyzeCell)
            .Select(child => child is AnalyzeTr row ? row.Children.OfType<AnalyzeCell>().ToList() : [(AnalyzeCell)child]).ToList();
        var widestRow = rows.Select(row => row.Count).DefaultIfEmpty().Max();
        List<Slot> slots = [];
        foreach (var (y, row) in rows.Index())
        {
            var fromAbove = slots.FindAll(slot => slot.Rows.End.Value > y);
            var x = 0;
            foreach (var cell in row)
            {
                while (fromAbove.Find(slot => slot.Columns.Start.Value <= x && x < slot.Columns.End.Value) is { } taken)
                    x = taken.Columns.End.Value;
                var end = x + Math.Min(cell.ColSize, Math.Max(1, widestRow - x));
                slots.Add(new Slot(cell, x..end, y..(y + Math.Min(cell.RowSize, rows.Count - y))));
                x = end;
            }
        }
        return slots;
    }

    static void Claim(Span<float> tracks, float size)
    {
        foreach (ref var track in tracks)
            track = Math.Max(track, size / tracks.Length);
    }

    static float Edge(float[] tracks, System.Index before) => MathF.Round(tracks[..before].Sum());

    sealed record Slot(AnalyzeCell Cell, Range Columns, Range Rows);
}
