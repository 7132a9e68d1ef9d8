using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The three marks that everything on paper is made of.</summary>
static class Marks
{
    public const float OutlineWidth = 2.6f;

    static readonly SKColor Plum = new(0x24, 0x16, 0x40);

    /// <summary>A grainy fill with an outline in its own deeper tone; <paramref name="outline"/> is a share of the usual width.</summary>
    public static void Fill(this SKCanvas canvas, SKPath shape, SKColor color, float depth, float outline, float shadeAcross = .2f)
    {
        var toPixels = canvas.TotalMatrix;
        var box = SKRectI.Ceiling(toPixels.MapRect(shape.Bounds), outwards: true);
        if (color.Alpha == 0 || box.Width <= 0 || box.Height <= 0)
            return;
        using var wash = Grain.Wash(box.Size, color, depth, new Vector2(shadeAcross, .9f));
        using var paint = new SKPaint { Color = color };
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        canvas.ResetMatrix();
        canvas.DrawImage(wash, box.Left, box.Top, SKSamplingOptions.Default, paint);
        canvas.Restore();
        if (outline > 0)
            canvas.Line(shape, Pigment.Line(color), OutlineWidth * outline);
    }

    public static void Line(this SKCanvas canvas, SKPath shape, SKColor color, float width, float alpha = 1)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, IsStroke = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
            Color = color.WithAlpha((byte)(color.Alpha * alpha)),
        };
        canvas.DrawPath(shape, paint);
    }

    public static void Shadow(this SKCanvas canvas, SKPath shape, float drop, float blur, float strength)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        var color = Plum.WithAlpha((byte)(Math.Min(strength, 1) * 255));
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = filter, Color = color };
        canvas.Save();
        canvas.Translate(0, drop);
        // Of a box, Skia blurs only a corner; of any other path the whole area, which takes fifty times as long.
        using var box = shape.GetRoundRect();
        if (box is null)
            canvas.DrawPath(shape, paint);
        else
            canvas.DrawRoundRect(box, paint);
        canvas.Restore();
    }

    public static void Flat(this SKCanvas canvas, SKPath shape, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawPath(shape, paint);
    }
}
