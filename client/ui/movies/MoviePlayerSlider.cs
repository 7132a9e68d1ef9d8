namespace Pellox.Common;

/// <summary>Reports the hand on a movie's track. It stands behind the track on its object, so the value is already the new one.</summary>
public sealed class MoviePlayerSlider : Component, IPressHandler, IDragHandler
{
    public SliderTrack track = null!;

    public LayoutEvent OnClickDown { get; } = new();
    public LayoutEvent OnDragEvent { get; } = new();
    public LayoutEvent OnClickUp { get; } = new();

    public bool IsHeld { get; private set; }

    public void OnPointerDown(Pointer pointer)
    {
        IsHeld = true;
        OnClickDown.Invoke();
    }

    public void OnDrag(Pointer pointer) => OnDragEvent.Invoke();

    public void OnPointerUp(Pointer pointer)
    {
        IsHeld = false;
        OnClickUp.Invoke();
    }

    protected override void OnDisabled() => IsHeld = false;
}
