/*
 * Counts the fingers on its area to tell taps from pinches. Once a second finger lands, isMultiTap
 * stays set until the last one lifts, so the finger left over from a pinch neither taps nor
 * scrolls. Two fingers that move report their spread through OnPinch, as the wheel does its
 * notches.
 */
namespace Pellox.Common;

/// <summary>Pinch (two fingers or the wheel), double tap and click on one area. A drag with one finger goes to a scroll area.</summary>
public sealed class MultiGesture : Component, IPressHandler, IDragHandler, IWheelHandler
{
    public float doubleTapInterval = 0.3f;
    public float pinchCoefficient = 1;
    public float pinchCoefficientFowMouse = 1;
    public ScrollArea? scrollArea;

    double lastTapTime = double.NegativeInfinity;
    float? pinchDistance;
    int pointerDownCount;
    bool isMultiTap;
    bool hasPinched;

    /// <summary>By what share the fingers have spread since the last report.</summary>
    public LayoutEvent<float> OnPinch { get; } = new();

    public LayoutEvent OnDoubleTap { get; } = new();
    public LayoutEvent OnClickUp { get; } = new();

    public void ResetPointerDownCount() => (pointerDownCount, isMultiTap) = (0, false);

    public void OnPointerDown(Pointer pointer) => isMultiTap |= ++pointerDownCount > 1;

    public void OnPointerUp(Pointer pointer)
    {
        // Two quick taps give one OnClickUp and then one OnDoubleTap. A third is a double tap
        // again, since each release stores its press time.
        if (!isMultiTap && !pointer.IsDragging && !pointer.IsCancelled)
            (pointer.PressTime - lastTapTime < doubleTapInterval ? OnDoubleTap : OnClickUp).Invoke();
        lastTapTime = pointer.PressTime;
        if (--pointerDownCount < 1)
            ResetPointerDownCount();
    }

    public void OnBeginDrag(Pointer pointer)
    {
        (pinchDistance, hasPinched) = (null, isMultiTap);
        scrollArea?.OnBeginDrag(pointer);
    }

    public void OnDrag(Pointer pointer)
    {
        if (Input.Pointers is [{ IsDown: true } first, { IsDown: true } second])
        {
            var distance = Math.Max(1, Vector2.Distance(first.Position, second.Position));
            // Fingers that go from 200 to 220 apart report 0.1 at a coefficient of 1; the first
            // report is 0, having nothing to compare.
            OnPinch.Invoke(pinchCoefficient * (distance / (pinchDistance ?? distance) - 1));
            (pinchDistance, hasPinched) = (distance, true);
            return;
        }
        // Forgotten so that the next pinch does not start with a jump from the old distance.
        pinchDistance = null;
        if (!isMultiTap)
            scrollArea?.OnDrag(pointer);
    }

    public void OnEndDrag(Pointer pointer)
    {
        scrollArea?.OnEndDrag(pointer);
        if (hasPinched)
            scrollArea?.StopMovement();
    }

    public void OnWheel(Pointer pointer, Vector2 notches) => OnPinch.Invoke(notches.Y * Time.UnscaledDelta * pinchCoefficientFowMouse);

    /// <summary>
    /// The wheel zooms here, so it must not scroll the area too.
    /// </summary>
    protected override void OnCreated() => scrollArea?.WheelStep = 0;

    protected override void OnEnabled() => Switch(true);

    protected override void OnDisabled() => Switch(false);

    protected override void OnApplicationPause(bool isPaused) => ResetPointerDownCount();

    void Switch(bool isOn)
    {
        Input.IsMultiTouchEnabled = isOn;
        ResetPointerDownCount();
    }
}
