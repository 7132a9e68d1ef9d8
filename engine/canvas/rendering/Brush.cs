using SkiaSharp;

namespace Korvane.Engine;

/// <summary>What a graphic draws with. Its paints are shared, already faded, and good until the next one is asked for.</summary>
public sealed partial class Brush
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    static readonly Dictionary<uint, SKColorFilter> Tints = [];

    readonly SKPaint paint = new();
    SKCanvas target = null!;
    Matrix3x2 placement;

    // Most graphics only copy a picture. The canvas is saved and given a matrix only for those that ask for it.
    int? savedAt;

    internal Brush() { }

    /// <summary>In units, with the origin at the graphic's upper left corner. Whatever is changed on it is undone afterwards.</summary>
    public SKCanvas Canvas
    {
        get
        {
            if (savedAt is null)
            {
                savedAt = target.Save();
                target.SetMatrix(ToSkia(Matrix3x2.CreateScale(PixelsPerUnit) * placement));
            }
            return target;
        }
    }

    /// <summary>The graphic's rectangle.</summary>
    public SKRect Area { get; private set; }

    /// <summary>What its objects, its groups and its own alpha come to.</summary>
    public float Alpha { get; private set; }

    public float PixelsPerUnit { get; private set; }
    public SKBlendMode Blend { get; set; }

    internal Matrix3x2 WorldToPixels { get; private set; }
    internal bool IsUpright => placement is { M12: 0, M21: 0 };

    /// <summary>A paint for shapes and letters of that colour.</summary>
    public SKPaint Fill(SKColor color)
    {
        paint.Reset();
        paint.IsAntialias = true;
        paint.Color = color.WithAlpha((byte)(color.Alpha * Alpha + .5f));
        if (Blend != SKBlendMode.SrcOver)
            paint.BlendMode = Blend;
        return paint;
    }

    /// <summary>A paint for pictures that multiplies them by that colour.</summary>
    public SKPaint Tint(SKColor color)
    {
        Fill(SKColors.White.WithAlpha(color.Alpha)).IsAntialias = !IsUpright;
        if (IsColoured(color))
            paint.ColorFilter = TintFilter(color.WithAlpha(255));
        return paint;
    }

    /// <param name="canvas">With no matrix set.</param>
    internal void Aim(SKCanvas canvas, float pixelsPerUnit, Matrix3x2 worldToPixels = default) =>
        (target, PixelsPerUnit, WorldToPixels) = (canvas, pixelsPerUnit, worldToPixels);

    /// <param name="matrix">From the graphic's drawing space, measured in pixels, to the target's pixels.</param>
    internal void Begin(in Matrix3x2 matrix, SKSize size, float alpha) =>
        (placement, Area, Alpha, Blend, savedAt) = (matrix, SKRect.Create(size), alpha, SKBlendMode.SrcOver, null);

    internal void End()
    {
        if (savedAt is { } count)
            target.RestoreToCount(count);
        savedAt = null;
    }

    internal int ToPixels(float units) => (int)MathF.Round(units * PixelsPerUnit);

    internal static SKMatrix ToSkia(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    static bool IsColoured(SKColor tint) => tint.WithAlpha(255) != SKColors.White;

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
