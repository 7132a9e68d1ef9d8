namespace Pellox.Common;

/// <summary>
/// The recycling list: any number of items, with only the cells in view and one line more. A screen says how a cell is filled
/// (<see cref="Fill"/>), then how many items there are (<see cref="Setup"/>).
/// </summary>
public sealed partial class InfiniteGridScroll : Component
{
    public ScrollSettings scrollSettings = null!;
    public ScrollArea scrollArea = null!;

    /// <summary>Endless: the items begin again after the last one.</summary>
    public bool isLoop;

    /// <summary>It does not give way to a drag while everything is in view.</summary>
    public bool isAutoClamped = true;

    /// <summary>It shrinks to what it holds.</summary>
    public bool isAutoFit;

    /// <summary>The cells in use, line by line from <see cref="firstLine"/>.</summary>
    readonly List<InfiniteGridCell> cells = [];

    readonly Queue<InfiniteGridCell> spareCells = [];
    int lineCells = 1;
    int placedLines;
    int firstLine;
    int lastFirstLine;
    float? fullLength;
    Vector2? laidOutFor;
    ScrollMovement? defaultMovement;

    public ScrollSettings Settings => scrollSettings;
    public ScrollSize ScrollSize => Settings.ScrollSize;
    public ScrollArea ScrollArea => scrollArea;
    public Vector2 ViewportSize => scrollArea.ViewportSize;
    public int ViewCount { get; private set; }

    /// <summary>A setup that leaves it beyond its new end does not move it there.</summary>
    public bool IsKeepVerticalPosition { get; set; }

    public bool IsInStartPosition { get; set; }
    public bool IsInEndPosition { get; set; }

    /// <summary>Calls back whenever a cell is given an item; its <see cref="InfiniteGridCell.Index"/> says which.</summary>
    public void Fill<TCell>(Action<TCell> fill) where TCell : InfiniteGridCell =>
        Settings.OnCellUpdated.AddListener(cell => fill((TCell)cell));

    /// <summary>Shows that many items of one size.</summary>
    public void Setup(int viewCount) => Settings.AsConstantScrollSize()!.Setup(viewCount);

    public void Initialize(Parameters? parameters = null)
    {
        (isLoop, isAutoClamped) = (parameters?.IsLoop ?? isLoop, parameters?.IsAutoClamped ?? isAutoClamped);
        (scrollArea.Vertical, scrollArea.Horizontal) = (Settings.IsVertical, !Settings.IsVertical);
        defaultMovement ??= scrollArea.Movement;
    }

    /// <summary>The cells in use, in list order; those beyond the last item are hidden.</summary>
    public List<InfiniteGridCell> GetCellList() => [.. cells];

    /// <summary>Fills the cells again, after their items have changed.</summary>
    public void Refresh(bool isAllCell = false)
    {
        foreach (var cell in cells.FindAll(cell => isAllCell || cell.Node.ActiveSelf))
            Settings.UpdateCell(cell);
    }

    /// <summary>Destroys every cell and goes back to the start.</summary>
    public void Clear()
    {
        foreach (var cell in cells.Concat(spareCells))
            cell.Node.Destroy();
        cells.Clear();
        spareCells.Clear();
        (ViewCount, placedLines, firstLine, lastFirstLine, laidOutFor) = (0, 0, 0, 0, null);
        ResizeContent(0);
        ScrollToTop();
    }

    /// <summary>Gives the lines that have come into view their cells.</summary>
    public void ForceUpdateScroll()
    {
        if (ViewCount == 0)
            return;
        var (former, wanted) = (firstLine, FirstLineInView());
        firstLine = wanted;
        for (var line = Math.Min(former, wanted + placedLines) - 1; line >= wanted; line--)
            PutLine(line, isAtEnd: false);
        for (var line = Math.Max(former + placedLines, wanted); line < wanted + placedLines; line++)
            PutLine(line, isAtEnd: true);
        if (!isLoop && scrollArea.Movement == ScrollMovement.Elastic)
            ReportEdges();
    }

