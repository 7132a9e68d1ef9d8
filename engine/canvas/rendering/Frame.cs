/*
 * Holds one surface whose pixels last between paintings, and copies it to another canvas. Without
 * a GPU the surface writes into a PixelBuffer, whose image CopyTo draws directly; with one, memory
 * stays null, and CopyTo draws the surface itself or, to scale it, a snapshot.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The picture of the screen, kept from frame to frame: on the GPU if there is one, else in memory.</summary>
sealed class Frame : IDisposable
{
    readonly SKSurface surface;
    readonly PixelBuffer? memory;

    public Frame(SKSizeI size, GRContext? gpu)
    {
        Size = size;
        var info = Surfaces.Describe(size, isOpaque: gpu is null);
        memory = gpu is null ? new PixelBuffer(info) : null;
        surface = memory?.CreateSurface() ?? SKSurface.Create(gpu, budgeted: true, info.WithColorType(SKColorType.Rgba8888));
        Canvas = surface.Canvas;
    }

    public SKSizeI Size { get; }
    public SKCanvas Canvas { get; }

    public void CopyTo(SKCanvas target, SKRectI place)
    {
        if (place.Size != Size)
        {
            using var snapshot = memory is null ? surface.Snapshot() : null;
            target.DrawImage(snapshot ?? memory!.Image, place, new SKSamplingOptions(SKFilterMode.Linear));
        }
        else if (memory is null)
            surface.Draw(target, place.Left, place.Top, null);
        else
            target.DrawImage(memory.Image, place.Left, place.Top, SKSamplingOptions.Default);
    }

    public void Dispose()
    {
        // The surface goes first, because in memory it still points at the pixels that the buffer
        // frees.
        surface.Dispose();
        memory?.Dispose();
    }
}
