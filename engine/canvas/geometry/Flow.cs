using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Corners: the first child at the start, the others at the end. Answers: the same, but one alone stands in the middle.</summary>
public enum Stand { Start, Middle, End, Corners, Answers }

/// <summary>Puts the children of its object in order. Hidden ones take no room; one that names an edge stands freely.</summary>
public abstract class Flow : Component, IHasOwnSize
{
    public float Gap { get; set => Set(ref field, value); }
    public Edges Pad { get; set => Set(ref field, value); }

    /// <summary>Where the children stand along the flow.</summary>
    public Stand Place { get; set => Set(ref field, value); }

    /// <summary>Where they stand across it.</summary>
    public Stand Align { get; set => Set(ref field, value); }

    public abstract Vector2 Measure(float width);

    internal abstract void Arrange(SKRect inside);

    private protected static bool Flows(Node child) => child.Rect.TakesRoom && !child.Rect.StandsFreely;

    private protected static float Lead(Stand stand, float spare) => stand switch
    {
        Stand.Middle => spare / 2,
        Stand.End => spare,
        _ => 0,
    };

    private protected void Set<T>(ref T member, T value)
    {
        if (Renderer.Change(ref member, value))
            Node?.Rect.MarkDirty();
    }
}
