/*
 * Keeps each pointer's press, drag and hover state and sends the handler calls that follow from
 * it. In a frame, Input.Step first ages the pointers, then replays reports through Press, Move,
 * Release and TurnWheel, and calls Hover last, so enters and exits come even when objects shift
 * under a still pointer. Pick finds the hit, HandlerOf climbs from it to a taker, and Send calls
 * that object's handlers. What must outlast a call is held in the Pointer.
 */
namespace Korvane.Engine;

/// <summary>Turns the moves and presses of a pointer into events for the objects under it.</summary>
public static class PointerEvents
{
    /// <summary>
    /// In canvas points from where the press began, not per move, so slow moves add up: (6, 8) away
    /// is exactly 10 and starts the drag.
    /// </summary>
    const float DragThreshold = 10;

    static readonly List<Hit> Hits = [];

    /// <summary>The front object that takes input at a point of the canvas.</summary>
    public static Node? Pick(Vector2 point)
    {
        Hits.Clear();
        HitTest.All(point, Hits);
        foreach (var hit in Hits)
        {
            // With input off, other layers are passed over rather than blocking, so an error
            // behind them can still be hit.
            if (Input.IsEnabled || hit.Layer == SortingLayer.ErrorAndMaintenance)
                return hit.Node;
        }
        return null;
    }

    /// <summary>The nearest object at or above <paramref name="node"/> with an enabled handler of this kind.</summary>
    public static Node? HandlerOf<T>(Node? node) where T : class
    {
        for (; node is not null; node = node.Parent)
        {
            foreach (var component in node.ComponentSpan)
            {
                if (component is T && component.IsActiveAndEnabled)
                    return node;
            }
        }
        return null;
    }

    /// <summary>Calls every enabled handler of this kind on the object.</summary>
    public static void Send<T>(Node? node, Pointer pointer, Action<T, Pointer> call) where T : class
    {
        for (var i = 0; node is not null && i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            try
            {
                if (component is T handler && component.IsActiveAndEnabled)
                    call(handler, pointer);
            }
            catch (Exception exception)
            {
                // Caught per component, so one failing handler neither keeps the event from the
                // next nor leaves the pointer half updated.
                Log.Error($"{component} failed to handle the pointer.", exception);
            }
        }
    }

    internal static void Age(Pointer pointer) => pointer.Phase = pointer.Phase switch
    {
        PointerPhase.Began => PointerPhase.Held,
        PointerPhase.Ended => PointerPhase.Hovering,
        var phase => phase,
    };

