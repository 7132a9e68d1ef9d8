using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A corner of a quad: in its object's own space (y up), with its place in the texture from 0 to 1.</summary>
public record struct Vertex(Vector2 Position, Vector2 Uv, SKColor Color);

/// <summary>Rewrites the quads of the graphic on its object. Several work in the order in which they stand there.</summary>
public abstract class MeshEffect : Component
{
    /// <summary>Four vertices a quad: bottom left, top left, top right, bottom right. A text has one quad for each visible glyph.</summary>
    public abstract void Modify(List<Vertex> vertices);

    /// <summary>Says that it would now rewrite them differently.</summary>
    public void MarkDirty() => Node?.Get<Graphic>()?.Repaint();
}
