using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Cuts the children of its object to a shape. What is cut off cannot be touched.</summary>
public abstract class Mask : Component
{
    internal int Version { get; private set; }

    /// <summary>The box outside which nothing shows, given the object's rectangle.</summary>
    internal virtual SKRect Window(SKRect area) => area;

    /// <summary>Before the children are drawn. Whatever it saves on the canvas is restored for it.</summary>
    internal abstract void Begin(Brush brush);

    internal abstract void End(Brush brush);

    private protected void Set<T>(ref T member, T value)
    {
        if (Renderer.Change(ref member, value))
            Version++;
    }
}