    internal static void Press(Pointer pointer, Vector2 position)
    {
        // A press still held is cancelled first, while the pointer has its old position and press;
        // otherwise its handlers would get no end.
        Release(pointer, isCancelled: true);
        (pointer.Position, pointer.PressPosition, pointer.Delta, pointer.PressTime) = (position, position, default, Time.Unscaled);
        (pointer.Phase, pointer.IsDragging, pointer.IsCancelled) = (PointerPhase.Began, false, false);
        // Refreshes Over for the new position; focus and all the takers below are chosen from it.
        Hover(pointer);

        // An entry ends before the click that takes its focus.
        if (Input.Focus is Component focused && pointer.Over?.IsAtOrBelow(focused.Node) != true)
            Input.Focus = null;

        // A press handler wins even if a click handler sits nearer to the hit. An object with only
        // a click handler is stored too, for the comparison on release.
        pointer.Pressed = HandlerOf<IPressHandler>(pointer.Over) ?? HandlerOf<IClickHandler>(pointer.Over);
        pointer.Dragged = HandlerOf<IDragHandler>(pointer.Over);
        Send<IPressHandler>(pointer.Pressed, pointer, static (handler, pointer) => handler.OnPointerDown(pointer));
        Send<IDragHandler>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnInitializePotentialDrag(pointer));
    }

    internal static void Move(Pointer pointer, Vector2 position)
    {
        // Comes before the equality check, so a pointer that returns to the same spot still counts
        // as hovering.
        if (pointer.Phase == PointerPhase.Away)
            pointer.Phase = PointerPhase.Hovering;
        if (position == pointer.Position)
            return;
        (pointer.Delta, pointer.Position) = (position - pointer.Position, position);
        if (!pointer.IsDown || pointer.Dragged is null)
            return;
        if (!pointer.IsDragging && Vector2.Distance(position, pointer.PressPosition) >= DragThreshold)
            BeginDrag(pointer);
        if (pointer.IsDragging)
            Send<IDragHandler>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnDrag(pointer));
    }

    internal static void Release(Pointer pointer, bool isCancelled)
    {
        if (!pointer.IsDown)
            return;
        (pointer.Phase, pointer.IsCancelled) = (PointerPhase.Ended, isCancelled);
        // Kept because LetGo clears it. OnPointerUp thus comes before the drag's end or the click,
        // and a click needs the release to pick the same object again.
        var pressed = pointer.Pressed;
        LetGo(pointer);
        if (pointer.IsDragging)
            Send<IDragHandler>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnEndDrag(pointer));
        else if (!isCancelled && pressed is not null && HandlerOf<IClickHandler>(Pick(pointer.Position)) == pressed)
            Send<IClickHandler>(pressed, pointer, static (handler, pointer) => handler.OnClick(pointer));
        (pointer.Dragged, pointer.IsDragging) = (null, false);
    }

    internal static void TurnWheel(Pointer pointer, Vector2 notches)
    {
        var taker = HandlerOf<IWheelHandler>(Pick(pointer.Position));
        // Climbs past handlers that decline; if all do, the taker is null and nothing is sent.
        while (taker?.Get<IWheelHandler>()?.WantsWheel == false)
            taker = HandlerOf<IWheelHandler>(taker.Parent);
        Send<IWheelHandler>(taker, pointer, (handler, pointer) => handler.OnWheel(pointer, notches));
    }

    internal static void Hover(Pointer pointer)
    {
        var over = pointer.Over = pointer.Phase == PointerPhase.Away ? null : Pick(pointer.Position);
        var entered = pointer.Entered;
        // Backwards, so that RemoveAt leaves the indices still to come intact. Moving between two
        // buttons in one panel exits the first and enters the second, while the panel hears
        // nothing.
        for (var i = entered.Count - 1; i >= 0; i--)
        {
            var node = entered[i];
            if (over?.IsAtOrBelow(node) == true)
                continue;
            entered.RemoveAt(i);
            Send<IHoverHandler>(node, pointer, static (handler, pointer) => handler.OnPointerExit(pointer));
        }
        for (var node = HandlerOf<IHoverHandler>(over); node is not null; node = HandlerOf<IHoverHandler>(node.Parent))
        {
            if (entered.Contains(node))
                continue;
            entered.Add(node);
            Send<IHoverHandler>(node, pointer, static (handler, pointer) => handler.OnPointerEnter(pointer));
        }
    }

    static void BeginDrag(Pointer pointer)
    {
        var direction = pointer.Position - pointer.PressPosition;
        var taker = pointer.Dragged;
        while (taker?.Get<IDragHandler>()?.WantsDrag(direction) == false)
            taker = HandlerOf<IDragHandler>(taker.Parent);
        (pointer.Dragged, pointer.IsDragging) = (taker ?? pointer.Dragged, true);
        // Dragging a list by a button ends the button's press here, so no click follows. A slider
        // that takes both keeps its press until the release.
        if (pointer.Pressed != pointer.Dragged)
            LetGo(pointer);
        Send<IDragHandler>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnBeginDrag(pointer));
    }

    static void LetGo(Pointer pointer)
    {
        Send<IPressHandler>(pointer.Pressed, pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
        pointer.Pressed = null;
    }
}
