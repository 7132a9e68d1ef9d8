/*
 * Recolours each vertex by its place along a direction through the middle of its node, replacing
 * the old colour.
 */
using SkiaSharp;

namespace Pellox.Common;

/// <summary>Colours the graphic beside it from the second colour to the first: upwards at 0 degrees, rightwards at 90.</summary>
public sealed class UIGradientWithOffset : MeshEffect
{
    public SKColor color1 = SKColors.White;
    public SKColor color2 = SKColors.White;
    public float angle;
    public bool ignoreRatio = true;
    public float offset;

    public override void Modify(List<Vertex> vertices)
    {
        // A side below 1 counts as 1, so the division below never meets zero.
        var (middle, size) = (Node.Rect.Bounds.Center, Vector2.Max(Node.Rect.Size, Vector2.One));
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        var direction = ignoreRatio ? new(sin, cos) : Vector2.Normalize(new(sin, cos * size.Y / size.X));
        for (var i = 0; i < vertices.Count; i++)
        {
            // At 0 degrees and no offset the bottom edge gives 0.5 - 0.5 = 0, which is color2, and
            // the top edge 1, which is color1.
            var along = 0.5f + Vector2.Dot(direction, (vertices[i].Position - middle) / size) + offset;
            vertices[i] = vertices[i] with { Color = Vector4.Lerp(color2.ToVector(), color1.ToVector(), along).ToColor() };
        }
    }
}
