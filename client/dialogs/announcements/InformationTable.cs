/*
 * Lays out an announcement's table by letting TableLayout place the cells, with Measure telling it
 * the size a cell needs, then copies an item for each placed cell.
 */
namespace Korvane.Common.Information;

/// <summary>A table of an announcement.</summary>
public sealed class InformationTable : Component
{
    public float minHeight = 40;

    /// <summary>What a cell needs besides its text.</summary>
    public Vector2 padding = new(32, 12);

    [Below, Prototype] public InformationTableItem item = null!;

    public void Set(AnalyzeTable table, float width)
    {
        var cells = TableLayout.Arrange(table, width, Measure);
        foreach (var (cell, place) in cells)
            item.Copy(Node).Set(cell, place);
        // DefaultIfEmpty gives 0 for a table without cells, where Max alone would throw.
        Node.Rect.Height = cells.Select(cell => cell.Place.Bottom).DefaultIfEmpty().Max();
        Node.SetActive(cells.Count > 0);
    }

    Vector2 Measure(AnalyzeCell cell, float width)
    {
        // With the preset padding a cell 200 wide leaves 168 for its text; a cell narrower than
        // the padding still measures with 1.
        var text = item.text.Measure(InformationTableItem.TextOf(cell), Math.Max(1, width - padding.X)).Size;
        return Vector2.Max(text + padding, new(0, minHeight));
    }
}
