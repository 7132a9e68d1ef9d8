namespace Pellox.Common;

/// <summary>Reports quick drags over its object by their direction. A diagonal one counts twice, up or down first.</summary>
public sealed class SwipeGesture : Component, IDragHandler
{
    public float thresholdSeconds = 0.5f;
    public float thresholdDistance = 20;
    public bool isHorizontal = true;
    public bool isVertical = true;

    double beginTime;

    public LayoutEvent OnSwipeLeft { get; } = new();
    public LayoutEvent OnSwipeRight { get; } = new();
    public LayoutEvent OnSwipeUp { get; } = new();
    public LayoutEvent OnSwipeDown { get; } = new();
    public LayoutEvent OnDragBegan { get; } = new();

    /// <summary>Raised for every drag, after the swipe if it was one.</summary>
    public LayoutEvent OnDragEnded { get; } = new();

    public bool WantsDrag(Vector2 direction) => Math.Abs(direction.X) > Math.Abs(direction.Y) ? isHorizontal : isVertical;

    public void OnBeginDrag(Pointer pointer)
    {
        beginTime = Time.Unscaled;
        OnDragBegan.Invoke();
    }

    public void OnDrag(Pointer pointer) { }

    public void OnEndDrag(Pointer pointer)
    {
        var isQuick = !pointer.IsCancelled && Time.Unscaled - beginTime < thresholdSeconds;
        var way = pointer.Position - pointer.PressPosition;
        if (isQuick && isVertical && Math.Abs(way.Y) >= thresholdDistance)
            (way.Y < 0 ? OnSwipeDown : OnSwipeUp).Invoke();
        if (isQuick && isHorizontal && Math.Abs(way.X) >= thresholdDistance)
            (way.X < 0 ? OnSwipeLeft : OnSwipeRight).Invoke();
        OnDragEnded.Invoke();
    }
}
