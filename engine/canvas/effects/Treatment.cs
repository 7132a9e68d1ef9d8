using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// What a material does to a graphic: the graphic is drawn on a sheet of its own, a coat goes over it, and the sheet is laid down through
/// a filter. These are Skia's own operations, which are several times as fast as shader programs where there is no GPU.
/// </summary>
sealed class Treatment : IDisposable
{
    /// <summary>Its filters apply as the sheet is laid down, in units from the middle of the graphic.</summary>
    public SKPaint? Filter { get; init; }

    /// <summary>Painted in a square of side 1 around the origin, y up, and beyond.</summary>
    public SKPaint? Coat { get; init; }

    /// <summary>From the world to that square; without it the square is the graphic's rectangle.</summary>
    public Matrix3x2? WorldToCoat { get; init; }

    /// <summary>The coat is all that is drawn.</summary>
    public bool ReplacesGraphic { get; init; }

    /// <summary>How many units beyond the graphic it paints.</summary>
    public float Reach { get; init; }

    public void Paint(Brush brush, SKRect extent, Action<Brush> draw)
    {
        var (canvas, area) = (brush.Canvas, brush.Area);
        canvas.ClipRect(SKRect.Inflate(extent, Reach, Reach));
        if (!ReplacesGraphic || brush.Alpha < 1)
        {
            canvas.Translate(area.MidX, area.MidY);
            canvas.SaveLayer(ReplacesGraphic ? brush.Fill(SKColors.White) : Filter);
            canvas.Translate(-area.MidX, -area.MidY);
        }
        if (!ReplacesGraphic)
        {
            var saved = canvas.Save();
            draw(brush);
            canvas.RestoreToCount(saved);
        }
        if (Coat is null)
            return;
        if (WorldToCoat is { } matrix && Matrix3x2.Invert(matrix, out var toWorld))
            canvas.SetMatrix(Brush.ToSkia(toWorld * brush.WorldToPixels));
        else
            canvas.Concat(SKMatrix.CreateScaleTranslation(area.Width, -area.Height, area.MidX, area.MidY));
        canvas.DrawPaint(Coat);
    }

    public void Dispose()
    {
        Filter?.Dispose();
        Coat?.Dispose();
    }
}
