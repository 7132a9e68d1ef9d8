namespace Pellox.Common;

/// <summary>Makes a pager of a scroll area: a drag, a swipe, code or a timer moves it by whole pages.</summary>
public sealed class FixedScroll : Component
{
    // A content that rests on a page must not count as the next one because of a rounding error.
    const float Tolerance = 0.001f;

    public SwipeGesture swipeGesture = null!;
    public ScrollArea scrollArea = null!;

    /// <summary>0 for the size of the viewport.</summary>
    public float pageDistance;

    public float moveDuration = 0.3f;
    public Ease ease;

    /// <summary>Seconds until it turns the page by itself; 0 for never.</summary>
    public float autoMoveDuration = 3;

    public bool isAutoScrollAdditive = true;

    /// <summary>The share of a page that a drag must cover to turn it.</summary>
    public float movePageRatio = 0.1f;

    /// <summary>The number of pages; negative for no end on either side.</summary>
    public int maxPage = -1;

    public readonly LayoutEvent<int> onPageChange = new();
    public readonly LayoutEvent<int, int> onBeginMove = new();
    public readonly LayoutEvent<int, int> onEndMove = new();

    /// <summary>Where the move or the drag began, which may be between two pages.</summary>
    float start;

    int previousPage;
    int targetPage;
    bool isBeginDue;
    bool isEndDue;
    Tweener? move;
    IDisposable? autoMove;

    public LayoutEvent<int> OnPageChange => onPageChange;
    public LayoutEvent<int, int> OnBeginMove => onBeginMove;
    public LayoutEvent<int, int> OnEndMove => onEndMove;

    public int CurrentPage { get; private set; }
    public bool IsMoving => move is { IsPlaying: true };
    public bool IsAutoScrollAdditive => isAutoScrollAdditive;
    public float PageDistance => pageDistance > 0 ? pageDistance : Math.Max(1, Vector2.Dot(scrollArea.ViewportSize, Vector2.Abs(Forward)));

    Vector2 Forward => scrollArea.Vertical ? Vector2.UnitY : -Vector2.UnitX;

    /// <summary>In pages from the start.</summary>
    float Position
    {
        get => Vector2.Dot(scrollArea.Position, Forward) / PageDistance;
        set => scrollArea.Position = Forward * value * PageDistance;
    }

    public void NextPage() => AddPage(1);

    public void PreviousPage(int count = 1) => AddPage(-count);

    public void AddPage(int value) => MovePage(CurrentPage + value);

    public void MovePage(int newPage) => MovePage(newPage, moveDuration, isForce: false);

    public void JumpPage(int newPage) => MovePage(newPage, 0, isForce: true);

    /// <param name="isForce">Without it, nothing happens while a move is under way.</param>
    public void MovePage(int newPage, float duration, bool isForce)
    {
        if (IsMoving && !isForce)
            return;
        (previousPage, start) = (CurrentPage, Position);
        StartMove(newPage, duration);
    }

    public void SetMaxPage(int count) => maxPage = count;

    protected override void OnCreated()
    {
        var (onward, backward) = scrollArea.Vertical
            ? (swipeGesture.OnSwipeUp, swipeGesture.OnSwipeDown)
            : (swipeGesture.OnSwipeLeft, swipeGesture.OnSwipeRight);
        onward.AddListener(() => Swipe(1));
        backward.AddListener(() => Swipe(-1));
        swipeGesture.OnDragBegan.AddListener(Grab);
        swipeGesture.OnDragEnded.AddListener(Settle);
        scrollArea.ValueChanged.AddListener(Follow);
    }

    protected override void OnEnabled()
    {
        // It may have been hidden in the middle of a drag.
        if (!IsMoving && Math.Abs(Position - CurrentPage) > Tolerance)
            JumpPage(CurrentPage);
        ArmAutoMove();
    }

    protected override void OnDisabled() => autoMove?.Dispose();

    void Grab()
    {
        if (!IsActiveAndEnabled)
            return;
        Stop();
        (previousPage, targetPage, start, isBeginDue) = (CurrentPage, CurrentPage, Position, true);
    }

    void Swipe(int pages)
    {
        if (IsActiveAndEnabled && CurrentPage == previousPage)
            AddPage(pages);
    }

    void Settle()
    {
        if (IsActiveAndEnabled && !IsMoving)
            StartMove(CurrentPage, moveDuration);
    }

    void Stop()
    {
        move?.Kill();
        autoMove?.Dispose();
        scrollArea.StopMovement();
    }

    void StartMove(int page, float duration)
    {
        Stop();
        isBeginDue |= duration > 0 && !isEndDue;
        targetPage = Limited(page);
        if (duration > 0)
            move = Tweens.FromTo(this, Position, targetPage, duration, position => Position = position).SetEase(ease).OnComplete(Arrive);
        else
            Arrive();
    }

    void Arrive()
    {
        Position = targetPage;
        TurnTo(targetPage);
        var (from, endsMove) = (previousPage, isEndDue);
        (previousPage, start, isBeginDue, isEndDue) = (targetPage, targetPage, false, false);
        ArmAutoMove();
        if (endsMove)
            onEndMove.Invoke(from, targetPage);
    }

    void Follow()
    {
        if (!IsActiveAndEnabled)
            return;
        if (isBeginDue)
        {
            (isBeginDue, isEndDue) = (false, true);
            onBeginMove.Invoke(previousPage, targetPage);
        }
        var way = Position - start;
        TurnTo(Math.Abs(way) < movePageRatio ? previousPage
            : Limited((int)(way > 0 ? MathF.Ceiling(Position - Tolerance) : MathF.Floor(Position + Tolerance))));
    }

    int Limited(int page) => maxPage < 0 ? page : Math.Max(0, Math.Min(page, maxPage - 1));

    void TurnTo(int page)
    {
        if (page != CurrentPage)
            onPageChange.Invoke(CurrentPage = page);
    }

    void ArmAutoMove()
    {
        autoMove?.Dispose();
        if (autoMoveDuration > 0 && IsActiveAndEnabled)
            autoMove = Timers.After(autoMoveDuration, () => AddPage(isAutoScrollAdditive ? 1 : -1));
    }
}
