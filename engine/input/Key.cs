namespace Korvane.Engine;

/// <summary>The keys that mean something by themselves. Letters arrive as typed text.</summary>
public enum Key
{
    /// <summary>The back key.</summary>
    Escape,
    Enter, Space, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    SelectAll, Copy, Cut, Paste,
    F1, F2, F3, F4,
}
