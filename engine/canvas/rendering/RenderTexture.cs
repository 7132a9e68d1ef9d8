using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A picture that a <see cref="LayerCamera"/> draws into and a <see cref="RawImage"/> shows.</summary>
public sealed class RenderTexture
{
    const int MostSpares = 4;

    static readonly List<(SKSizeI Size, SKSurface Surface)> Spares = [];

    SKSurface? surface;

    RenderTexture(SKSizeI size, SKSurface surface) => (Size, this.surface) = (size, surface);

    /// <summary>In pixels.</summary>
    public SKSizeI Size { get; }

    /// <summary>What was last drawn. It is good until the next drawing, and null before the first and after the release.</summary>
    public SKImage? Image { get; private set; }

    public bool IsReleased => surface is null;

    /// <summary>Whoever takes one gives it back with <see cref="Release"/>.</summary>
    public static RenderTexture GetTemporary(int width, int height)
    {
        var size = new SKSizeI(Math.Max(1, width), Math.Max(1, height));
        var index = Spares.FindIndex(spare => spare.Size == size);
        var texture = new RenderTexture(size, index < 0 ? Surfaces.InMemory(size) : Spares[index].Surface);
        if (index >= 0)
            Spares.RemoveAt(index);
        return texture;
    }

    public void Release()
    {
        if (surface is null)
            return;
        Image?.Dispose();
        Spares.Add((Size, surface));
        (surface, Image) = (null, null);
        Renderer.NoteChange();
        if (Spares.Count <= MostSpares)
            return;
        Spares[0].Surface.Dispose();
        Spares.RemoveAt(0);
    }

    /// <summary>Draws all scenes into it as they are now.</summary>
    /// <param name="blur">The deviation in units.</param>
    public void TakeScreen(float blur = 0)
    {
        using var screen = Renderer.Snapshot();
        using var blurred = blur > 0 ? Capture.Blur(screen, blur) : null;
        Image?.Dispose();
        surface!.Canvas.DrawImage(blurred ?? screen, SKRect.Create(Size), Brush.Smooth);
        Image = surface.Snapshot();
        Renderer.NoteChange();
    }

    internal void Paint(Painter painter, DrawList list, ReadOnlySpan<SKRectI> regions, SKColor ground)
    {
        // A snapshot that still lives would make the surface copy its pixels.
        Image?.Dispose();
        foreach (var region in regions)
            painter.Paint(list, list.Items.Length, surface!.Canvas, region, ground);
        Image = surface!.Snapshot();
        Renderer.NoteChange();
    }
}
