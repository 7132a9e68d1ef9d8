/*
 * Lays out a list of equally sized cells. Setup stores the item count, then LayOut derives one
 * shared cell size and passes the totals to the grid. The grid in turn asks back for sizes, lines
 * and places.
 */
namespace Pellox.Common;

/// <summary>For lists whose cells are all as large as the prototype.</summary>
public sealed class ConstantScrollSize(ScrollSettings settings) : ScrollSize(settings)
{
    int count;
    Vector2 cellSize;

    Vector2 Interval => Settings.GetInterval(cellSize);

    /// <summary>Lays the list out and fills the cells in view. It stays where it was scrolled to.</summary>
    public void Setup(int viewCount, int? viewLineCount = null)
    {
        count = Math.Max(0, viewCount);
        Settings.ViewLineCount = viewLineCount ?? Settings.ViewLineCount;
        LayOut();
    }

    public void Add() => Setup(count + 1);

    public override Vector2 GetCellSize(int lineNo) => cellSize;

    public override Vector2 GetMinCellSize() => cellSize;

    internal override void LayOut()
    {
        var (prototype, gap) = (Settings.CellPrototype.Node.Rect, Settings.Across(Settings.Spacing));
        // The extra gap offsets the one counted behind the last cell: breadth 320, gap 10 and
        // cells of 100 give 330 / 110 = 3.
        var room = Settings.Breadth + gap;
        var lineCells = Settings.ViewLineCount > 0
            ? Settings.ViewLineCount
            : Math.Max(1, (int)(room / (Settings.Across(prototype.PreferredSize) + gap)));
        var share = Settings.Oriented(room / lineCells - gap, Settings.Along(Settings.Grid.ViewportSize));
        var own = prototype.Measure(share.X);
        // NaN means the prototype has no size on that axis, so it takes the share.
        cellSize = new Vector2(float.IsNaN(own.X) ? share.X : own.X, float.IsNaN(own.Y) ? share.Y : own.Y);
        // Needs cellSize set, as the grid reads it back. Lines round up: 7 items by 3 make 3.
        Settings.Grid.OnSetup(count, (count + lineCells - 1) / lineCells * Settings.Along(Interval), lineCells);
    }

    private protected override int LineAt(float distance) => (int)(distance / Math.Max(1, Settings.Along(Interval)));

    private protected override Vector2 PlaceOf(int lineNo, int lineViewIndex) => Interval * Settings.Oriented(lineViewIndex, lineNo);
}
