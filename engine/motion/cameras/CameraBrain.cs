namespace Korvane.Engine;

/// <summary>Moves and scales its object, the stage, so that it is seen as the live camera sees it.</summary>
public sealed class CameraBrain : Component
{
    public VirtualCamera? Live { get; set; }

    protected override void OnLateUpdate()
    {
        var (rect, camera) = (Node.Rect, Live.OrNull());
        (rect.Offset, rect.Scale) = camera is null
            ? (Vector2.Zero, Vector2.One)
            : (Vector2.Round(-camera.PositionOn(rect) * camera.Zoom), new Vector2(camera.Zoom));
    }
}
