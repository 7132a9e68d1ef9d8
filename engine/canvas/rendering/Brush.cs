using SkiaSharp;

namespace Korvane.Engine;

/// <summary>What a graphic draws with. Its paints are shared, already faded, and good until the next one is asked for.</summary>
public sealed class Brush
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    static readonly SKSamplingOptions Reduced = new(SKFilterMode.Linear, SKMipmapMode.Nearest);
    static readonly Dictionary<uint, SKColorFilter> Tints = [];

    readonly SKPaint paint = new();
    Matrix3x2 matrix;

    internal Brush() { }

    public SKCanvas Canvas { get; internal set; } = null!;

    /// <summary>The graphic's rectangle, with its upper left corner at the origin.</summary>
    public SKRect Area { get; private set; }

    /// <summary>What its objects, its groups and its own alpha come to.</summary>
    public float Alpha { get; private set; }

    public float PixelsPerUnit { get; internal set; }
    public SKBlendMode Blend { get; set; }

    internal Matrix3x2 WorldToPixels { get; set; }
    internal bool IsUpright => matrix is { M12: 0, M21: 0 };
    bool IsUnscaled => matrix is { M11: 1, M22: 1, M12: 0, M21: 0 };
    bool IsOnPixels => IsUnscaled && float.IsInteger(matrix.M31) && float.IsInteger(matrix.M32);

    /// <summary>A paint for shapes and letters of that colour.</summary>
    public SKPaint Fill(SKColor color)
    {
        paint.Reset();
        paint.IsAntialias = true;
        paint.BlendMode = Blend;
        paint.Color = color.WithAlpha((byte)(color.Alpha * Alpha + .5f));
        return paint;
    }

    /// <summary>A paint for pictures that multiplies them by that colour.</summary>
    public SKPaint Tint(SKColor color)
    {
        Fill(SKColors.White.WithAlpha(color.Alpha)).IsAntialias = !IsUpright;
        if (color.WithAlpha(255) is var tint && tint != SKColors.White)
            paint.ColorFilter = TintFilter(tint);
        return paint;
    }

    /// <summary>Stretches a sprite over an area. At rest it comes from a copy of just that many pixels, which is sharp and quick.</summary>
    public void DrawSprite(Sprite sprite, SKRect area, SKColor tint)
    {
        if (sprite.Image is not { } image || area.Width <= 0 || area.Height <= 0)
            return;
        var look = new SpriteLook(sprite, ToPixels(area.Width), ToPixels(area.Height), sprite.Border == default ? 0 : PixelsPerUnit);
        if (sprite.Border == default && (!IsUnscaled || !Stamps.Fits(look.Size)))
            Canvas.DrawImage(image, sprite.Source, area, Reduced, Tint(tint));
        else
            DrawPixels(look.IsWholeImage ? image : Stamps.Of(look), ToPixels(area.Left), ToPixels(area.Top), tint);
    }

    /// <param name="placement">From the graphic's drawing space, measured in pixels, to the target's pixels.</param>
    internal void Begin(in Matrix3x2 placement, SKSize size, float alpha)
    {
        (matrix, Area, Alpha, Blend) = (placement, SKRect.Create(size), alpha, SKBlendMode.SrcOver);
        Canvas.SetMatrix(ToSkia(Matrix3x2.CreateScale(PixelsPerUnit) * matrix));
    }

    internal int ToPixels(float units) => (int)MathF.Round(units * PixelsPerUnit);

    /// <summary>Draws a picture that was made for this display, that many pixels from the origin.</summary>
    internal void DrawPixels(SKImage? image, int left, int top, SKColor tint)
    {
        if (image is null)
            return;
        Canvas.Save();
        Canvas.SetMatrix(ToSkia(matrix));
        Canvas.DrawImage(image, left, top, IsOnPixels ? SKSamplingOptions.Default : Smooth, Tint(tint));
        Canvas.Restore();
    }

    /// <summary>Shows, within the graphic's rectangle, its part of a picture of the whole screen.</summary>
    internal void DrawOverScreen(SKImage image)
    {
        Canvas.Save();
        Canvas.ClipRect(Area);
        Canvas.ResetMatrix();
        Canvas.DrawImage(image, SKRect.Create(Display.PixelWidth, Display.PixelHeight), Smooth, Tint(SKColors.White));
        Canvas.Restore();
    }

    internal static SKMatrix ToSkia(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    static SKColorFilter TintFilter(SKColor color)
    {
        if (Tints.TryGetValue((uint)color, out var filter))
            return filter;
        // Tweens pass through colours that never come again.
        if (Tints.Count >= 512)
        {
            foreach (var old in Tints.Values)
                old.Dispose();
            Tints.Clear();
        }
        return Tints[(uint)color] = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
    }
}
