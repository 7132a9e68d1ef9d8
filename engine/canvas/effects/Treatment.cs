using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// What a material does to a graphic: the graphic is drawn on a sheet of its own, coats go over it, and the sheet is laid down through
/// a filter. These are Skia's own operations, which are several times as fast as shader programs where there is no GPU.
/// </summary>
sealed class Treatment : IDisposable
{
    /// <summary>Its filters apply as the sheet is laid down, in units from the middle of the graphic.</summary>
    public SKPaint? Filter { get; init; }

    public Coat[] Coats { get; init; } = [];

    /// <summary>From the world to the coats' square; without it the square is the graphic's rectangle.</summary>
    public Matrix3x2? WorldToCoat { get; init; }

    /// <summary>The coats are all that is drawn.</summary>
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
        if (Coats.Length == 0)
            return;
        if (WorldToCoat is { } matrix && Matrix3x2.Invert(matrix, out var toWorld))
            canvas.SetMatrix(Brush.ToSkia(toWorld * brush.WorldToPixels));
        else
            canvas.Concat(SKMatrix.CreateScaleTranslation(area.Width, -area.Height, area.MidX, area.MidY));
        foreach (var (paint, laying) in Coats)
        {
            // Stretching a picture and mixing it in are each quick, but not both in one stroke.
            if (laying is not null)
                canvas.SaveLayer(laying);
            canvas.DrawPaint(paint);
            if (laying is not null)
                canvas.Restore();
        }
    }

    public void Dispose()
    {
        Filter?.Dispose();
        foreach (var (paint, laying) in Coats)
        {
            paint.Dispose();
            laying?.Dispose();
        }
    }
}

/// <summary>
/// A paint that lies in a square of side 1 around the origin, y up, and goes on beyond it. <paramref name="Laying"/> says how it mixes
/// with the graphic; without it, it covers.
/// </summary>
readonly record struct Coat(SKPaint Paint, SKPaint? Laying = null)
{
    public Coat(SKPaint paint, SKBlendMode mode) : this(paint, new SKPaint { BlendMode = mode }) { }

    public Coat(SKPaint paint, SKBlender blender) : this(paint, new SKPaint { Blender = blender }) { }
}
