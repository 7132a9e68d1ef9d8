namespace Pellox.Common;

/// <summary>For lists with one item in a line, each of its own size. A size of 0 across the axis takes the whole line.</summary>
public sealed class VariableScrollSize(ScrollSettings settings) : ScrollSize(settings)
{
    readonly List<Vector2> sizes = [];

    /// <summary>Where each item ends, with the spacing behind it.</summary>
    readonly List<float> ends = [];

    Vector2 smallest;

    public void Setup(IEnumerable<Vector2> cellSizes)
    {
        sizes.Clear();
        ends.Clear();
        Add(cellSizes);
    }

    public void Add(Vector2 cellSize) => Add([cellSize]);

    public void Add(IEnumerable<Vector2> cellSizes)
    {
        foreach (var size in cellSizes)
        {
            smallest = sizes.Count == 0 ? size : Vector2.Min(smallest, size);
            ends.Add(StartOf(ends.Count) + Settings.Along(Settings.GetInterval(size)));
            sizes.Add(size);
        }
        LayOut();
    }

    public override Vector2 GetCellSize(int lineNo) => !Has(lineNo) ? default
        : Settings.Across(sizes[lineNo]) > 0 ? sizes[lineNo]
        : Settings.Oriented(Settings.Breadth, Settings.Along(sizes[lineNo]));

    public override Vector2 GetMinCellSize() => smallest;

    internal override void LayOut() => Settings.Grid.OnSetup(sizes.Count, StartOf(ends.Count), 1);

    private protected override int LineAt(float distance) => ends.BinarySearch(distance) is var found && found < 0 ? ~found : found;

    private protected override Vector2 PlaceOf(int lineNo, int lineViewIndex) => Settings.Oriented(0, Has(lineNo) ? StartOf(lineNo) : 0);

    bool Has(int lineNo) => lineNo >= 0 && lineNo < sizes.Count;

    float StartOf(int lineNo) => lineNo == 0 ? 0 : ends[lineNo - 1];
}
