namespace Pellox.Common;

/// <summary>Reports the phases of a drag over its object, and can hand them on to a scroll area on another one.</summary>
public sealed class DragDetector : Component, IDragHandler
{
    public ScrollArea? scrollArea;

    public LayoutEvent<Pointer> OnInitializePotential { get; } = new();
    public LayoutEvent<Pointer> OnBegin { get; } = new();
    public LayoutEvent<Pointer> OnMove { get; } = new();
    public LayoutEvent<Pointer> OnEnd { get; } = new();

    public void OnInitializePotentialDrag(Pointer pointer)
    {
        OnInitializePotential.Invoke(pointer);
        scrollArea?.OnInitializePotentialDrag(pointer);
    }

    public void OnBeginDrag(Pointer pointer)
    {
        OnBegin.Invoke(pointer);
        scrollArea?.OnBeginDrag(pointer);
    }

    public void OnDrag(Pointer pointer)
    {
        OnMove.Invoke(pointer);
        scrollArea?.OnDrag(pointer);
    }

    public void OnEndDrag(Pointer pointer)
    {
        OnEnd.Invoke(pointer);
        scrollArea?.OnEndDrag(pointer);
    }
}
