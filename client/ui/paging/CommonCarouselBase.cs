/*
 * Joins a looping grid to a pager and reports the cell in front to subclasses. Set must come
 * first: it hooks the events once, sizes the grid and jumps to the start page. From then on
 * arrows, drags, the pager's timer and Turn move FixedScroll, whose page change comes back to
 * ShowPage. Page numbers may run past the cells or below zero, and GetIndex folds them into cell
 * indexes.
 */
namespace Pellox.Common;

/// <summary>An endless row of cells that turns one at a time, with dots and arrows. With too few cells it stands still.</summary>
public abstract class CommonCarouselBase<T> : Component where T : InfiniteGridCell
{
    [Below] public InfiniteGridScroll infiniteGridScroll = null!;
    [Below] public FixedScroll fixedScroll = null!;
    [Below] public Lamps? lamps;
    public CommonPushButton? leftButton;
    public CommonPushButton? rightButton;
    public string seCueName = "";

    bool isInitialized;
    int cellCount;

    public InfiniteGridScroll InfiniteGridScroll => infiniteGridScroll;
    public ScrollArea ScrollArea => infiniteGridScroll.ScrollArea;
    public FixedScroll FixedScroll => fixedScroll;
    public Lamps? Lamps => lamps;
    public CommonPushButton? LeftButton => leftButton;
    public CommonPushButton? RightButton => rightButton;
    public string SeName { get => seCueName is "" ? SeType.Scroll.ToCueName() : seCueName; set => seCueName = value; }
    public int CurrentIndex { get; set; }

    /// <param name="scrollStartCount">The number of cells from which it turns.</param>
    public void Set(int cellCount, int startIndex = 0, int scrollStartCount = 2)
    {
        Listen();
        this.cellCount = cellCount;
        var turns = cellCount > 0 && cellCount >= scrollStartCount;
        leftButton?.Node.SetActive(turns);
        rightButton?.Node.SetActive(turns);
        lamps?.Node.SetActive(turns);
        lamps?.Initialize(cellCount);
        fixedScroll.Enabled = turns;

        var settings = infiniteGridScroll.Settings;
        infiniteGridScroll.Initialize(new(IsLoop: turns, IsAutoClamped: false));
        ScrollArea.Movement = turns ? ScrollMovement.Unrestricted : ScrollMovement.Clamped;
        infiniteGridScroll.Setup(cellCount);
        // One page is one cell. This has to be set before the jump, which multiplies the page by
        // it.
        fixedScroll.pageDistance = settings.Along(settings.GetInterval(settings.ScrollSize.GetMinCellSize()));

        // The pager reports only a change of page. When it is already there, ShowPage is called by
        // hand, or the lamps and the view would keep the old data. JumpPage changes CurrentPage,
        // so the comparison comes first.
        var staysOnPage = fixedScroll.CurrentPage == startIndex;
        fixedScroll.JumpPage(startIndex);
        if (staysOnPage)
            ShowPage(startIndex);
    }

    /// <summary>Turns to that cell by the shorter way.</summary>
    public void MoveIndex(int newIndex)
    {
        // With 5 cells, from 0 to 4 is 4 forward, and 5 - 4 = 1 is less, so it turns by 4 - 5 =
        // -1. A tie goes forward; an index out of range gives 0.
        var forward = newIndex >= 0 && newIndex < cellCount ? GetIndex(newIndex - CurrentIndex) : 0;
        Turn(cellCount - forward < forward ? forward - cellCount : forward);
    }

    public void NextPage() => Turn(1);

    public void PreviousPage(int count = 1) => Turn(-count);

    /// <summary>
    /// The remainder keeps the sign of page, so cellCount is added: with 5 cells, page -1 gives (-1
    /// + 5) % 5 = 4.
    /// </summary>
    public int GetIndex(int page) => cellCount == 0 ? 0 : (page % cellCount + cellCount) % cellCount;

    public void PlaySe() => UISounds.Play(SeName);

    protected virtual void OnCreateCell(T cell) { }

    protected virtual void OnUpdateCell(T cell) { }

    /// <summary>This is now the cell in front.</summary>
    protected virtual void OnUpdateView(int index) { }

    protected virtual void OnBeginMove(int beginIndex, int endIndex) { }

    protected virtual void OnEndMove(int beginIndex, int endIndex) { }

    void Listen()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        infiniteGridScroll.Settings.OnCellCreated.AddListener(cell => OnCreateCell((T)cell));
        infiniteGridScroll.Fill<T>(OnUpdateCell);
        fixedScroll.OnPageChange.AddListener(ShowPage);
        fixedScroll.OnBeginMove.AddListener((from, to) => OnBeginMove(GetIndex(from), GetIndex(to)));
        fixedScroll.OnEndMove.AddListener((from, to) => OnEndMove(GetIndex(from), GetIndex(to)));
        leftButton?.OnClickUp.AddListener(() => fixedScroll.PreviousPage());
        rightButton?.OnClickUp.AddListener(fixedScroll.NextPage);
    }

    void Turn(int pages)
    {
        fixedScroll.AddPage(pages);
        PlaySe();
    }

    void ShowPage(int page)
    {
        CurrentIndex = GetIndex(page);
        lamps?.Set(CurrentIndex);
        // With no cells there is no index that a subclass could look up.
        if (cellCount > 0)
            OnUpdateView(CurrentIndex);
    }
}
