/*
 * Keeps a picture's scroll position and scale in step, measuring both against the position
 * recorded at creation. ResetView restores those two but leaves the rotation alone.
 */
namespace Korvane.Town.Archive;

/// <summary>Lets a picture be dragged about, zoomed and turned on its side. A double click puts it back.</summary>
public sealed class ArchiveViewerZoom : Component
{
    public MultiGesture multiGesture = null!;
    public ScrollArea scroll = null!;
    public Node pinchScaler = null!;
    public float minPinchScale = 0.3f;
    public float maxPinchScale = 2;

    Vector2 home;

    public float Scale => pinchScaler.Rect.Scale.X;

    public void Rotate()
    {
        pinchScaler.Rect.Rotation = pinchScaler.Rect.Rotation == 0 ? 90 : 0;
        ResetView();
    }

    public void ResetView()
    {
        scroll.StopMovement();
        (scroll.Position, pinchScaler.Rect.Scale) = (home, Vector2.One);
    }

    protected override void OnCreated()
    {
        home = scroll.Position;
        multiGesture.OnDoubleTap.AddListener(ResetView);
        multiGesture.OnPinch.AddListener(Zoom);
    }

    void Zoom(float amount)
    {
        // The offset from home grows by the same ratio as the scale: from scale 1 to 1.5, an
        // offset of 100 becomes 150. At a limit the ratio is 1 and nothing moves.
        var scale = Math.Clamp(Scale + amount, minPinchScale, maxPinchScale);
        (scroll.Position, pinchScaler.Rect.Scale) = (home + scale / Scale * (scroll.Position - home), new(scale));
    }
}
