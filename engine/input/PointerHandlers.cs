namespace Korvane.Engine;

// An event goes to the nearest object at or above the hit that handles its kind: to all its enabled handlers, and no further.

public interface IPressHandler
{
    void OnPointerDown(Pointer pointer);
    void OnPointerUp(Pointer pointer);
}

/// <summary>Pressed and released on the same object, without a drag in between.</summary>
public interface IClickHandler
{
    void OnClick(Pointer pointer);
}

/// <summary>Told to every object above the hit, also during a drag.</summary>
public interface IHoverHandler
{
    void OnPointerEnter(Pointer pointer);
    void OnPointerExit(Pointer pointer);
}

public interface IDragHandler
{
    /// <summary>A press that may become a drag.</summary>
    void OnInitializePotentialDrag(Pointer pointer) { }

    /// <summary>False hands a drag in this direction on to the next handler above.</summary>
    bool WantsDrag(Vector2 direction) => true;

    void OnBeginDrag(Pointer pointer) { }
    void OnDrag(Pointer pointer);
    void OnEndDrag(Pointer pointer) { }
}

public interface IWheelHandler
{
    /// <summary>False hands the wheel on to the next handler above.</summary>
    bool WantsWheel => true;

    /// <param name="notches">Up and to the right are positive.</param>
    void OnWheel(Pointer pointer, Vector2 notches);
}

/// <summary>Takes the keyboard while it is <see cref="Input.Focus"/>.</summary>
public interface IKeyboardHandler
{
    /// <summary>Where an input method puts its candidates, in canvas units.</summary>
    Vector2 CaretPosition { get; }

    /// <summary>True if the key was used up.</summary>
    bool OnKey(Key key, bool shift);

    void OnText(string text);

    /// <summary>What an input method is still composing; empty when it is through.</summary>
    void OnComposition(string text);

    /// <summary>The input method has been taken away in the middle: what it was composing stands as it is.</summary>
    void KeepComposition();

    void OnFocusLost();
}
