using SkiaSharp;

namespace Pellox.Common;

/// <summary>Lays coloured copies of the graphic beside it in a ring beneath it. For plain text, its own edge is cheaper.</summary>
public sealed class RichOutline : MeshEffect
{
    public SKColor effectColor = SKColors.Black;
    public Vector2 effectDistance = Vector2.One;
    public bool useGraphicAlpha = true;
    public int copyCount = 8;

    public override void Modify(List<Vertex> vertices)
    {
        var count = vertices.Count;
        for (var copy = 0; copy < copyCount; copy++)
        {
            var (sin, cos) = MathF.SinCos(copy * MathF.Tau / copyCount);
            // The last quads are always the unchanged ones, and each pass turns them into a copy.
            for (var i = copy * count; i < (copy + 1) * count; i++)
            {
                var vertex = vertices[i];
                var alpha = useGraphicAlpha ? (byte)(effectColor.Alpha * vertex.Color.Alpha / 255) : effectColor.Alpha;
                vertices.Add(vertex);
                vertices[i] = new(vertex.Position + new Vector2(sin, cos) * effectDistance, vertex.Uv, effectColor.WithAlpha(alpha));
            }
        }
    }
}
