using SkiaSharp;

namespace Korvane.Tour;

public sealed partial class GameSession
{
    /// <summary>Lets the game run, and saves pictures of it that many seconds apart on one sheet: for judging motion.</summary>
    public void Strip(string detail, float seconds, int columns = 3, int rows = 3)
    {
        var (width, height) = (Display.PixelWidth / 2, Display.PixelHeight / 2);
        using var sheet = Album?.Keeps(detail) ?? false ? SKSurface.Create(new SKImageInfo(width * columns, height * rows)) : null;
        for (var index = 0; index < columns * rows; index++)
        {
            Headless.Run(seconds);
            using var frame = sheet is null ? null : Renderer.Snapshot();
            sheet?.Canvas.DrawImage(frame, SKRect.Create(index % columns * width, index / columns * height, width, height), Brush.Smooth);
        }
        using var image = sheet?.Snapshot();
        using var png = image?.Encode();
        if (png is not null)
            Album!.Save(png.ToArray(), detail, Language);
    }
}
