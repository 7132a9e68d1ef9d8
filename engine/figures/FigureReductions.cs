using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// A figure's pieces at a half, a quarter and an eighth of their size. A small figure drawn from the full sheet would shimmer, and be too
/// much reduced for <see cref="Warp"/>.
/// </summary>
static class FigureReductions
{
    const int Levels = 3;

    static readonly ConditionalWeakTable<FigureArt, SKImage[][]> Made = [];

    /// <summary>Makes them ahead, on the loading thread.</summary>
    public static FigureArt Prepare(FigureArt art)
    {
        if (!Headless.DecodesOnDemand)
            Of(art);
        return art;
    }

    /// <summary>The smallest pictures that are sharp enough, one for each piece; null if only the sheet itself is.</summary>
    public static SKImage[]? For(FigureArt art, float pixelsPerUnit)
    {
        if (art.Pieces is not [var piece, ..])
            return null;
        var halvings = (int)Math.Min(Levels, MathF.Log2(piece.Source.Width / piece.Place.Width / pixelsPerUnit));
        return halvings > 0 ? Of(art)[halvings - 1] : null;
    }

    static SKImage[][] Of(FigureArt art) => Made.GetValue(art, static art =>
    {
        var levels = new SKImage[Levels][];
        levels[0] = Array.ConvertAll(art.Pieces, piece => Halve(art.Sheet.Image!, piece.Source));
        for (var level = 1; level < Levels; level++)
            levels[level] = Array.ConvertAll(levels[level - 1], image => Halve(image, image.Info.Rect));
        return levels;
    });

    static SKImage Halve(SKImage image, SKRect part)
    {
        using var surface = SKSurface.Create(new SKImageInfo(((int)part.Width + 1) / 2, ((int)part.Height + 1) / 2));
        surface.Canvas.DrawImage(image, part, surface.Canvas.DeviceClipBounds, Brush.Smooth);
        return surface.Snapshot();
    }
}
