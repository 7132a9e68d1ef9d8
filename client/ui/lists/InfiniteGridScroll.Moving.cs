namespace Pellox.Common;

// A position is the content's own: it grows as a list goes down, and falls as one goes to the right. A distance grows either way.
public sealed partial class InfiniteGridScroll
{
    const float EdgeTolerance = 0.5f;

    Tweener? scrolling;

    public bool IsScroll => Travel > 0;
    public float StartDistance => Settings.Along(scrollArea.Position) * Direction;
    public float EndDistance => Travel - StartDistance;
    public float EndPosition => Travel * Direction;

    float Direction => Settings.IsVertical ? 1 : -1;
    float Travel => Settings.Along(scrollArea.Range);

    public void ScrollToPosition(float position) => JumpTo(position * Direction);

    public void ScrollToTop() => JumpTo(0);

    public void ScrollToBottom() => JumpTo(Travel);

    /// <summary>For prizes earned from the bottom up: to the highest that is reached (-1 for none), with the next in view.</summary>
    public void ScrollToReached(int index)
    {
        const int RowsAhead = 3;
        if (index < 0)
            ScrollToBottom();
        else
            ScrollToViewIndex(Math.Max(0, index - RowsAhead), isFitToTop: true);
    }

    /// <param name="isFitToTop">The first item brings the margin above it into view.</param>
    public void ScrollToViewIndex(int viewIndex, bool isFitToTop = false) =>
        JumpTo(isFitToTop && viewIndex <= 0 ? 0 : DistanceOf(viewIndex));

    public void ScrollViewIndexToCenter(int viewIndex) =>
        JumpTo(DistanceOf(viewIndex) - Settings.Along(ViewportSize - ScrollSize.GetCellSize(viewIndex / lineCells)) / 2);

    public void AnimateScrollToPosition(float position, float duration)
    {
        KillTween();
        scrolling = Tweens.FromTo(this, StartDistance, Limited(position * Direction), duration, Follow);
    }

    public void AnimateScrollToViewIndex(int viewIndex, float duration, float offset = 0) =>
        AnimateScrollToPosition(DistanceOf(viewIndex) * Direction - offset, duration);

    public void KillTween() => scrolling?.Kill();

    float DistanceOf(int viewIndex) => Settings.Along(ScrollSize.GetCellPosition(viewIndex / lineCells, 0)) * -Direction;

    float Limited(float distance) => isLoop ? distance : Math.Clamp(distance, 0, Travel);

    void JumpTo(float distance)
    {
        KillTween();
        Follow(Limited(distance));
    }

    void Follow(float distance)
    {
        MoveTo(distance);
        ForceUpdateScroll();
    }

    void MoveTo(float distance)
    {
        scrollArea.StopMovement();
        scrollArea.Position = Settings.Oriented(0, distance * Direction);
    }
}
