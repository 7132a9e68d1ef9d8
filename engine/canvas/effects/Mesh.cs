/*
 * Keeps a graphic as a triangle list and a texture, so that effects can change its corners before
 * it is painted. Extent rebuilds both when the graphic's version, the area's size or the pixel
 * density has changed; Draw paints only what the last build left, so Extent has to be asked first.
 * A build passes the mesh to the graphic's BuildQuads, to be filled through AddQuad and
 * PaintTexture, and then runs the enabled effects over the vertices.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A graphic as textured quads, for the mesh effects beside it.</summary>
sealed class Mesh(Graphic graphic) : IDisposable
{
    static readonly Brush Brush = new();
    static readonly int[] Triangles = [0, 1, 2, 2, 3, 0];

    readonly List<Vertex> vertices = [];
    (int Version, SKSize Size, float PixelsPerUnit) built = (-1, default, 0);
    SKVertices? triangles;
    SKShader? texture;
    SKRect bounds;

    public SKRect Extent(SKRect area)
    {
        // Asking a text for its extent is what lets it notice new words.
        var extent = graphic.Extent(area);
        if (built != (graphic.Version, area.Size, Display.PixelsPerUnit))
            Build(area, extent);
        return bounds;
    }

    public void Draw(Brush brush)
    {
        if (triangles is null)
            return;
        var paint = brush.Fill(SKColors.White);
        paint.Shader = texture;
        brush.Canvas.DrawVertices(triangles, SKBlendMode.Modulate, paint);
    }

    /// <summary>Adds a quad that shows a part of the texture, both given in units with y down.</summary>
    public void AddQuad(SKRect place, SKRect part, SKSize textureSize, SKColor color)
    {
        Add(place.Left, place.Bottom, part.Left, part.Bottom);
        Add(place.Left, place.Top, part.Left, part.Top);
        Add(place.Right, place.Top, part.Right, part.Top);
        Add(place.Right, place.Bottom, part.Right, part.Bottom);

        // Texture places count from the bottom: in a texture 100 high, v = 25 becomes 0.75.
        void Add(float x, float y, float u, float v) =>
            vertices.Add(new(graphic.Rect.DrawingToLocal(new(x, y)), new(u / textureSize.Width, 1 - v / textureSize.Height), color));
    }

    /// <summary>Makes the texture from what is drawn within <paramref name="extent"/> of a graphic of that size.</summary>
    public void PaintTexture(SKRect extent, SKSize size, Action<Brush> draw)
    {
        var scale = Display.PixelsPerUnit;
        // The extra pixel makes room for a fraction: 20.8 pixels give a surface of 21.
        using var surface = Surfaces.InMemory(new((int)(extent.Width * scale) + 1, (int)(extent.Height * scale) + 1));
        Brush.Aim(surface.Canvas, scale);
        Brush.Begin(Matrix3x2.CreateTranslation(-extent.Left * scale, -extent.Top * scale), size, 1);
        draw(Brush);
        Brush.End();
        using var image = surface.Snapshot();
        // Divides by the exact extent, not the rounded surface, and flips y: the top of the
        // picture becomes 1, the lower edge of the extent 0.
        var toUv = SKMatrix.CreateScaleTranslation(1 / (extent.Width * scale), -1 / (extent.Height * scale), 0, 1);
        texture = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Brush.Smooth, toUv);
    }

    public void Dispose()
    {
        triangles?.Dispose();
        texture?.Dispose();
        (triangles, texture, bounds) = (null, null, SKRect.Empty);
    }

    void Build(SKRect area, SKRect extent)
    {
        // Noted before the early returns, so an empty graphic is not built again until something
        // changes.
        built = (graphic.Version, area.Size, Display.PixelsPerUnit);
        Dispose();
        vertices.Clear();
        if (extent is not { Width: > 0, Height: > 0 })
            return;
        graphic.BuildQuads(this, area, extent);
        foreach (var component in graphic.Node.ComponentSpan)
        {
            if (component is MeshEffect { Enabled: true } effect)
                effect.Modify(vertices);
        }
        // Integer division drops an incomplete quad: 9 vertices give 12 corners. Corner 7 is
        // vertex 1 * 4 + Triangles[1] = 5.
        var corners = Enumerable.Range(0, vertices.Count / 4 * 6).Select(i => vertices[i / 6 * 4 + Triangles[i % 6]]).ToArray();
        if (corners.Length == 0)
            return;
        var places = Array.ConvertAll(corners, corner => (SKPoint)graphic.Rect.LocalToDrawing(corner.Position));
        // Taken after the effects, so corners they push outward widen the extent.
        bounds = new(places.Min(p => p.X), places.Min(p => p.Y), places.Max(p => p.X), places.Max(p => p.Y));
        triangles = SKVertices.CreateCopy(
            SKVertexMode.Triangles, places, [.. corners.Select(corner => (SKPoint)corner.Uv)], [.. corners.Select(corner => corner.Color)]);
    }
}
