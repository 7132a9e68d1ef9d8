namespace Korvane.Engine;

public enum PointerPhase { Away, Hovering, Began, Held, Ended }

/// <summary>The live record of the mouse or of one finger. Positions are points of the canvas.</summary>
public sealed class Pointer
{
    internal Pointer(int id) => Id = id;

    /// <summary>0 for the left mouse button and for the first finger.</summary>
    public int Id { get; }

    /// <summary>Began and ended last for one frame.</summary>
    public PointerPhase Phase { get; internal set; }

    public bool IsDown => Phase is PointerPhase.Began or PointerPhase.Held;
    public Vector2 Position { get; internal set; }

    /// <summary>The latest move.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>On the unscaled clock.</summary>
    public double PressTime { get; internal set; }

    /// <summary>A drag has begun; a release that comes with it is neither click nor cancel.</summary>
    public bool IsDragging { get; internal set; }

    /// <summary>The press ended because the window or the input was taken away.</summary>
    public bool IsCancelled { get; internal set; }

    /// <summary>The front object under it.</summary>
    public Node? Over { get; internal set; }

    /// <summary>Who took the press, and gets its release wherever that happens.</summary>
    public Node? Pressed { get; internal set; }

    /// <summary>Who gets the drag.</summary>
    public Node? Dragged { get; internal set; }

    internal List<Node> Entered { get; } = [];
}
