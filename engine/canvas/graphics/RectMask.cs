using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Shows the children only within the rectangle, whose corners may be round and whose edges may melt away.</summary>
public sealed class RectMask : Mask
{
    static readonly SKShader Ramp = SKShader.CreateLinearGradient(
        new SKPoint(0, 0), new SKPoint(0, 1), [SKColors.Black, SKColors.Transparent], SKShaderTileMode.Clamp);

    static readonly SKRoundRect Rounded = new();

    /// <summary>How far beyond the rectangle things still show, such as shadows and badges.</summary>
    public Edges Margin { get; set => Set(ref field, value); }

    /// <summary>Over what distance each edge fades out.</summary>
    public Edges Fade { get; set => Set(ref field, value); }

    public float Radius { get; set => Set(ref field, value); }

    internal override SKRect Window(SKRect area) => Margin.Around(area);

    internal override void Begin(Brush brush)
    {
        var window = Window(brush.Area);
        if (Radius > 0)
        {
            Rounded.SetRect(window, Radius, Radius);
            brush.Canvas.ClipRoundRect(Rounded, antialias: true);
        }
        else
            brush.Canvas.ClipRect(window, antialias: !brush.IsUpright);
        if (Fade != default)
            brush.Canvas.SaveLayer();
    }

    internal override void End(Brush brush)
    {
        var window = Window(brush.Area);
        Melt(brush, Fade.Top, new SKMatrix(window.Width, 0, window.Left, 0, Fade.Top, window.Top, 0, 0, 1));
        Melt(brush, Fade.Bottom, new SKMatrix(window.Width, 0, window.Left, 0, -Fade.Bottom, window.Bottom, 0, 0, 1));
        Melt(brush, Fade.Left, new SKMatrix(0, Fade.Left, window.Left, window.Height, 0, window.Top, 0, 0, 1));
        Melt(brush, Fade.Right, new SKMatrix(0, -Fade.Right, window.Right, window.Height, 0, window.Top, 0, 0, 1));
    }

    /// <param name="strip">Lays the unit square along an edge, with y pointing inwards.</param>
    static void Melt(Brush brush, float depth, in SKMatrix strip)
    {
        if (depth <= 0)
            return;
        var paint = brush.Fill(SKColors.Black);
        (paint.Shader, paint.BlendMode, paint.IsAntialias) = (Ramp, SKBlendMode.DstOut, false);
        brush.Canvas.Save();
        brush.Canvas.Concat(strip);
        brush.Canvas.DrawRect(0, 0, 1, 1, paint);
        brush.Canvas.Restore();
    }
}
