using SkiaSharp;

namespace Korvane.Engine;

static class Surfaces
{
    public static SKSurface InMemory(SKSizeI size, bool isOpaque = false) => SKSurface.Create(Describe(size, isOpaque));

    /// <summary>Where the screen is drawn: on the GPU if there is one.</summary>
    public static SKSurface BesideScreen(SKSizeI size, bool isOpaque = false) =>
        (Renderer.Gpu is { } gpu ? SKSurface.Create(gpu, budgeted: true, Describe(size, isOpaque)) : null) ?? InMemory(size, isOpaque);

    static SKImageInfo Describe(SKSizeI size, bool isOpaque) => new(
        Math.Max(1, size.Width), Math.Max(1, size.Height), SKImageInfo.PlatformColorType, isOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul);
}
