/*
 * PushLog only queues a line in reserveLogs; OnLateUpdate decides when Refresh measures the queue
 * and moves it to contentLogs, from which the cells read by index. Clear also only marks the old
 * lines, which stay in contentLogs until the next Refresh, though Lines leaves them out at once.
 * While the reader scrolls, new lines wait until touchLogValidSeconds have passed.
 */
namespace Korvane.Town.Battle;

/// <summary>
/// The whole log. It follows the newest line, except while the reader is scrolling and for a moment after. Lines are measured only when
/// it is showing.
/// </summary>
public sealed class DetailLogList : Component
{
    public InfiniteGridScroll scroll = null!;
    public float endScrollThreshold = .1f;
    public float touchLogValidSeconds = 1;
    public float followSeconds = .15f;

    readonly List<LogCell.Parameter> reserveLogs = [];
    readonly List<LogCell.Parameter> contentLogs = [];
    float beforePositionY;
    double readerLeftAt = double.MinValue;
    double followsUntil;
    bool isClear;
    bool isFresh;

    public IEnumerable<LogCell.Parameter> Lines => isClear ? reserveLogs : contentLogs.Concat(reserveLogs);
    public bool HasAnyLog => Lines.Any();

    public void PushLog(LogCell.Parameter parameter) => reserveLogs.Add(parameter);

    public void Clear()
    {
        reserveLogs.Clear();
        isClear = true;
    }

    protected override void OnCreated() => scroll.Fill<LogCell>(cell => cell.Setup(contentLogs[cell.Index]));

    protected override void OnEnabled() => isFresh = true;

    protected override void OnLateUpdate()
    {
        // Until followsUntil the list may be moving by itself, and that must not be taken for the
        // reader's scrolling.
        var hasMoved = MathF.Abs(scroll.StartDistance - beforePositionY) > endScrollThreshold && Time.Unscaled > followsUntil;
        if (!isFresh && (scroll.ScrollArea.IsDragging || hasMoved))
            readerLeftAt = Time.Unscaled;
        // A list just shown or cleared does not wait for the reader, and jumps to the bottom
        // without animation.
        if (isFresh || isClear || (reserveLogs.Count > 0 && Time.Unscaled - readerLeftAt > touchLogValidSeconds))
            Refresh(isMove: !isFresh && !isClear);
        (beforePositionY, isFresh) = (scroll.StartDistance, false);
    }

    void Refresh(bool isMove)
    {
        if (isClear)
            contentLogs.Clear();
        var (prototype, sizes) = ((LogCell)scroll.Settings.CellPrototype, scroll.Settings.AsVariableScrollSize()!);
        var (isFirst, endBefore) = (contentLogs.Count == 0, scroll.EndPosition);
        Vector2[] added = [.. reserveLogs.Select(line => new Vector2(0, prototype.GetHeight(line, scroll.ViewportSize.X)))];
        contentLogs.AddRange(reserveLogs);
        reserveLogs.Clear();
        if (isFirst)
            sizes.Setup(added);
        else
            sizes.Add(added);

        // Read before the next statement renews the deadline. During a follow the position still
        // lags, so the target is the end itself. Otherwise it shifts by the added height: from
        // position 300, an end that grows from 500 to 540 gives 340.
        var wasFollowing = Time.Unscaled < followsUntil;
        (isClear, followsUntil) = (false, Time.Unscaled + followSeconds * 2);
        if (!isMove)
            scroll.ScrollToBottom();
        else
            scroll.AnimateScrollToPosition(
                wasFollowing ? scroll.EndPosition : scroll.ScrollArea.Position.Y + scroll.EndPosition - endBefore, followSeconds);
    }
}
