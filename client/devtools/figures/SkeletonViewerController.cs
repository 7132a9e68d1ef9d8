/*
 * Turns pointer input into new placements for one `SkeletonViewer`. `OnDrag` and `OnWheel` reduce
 * their input to a change of scale or position, and `Change` adds it to the viewer's current
 * placement, keeping the scale at 1 or above.
 */
namespace Pellox.Development;

/// <summary>A drag moves the viewer's figure; the wheel scales it, and so does a second finger.</summary>
public sealed class SkeletonViewerController : Component, IDragHandler, IWheelHandler
{
    public SkeletonViewer viewer = null!;
    public float pinchCoefficient = 0.5f;
    public float wheelCoefficient = 5;

    public void OnDrag(Pointer pointer)
    {
        // Pairs id 0 with 1 and 1 with 0. If the gap between the two fingers grows from 200 to
        // 210, the default coefficient of 0.5 adds 5 to the scale.
        var other = Input.Pointers[1 - pointer.Id];
        if (!other.IsDown)
            Change(0, pointer.Delta);
        else
            Change(pinchCoefficient * (Apart(pointer.Position) - Apart(pointer.Position - pointer.Delta)), Vector2.Zero);

        float Apart(Vector2 point) => Vector2.Distance(point, other.Position);
    }

    public void OnWheel(Pointer pointer, Vector2 notches) => Change(notches.Y * wheelCoefficient, Vector2.Zero);

    protected override void OnEnabled() => Input.IsMultiTouchEnabled = true;

    protected override void OnDestroyed() => Input.IsMultiTouchEnabled = false;

    void Change(float scale, Vector2 position) =>
        viewer.Placement = new() { Scale = Math.Max(1, viewer.Placement.Scale + scale), Position = viewer.Placement.Position + position };
}
