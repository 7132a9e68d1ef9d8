namespace Pellox.Common;

/// <summary>Lets the player drag an object about the screen.</summary>
public sealed class UIDragReposition : Component, IDragHandler
{
    /// <summary>Its own object unless given.</summary>
    public Node? rectangle;

    /// <summary>How far it may go from the lower left corner of the screen.</summary>
    public Vector2 LimitPosition { get; set; } = Display.Size;

    public void OnDrag(Pointer pointer)
    {
        var rect = (rectangle ?? Node).Rect;
        var middle = Vector2.Clamp(pointer.Position, -Display.Size / 2, LimitPosition - Display.Size / 2);
        rect.CanvasPosition += middle - rect.CanvasBounds.Center;
    }
}
