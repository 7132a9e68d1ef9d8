namespace Korvane.Engine;

/// <summary>Shows where a <see cref="ScrollArea"/> stands, and moves it when dragged. It hides while there is nothing to scroll.</summary>
public sealed class ScrollBar : Component, IPressHandler, IDragHandler
{
    ScrollArea? area;
    float handleLength;
    float grip;

    /// <summary>A child that rests at the top of the bar, or at its left end.</summary>
    public Node Handle { get; set; } = null!;

    public float ShortestHandle { get; set; } = 36;

    /// <summary>With this share of the content in view, or more, it is not worth a bar.</summary>
    public float HiddenFrom { get; set; } = 1;

    bool IsVertical => area!.Vertical;
    float TrackLength => Along(Node.Rect.Size);
    float Share => Math.Clamp(IsVertical ? 1 - area!.NormalizedPosition.Y : area!.NormalizedPosition.X, 0, 1);

    public void OnPointerDown(Pointer pointer)
    {
        if (area is null)
            return;
        grip = FromStart(pointer) - Share * (TrackLength - handleLength);
        if (grip < 0 || grip > handleLength)
            grip = handleLength / 2;
        OnDrag(pointer);
    }

    public void OnPointerUp(Pointer pointer) { }

    public void OnDrag(Pointer pointer)
    {
        if (area is null || TrackLength <= handleLength)
            return;
        var share = Math.Clamp((FromStart(pointer) - grip) / (TrackLength - handleLength), 0, 1);
        area.NormalizedPosition = IsVertical ? area.NormalizedPosition with { Y = 1 - share } : area.NormalizedPosition with { X = share };
    }

    internal void Follow(ScrollArea followed)
    {
        area = followed;
        var (range, window) = (Along(area.Range), Along(area.ViewportSize));
        Node.IsConcealed = range < 1 || window / (window + range) >= HiddenFrom;
        if (Node.IsConcealed)
            return;
        handleLength = Math.Min(TrackLength, Math.Max(ShortestHandle, TrackLength * window / (window + range)));
        var way = Share * (TrackLength - handleLength);
        if (IsVertical)
            (Handle.Rect.Height, Handle.Rect.Offset) = (handleLength, new Vector2(0, -way));
        else
            (Handle.Rect.Width, Handle.Rect.Offset) = (handleLength, new Vector2(way, 0));
    }

    float Along(Vector2 size) => IsVertical ? size.Y : size.X;

    float FromStart(Pointer pointer)
    {
        var share = Node.Rect.ShareAt(pointer.Position);
        return (IsVertical ? 1 - share.Y : share.X) * TrackLength;
    }
}
