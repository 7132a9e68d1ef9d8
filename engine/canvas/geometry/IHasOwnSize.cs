namespace Korvane.Engine;

/// <summary>
/// A component that gives its object a size where the layout names none. It calls <see cref="Rect.MarkDirty"/> on a change.
/// </summary>
public interface IHasOwnSize
{
    /// <summary>The size it wants within that width. Not a number stands for "any", in the question and in the answer.</summary>
    Vector2 Measure(float width);
}
