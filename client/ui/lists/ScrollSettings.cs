namespace Pellox.Common;

/// <summary>How a list is laid out, and the events through which its screen fills it.</summary>
public sealed class ScrollSettings : Component
{
    /// <summary>Along an axis for which it has no size, the cells of a line share the room.</summary>
    [Below, Prototype] public InfiniteGridCell cellPrototype = null!;

    public ScrollAxis axis = ScrollAxis.Vertical;
    public Vector2 spacing;
    public Edges padding;

    /// <summary>Cells in a line; 0 for as many as fit.</summary>
    public int viewLineCount = 1;

    public Mode mode;

    public readonly LayoutEvent<InfiniteGridCell> onCellCreated = new();
    public readonly LayoutEvent<InfiniteGridCell> onCellUpdated = new();
    public readonly LayoutEvent onScrollToStartPosition = new();
    public readonly LayoutEvent onScrollToEndPosition = new();

    public enum Mode { Constant, Variable }

    public enum ScrollAxis { Horizontal, Vertical }

    public InfiniteGridCell CellPrototype => cellPrototype;
    public bool IsVertical => axis == ScrollAxis.Vertical;
    public Vector2 Spacing => spacing;
    public Edges Padding => padding;
    public int ViewLineCount { get => viewLineCount; set => viewLineCount = value; }

    public LayoutEvent<InfiniteGridCell> OnCellCreated => onCellCreated;
    public LayoutEvent<InfiniteGridCell> OnCellUpdated => onCellUpdated;
    public LayoutEvent OnScrollToStartPosition => onScrollToStartPosition;
    public LayoutEvent OnScrollToEndPosition => onScrollToEndPosition;

    public ScrollSize ScrollSize => field ??= mode == Mode.Variable ? new VariableScrollSize(this) : new ConstantScrollSize(this);

    internal InfiniteGridScroll Grid => field ??= Node.Get<InfiniteGridScroll>()!;

    /// <summary>The room for a line, across the axis.</summary>
    internal float Breadth => Across(Grid.ViewportSize - new Vector2(padding.Horizontal, padding.Vertical));

    public ConstantScrollSize? AsConstantScrollSize() => ScrollSize as ConstantScrollSize;

    public VariableScrollSize? AsVariableScrollSize() => ScrollSize as VariableScrollSize;

    /// <summary>Takes over what is given, for the next setup.</summary>
    public void SetParameters(Parameters? parameters)
    {
        cellPrototype = parameters?.CellPrototype ?? cellPrototype;
        axis = parameters?.Axis ?? axis;
        spacing = parameters?.Spacing ?? spacing;
        padding = parameters?.Padding ?? padding;
    }

    public void UpdateCell(InfiniteGridCell cell) => onCellUpdated.Invoke(cell);

    public Vector2 GetInterval(Vector2 cellSize) => cellSize + spacing;

    internal float Along(Vector2 size) => IsVertical ? size.Y : size.X;

    internal float Across(Vector2 size) => IsVertical ? size.X : size.Y;

    internal Vector2 Oriented(float across, float along) => IsVertical ? new(across, along) : new(along, across);

    public sealed record Parameters(
        InfiniteGridCell? CellPrototype = null, ScrollAxis? Axis = null, Vector2? Spacing = null, Edges? Padding = null);
}