    /// <param name="length">Of all lines, each with the spacing behind it.</param>
    internal void OnSetup(int viewCount, float length, int cellsInLine)
    {
        Initialize();
        (ViewCount, lineCells) = (viewCount, cellsInLine);
        ResizeContent(length);
        laidOutFor = ViewportSize;

        var lineCount = (viewCount + lineCells - 1) / lineCells;
        var interval = Math.Max(1, Settings.Along(Settings.GetInterval(ScrollSize.GetMinCellSize())));
        var linesInView = (int)MathF.Ceiling(Settings.Along(ViewportSize) / interval) + 1;
        placedLines = isLoop ? linesInView : Math.Min(linesInView, lineCount);
        lastFirstLine = Math.Max(0, lineCount - placedLines);
        if (!isLoop && StartDistance > Travel && !IsKeepVerticalPosition)
            MoveTo(Travel);
        (IsInStartPosition, IsInEndPosition) = (StartDistance <= 0, StartDistance >= Travel);
        if (isLoop || isAutoClamped)
            scrollArea.Movement = isLoop ? ScrollMovement.Unrestricted : IsScroll ? defaultMovement!.Value : ScrollMovement.Clamped;

        RebuildCells();
        firstLine = FirstLineInView();
        for (var line = 0; line < placedLines; line++)
            PutLine(firstLine + line, isAtEnd: true);
    }

    protected override void OnCreated()
    {
        Initialize();
        scrollArea.ValueChanged.AddListener(ForceUpdateScroll);
    }

    protected override void OnSizeChanged()
    {
        if (laidOutFor is { } size && Vector2.Distance(size, ViewportSize) > 0.5f)
            ScrollSize.LayOut();
    }

    int FirstLineInView()
    {
        var line = ScrollSize.GetLineNumber(StartDistance * Direction) - (StartDistance < 0 ? 1 : 0);
        return isLoop ? line : Math.Clamp(line, 0, lastFirstLine);
    }

    void ResizeContent(float lines)
    {
        var margins = Settings.Along(new Vector2(Settings.Padding.Horizontal, Settings.Padding.Vertical) - Settings.Spacing);
        var length = lines > 0 ? lines + margins : 0;
        SetLength(scrollArea.Content.Rect, length);
        if (isAutoFit)
            SetLength(Node.Rect, Math.Min(length, fullLength ??= Settings.Along(ViewportSize)));
    }

    void SetLength(Rect rect, float length)
    {
        if (Settings.IsVertical)
            (rect.Bottom, rect.Height) = (rect.Top is null ? rect.Bottom : null, length);
        else
            (rect.Right, rect.Width) = (rect.Left is null ? rect.Right : null, length);
    }

    void RebuildCells()
    {
        foreach (var cell in cells)
        {
            cell.Node.SetActive(false);
            spareCells.Enqueue(cell);
        }
        cells.Clear();
        while (cells.Count < placedLines * lineCells)
            cells.Add(spareCells.TryDequeue(out var spare) ? spare : MakeCell());
    }

    InfiniteGridCell MakeCell()
    {
        var cell = Settings.CellPrototype.Copy(scrollArea.Content);
        (cell.Node.Rect.Right, cell.Node.Rect.Bottom) = (null, null);
        Settings.OnCellCreated.Invoke(cell);
        return cell;
    }

    // A line takes its cells from the other end of the list. A handler may set the list up anew meanwhile, hence the test of the count.
    void PutLine(int line, bool isAtEnd)
    {
        for (var step = 0; step < lineCells && cells.Count > 0; step++)
        {
            var taken = isAtEnd ? 0 : cells.Count - 1;
            var cell = cells[taken];
            cells.RemoveAt(taken);
            cells.Insert(isAtEnd ? cells.Count : 0, cell);
            Put(cell, line, isAtEnd ? step : lineCells - 1 - step);
        }
    }

    void Put(InfiniteGridCell cell, int line, int place)
    {
        var index = line * lineCells + place;
        if (isLoop && ViewCount > 0)
            index = (index % ViewCount + ViewCount) % ViewCount;
        var hasItem = index >= 0 && index < ViewCount;
        var (rect, position, size) = (cell.Node.Rect, ScrollSize.GetCellPosition(line, place), ScrollSize.GetCellSize(line));
        (rect.Left, rect.Top, rect.Width, rect.Height) = (position.X, -position.Y, size.X, size.Y);
        cell.Node.SetActive(hasItem);
        if (!hasItem)
            return;
        cell.Index = index;
        (cell as VariableScrollSizeCell)?.SetSize(size);
        Settings.UpdateCell(cell);
    }

    void ReportEdges()
    {
        var (wasAtStart, wasAtEnd) = (IsInStartPosition, IsInEndPosition);
        (IsInStartPosition, IsInEndPosition) = (StartDistance <= EdgeTolerance, EndDistance <= EdgeTolerance);
        if (IsInStartPosition && !wasAtStart)
            Settings.OnScrollToStartPosition.Invoke();
        if (IsInEndPosition && !wasAtEnd)
            Settings.OnScrollToEndPosition.Invoke();
    }

    public sealed record Parameters(bool? IsLoop = null, bool? IsAutoClamped = null);
}
