/*
 * Creates raster surfaces and scaled image copies in one shared pixel format, whose sides are
 * raised to at least 1, so a size of 0 × 5 gives 1 × 5 pixels.
 */
using SkiaSharp;

namespace Korvane.Engine;

static class Surfaces
{
    public static SKSurface InMemory(SKSizeI size, bool isOpaque = false) => SKSurface.Create(Describe(size, isOpaque));

    /// <summary>The one pixel format that Skia copies quickly.</summary>
    public static SKImageInfo Describe(SKSizeI size, bool isOpaque) => new(
        Math.Max(1, size.Width), Math.Max(1, size.Height), SKImageInfo.PlatformColorType,
        isOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul);

    /// <summary>
    /// Stretches the whole image to the size, ignoring proportions; the snapshot outlives the
    /// surface, and the caller must dispose it.
    /// </summary>
    public static SKImage Redraw(SKImage image, SKSizeI size, bool isOpaque, SKPaint? paint = null)
    {
        using var surface = InMemory(size, isOpaque);
        surface.Canvas.DrawImage(image, SKRect.Create(size), Brush.Smooth, paint);
        return surface.Snapshot();
    }
}
