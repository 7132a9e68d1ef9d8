/*
 * Tells a tap from a drag on one button and moves its object with the pointer. A press starts the
 * touch, OnDrag begins a move once the pointer is far enough away, and a click, cancel, hold, end
 * of drag or disabling finishes it through Released. A tap is reported only if no move began.
 */
namespace Pellox.Common;

/// <summary>A button that can also be carried about. It is drawn in front meanwhile, and stays where it is dropped.</summary>
public sealed class CommonDragButton : Component, IDragHandler
{
    public CommonPushButton button = null!;
    /// <summary>
    /// A distance of exactly 15 already starts a move. Once it has started, coming back to the
    /// press point does not turn it into a tap.
    /// </summary>
    public float moveStartDistance = 15;

    /// <summary>Its middle stays inside this.</summary>
    public Node? moveLimitArea;

    /// <summary>A move cancels its hold, and a hold ends the touch.</summary>
    [Below] public CommonHoldButton? holdButton;

    /// <summary>
    /// Lets only the first of several endings of one touch raise the release event.
    /// </summary>
    bool isTouch;
    /// <summary>
    /// Released leaves this alone, because Tap reads it afterwards; the next press clears it.
    /// </summary>
    bool isMove;
    /// <summary>
    /// From the press point to the button's middle, so that the button does not jump to the
    /// pointer. With the press at 100 and the middle at 110 it is 10, and a pointer at 130 puts the
    /// middle at 140.
    /// </summary>
    Vector2 grip;
    Canvas? front;

    public bool IsDrag { get; set; } = true;
    public Rect OwnRect => Node.Rect;

    /// <summary>A tap without a move.</summary>
    public LayoutEvent OnClickEvent { get; } = new();

    public LayoutEvent OnBeginDragEvent { get; } = new();
    public LayoutEvent<Pointer> OnDragEvent { get; } = new();
    public LayoutEvent OnReleasedEvent { get; } = new();

    /// <summary>Where its layout puts its middle, on the canvas.</summary>
    internal Vector2 Home => Node.Parent!.Rect.ToCanvas(InParent(OwnRect.CanvasBounds.Center) - OwnRect.Offset);

    public void SetDragInteractable(bool isDrag) => IsDrag = isDrag;

    public bool Contains(Pointer pointer) => button.Contains(pointer);

    /// <summary>Puts it back where its layout has it.</summary>
    public void ReturnHome() => OwnRect.Offset = default;

    public void Released()
    {
        if (!isTouch)
            return;
        // Cleared before the event, so a listener that disables the button does not cause a second
        // release.
        isTouch = false;
        front?.OverrideSorting = false;
        OnReleasedEvent.Invoke();
    }

    public bool WantsDrag(Vector2 direction) => IsDrag;

    public void OnDrag(Pointer pointer)
    {
        if (!IsDrag || !isTouch)
            return;
        holdButton?.ResetState();
        if (!isMove && Vector2.Distance(pointer.Position, pointer.PressPosition) < moveStartDistance)
            return;
        if (!isMove)
            BeginMove(pointer);
        var wanted = pointer.Position + grip;
        MoveTo(moveLimitArea?.Rect.CanvasBounds is { } limit ? Vector2.Clamp(wanted, limit.Min, limit.Max) : wanted);
        OnDragEvent.Invoke(pointer);
    }

    public void OnEndDrag(Pointer pointer) => Released();

    /// <summary>
    /// The offset counts from the layout's place, so the way from the present middle to the point
    /// is added, measured in the parent's space.
    /// </summary>
    internal void MoveTo(Vector2 point) => OwnRect.Offset += InParent(point) - InParent(OwnRect.CanvasBounds.Center);

    protected override void OnCreated()
    {
        button.OnClickDown.AddListener(() => (isTouch, isMove) = (true, false));
        button.OnClickUp.AddListener(Tap);
        button.OnClickCancel.AddListener(Released);
        // Ends the touch, so Tap ignores the click that follows a hold.
        holdButton?.OnHoldOnce.AddListener(Released);
    }

    protected override void OnDisabled() => Released();

    Vector2 InParent(Vector2 point) => Node.Parent!.Rect.ToLocal(point);

    void BeginMove(Pointer pointer)
    {
        (isMove, grip) = (true, OwnRect.CanvasBounds.Center - pointer.PressPosition);
        // Looked up at each move, so the order stays one above the canvas that surrounds it now.
        if (Node.Parent?.GetAbove<Canvas>() is { } around)
        {
            front ??= Node.Add<Canvas>();
            (front.Layer, front.Order, front.OverrideSorting) = (around.Layer, around.Order + 1, true);
        }
        OnBeginDragEvent.Invoke();
    }

    void Tap()
    {
        if (!isTouch)
            return;
        // Listeners hear of the release before the tap.
        Released();
        if (!isMove)
            OnClickEvent.Invoke();
    }
}
