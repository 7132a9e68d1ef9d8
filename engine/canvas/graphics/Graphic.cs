using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Something that is drawn in its object's rectangle. It is drawn again only where the picture has changed, so a subclass calls
/// <see cref="Repaint"/> whenever it would draw differently.
/// </summary>
public abstract partial class Graphic : Component
{
    /// <summary>Multiplies what is drawn. For a text or a sign, that is its colour.</summary>
    public SKColor Color { get; set => Set(ref field, value); } = SKColors.White;

    /// <summary>Fades this graphic alone, on top of its colour's alpha.</summary>
    public float Alpha { get; set => Renderer.Change(ref field, value); } = 1;

    /// <summary>Whether touches find it.</summary>
    public bool TakesInput { get; set; }

    /// <summary>It hides a screen that is not ready yet. A <see cref="Veil"/> above takes no picture before it has gone.</summary>
    public bool IsCurtain { get; set; }

    public Rect Rect => Node.Rect;

    /// <summary>Grows with every change of its looks.</summary>
    internal int Version { get; private set; }

    /// <summary>Its place in the list that was last painted on the screen.</summary>
    internal int PaintedIndex { get; set; }

    /// <summary>Whether it hides all that lies behind its rectangle, which is then not drawn.</summary>
    protected internal virtual bool IsOpaque => false;

    public void Repaint()
    {
        Version++;
        Renderer.NoteChange();
    }

    /// <summary>Draws with the origin at its upper left corner, in units, y down.</summary>
    protected internal abstract void Draw(Brush brush);

    /// <summary>All that it may draw on, given its rectangle; empty if it draws nothing.</summary>
    protected internal virtual SKRect Extent(SKRect area) => area;

    /// <summary>Whether a point of its drawing space touches it.</summary>
    protected internal virtual bool Covers(Vector2 point, SKRect area) => area.Contains(point.X, point.Y);

    /// <summary>For setters: stores the value and repaints if it is a new one.</summary>
    protected bool Set<T>(ref T member, T value)
    {
        var changed = Renderer.Change(ref member, value);
        if (changed)
            Repaint();
        return changed;
    }

    /// <summary>Like <see cref="Set"/>, for a value on which its own size depends.</summary>
    protected void SetAndMeasure<T>(ref T member, T value)
    {
        if (Set(ref member, value))
            Node?.Rect.MarkDirty();
    }
}
