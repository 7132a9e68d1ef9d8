using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Opaque pictures as large as the screen, in memory that goes round. Every popup takes three, and megabytes that come fresh from the
/// system can cost several times as much as painting them does.
/// </summary>
static class ScreenPictures
{
    const int MostSpares = 4;

    static readonly Stack<PixelBuffer> Spares = [];

    /// <param name="paint">Must cover every pixel.</param>
    public static SKImage Paint(SKSizeI size, Action<SKCanvas> paint)
    {
        var buffer = Take(Surfaces.Describe(size, isOpaque: true));
        using (var surface = buffer.CreateSurface())
            paint(surface.Canvas);
        using var pixels = buffer.Image.PeekPixels();
        return SKImage.FromPixels(pixels, (_, _) => GiveBack(buffer));
    }

    static PixelBuffer Take(SKImageInfo info)
    {
        lock (Spares)
        {
            while (Spares.TryPop(out var spare))
            {
                if (spare.Info == info)
                    return spare;
                spare.Dispose();
            }
        }
        return new(info);
    }

    // On whichever thread lets go of the picture last.
    static void GiveBack(PixelBuffer buffer)
    {
        lock (Spares)
        {
            if (Spares.Count < MostSpares)
                Spares.Push(buffer);
            else
                buffer.Dispose();
        }
    }
}
