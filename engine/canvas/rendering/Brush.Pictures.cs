using SkiaSharp;

namespace Korvane.Engine;

public sealed partial class Brush
{
    static readonly SKSamplingOptions Reduced = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>From pixels of the drawing space to those of the target, with whatever the graphic has done to the canvas.</summary>
    Matrix3x2 Placement
    {
        get
        {
            if (savedAt is null)
                return placement;
            var m = target.TotalMatrix;
            return Matrix3x2.CreateScale(1 / PixelsPerUnit) * new Matrix3x2(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX, m.TransY);
        }
    }

    /// <summary>
    /// Stretches a sprite over an area; this is the quick way to draw one, also after turning or scaling the canvas. At rest it comes
    /// from a copy of just that many pixels.
    /// </summary>
    public void DrawSprite(Sprite sprite, SKRect area, SKColor tint)
    {
        if (sprite.Image is not { } image || area.Width <= 0 || area.Height <= 0)
            return;
        var (matrix, source, hasRim) = (Placement, sprite.Source, sprite.Border != default);
        var look = new SpriteLook(sprite, ToPixels(area.Width), ToPixels(area.Height), hasRim ? PixelsPerUnit : 0);
        if (!hasRim && (!IsUnscaled(matrix) || !Stamps.Fits(look.Size)))
        {
            if (ReducedForTurning(sprite, area, matrix) is { } reduced)
                (image, source) = (reduced, SKRectI.Create(reduced.Width, reduced.Height));
            DrawPart(image, source, area, tint);
            return;
        }
        var corner = Matrix3x2.CreateTranslation(ToPixels(area.Left), ToPixels(area.Top));
        if ((!hasRim && source.Size == look.Size && sprite.IsWholeImage ? image : Stamps.Of(look)) is { } stamp)
            Draw(stamp, null, corner * matrix, tint);
    }

    /// <summary>Stretches a part of a picture over an area, sampling it anew: for what moves.</summary>
    internal void DrawPart(SKImage image, SKRectI part, SKRect area, SKColor tint)
    {
        var stretch = new Matrix3x2(area.Width / part.Width, 0, 0, area.Height / part.Height, area.Left, area.Top);
        Draw(image, part, stretch * PixelsPerUnit * Placement, tint);
    }

    /// <summary>Draws a picture that was made for this display, that many pixels from the origin.</summary>
    internal void DrawPixels(SKImage? image, int left, int top, SKColor tint)
    {
        if (image is not null)
            Draw(image, null, Matrix3x2.CreateTranslation(left, top) * Placement, tint);
    }

    /// <summary>Shows, within the graphic's rectangle, its part of a picture of the whole screen.</summary>
    internal void DrawOverScreen(SKImage image)
    {
        Canvas.ClipRect(Area);
        Draw(image, null, Matrix3x2.CreateScale(Display.PixelSize / new Vector2(image.Width, image.Height)), SKColors.White);
    }

    /// <summary>A copy that is small enough for <see cref="Warp"/>, of a turned sprite at less than half its size.</summary>
    SKImage? ReducedForTurning(Sprite sprite, SKRect area, in Matrix3x2 matrix)
    {
        if (Renderer.Gpu is not null || matrix is { M12: 0, M21: 0 })
            return null;
        var shownWidth = Math.Max(8, area.Width * PixelsPerUnit * float.Hypot(matrix.M11, matrix.M12));
        var halvings = (int)MathF.Log2(sprite.Source.Width / shownWidth);
        var size = sprite.Source.Size;
        return halvings > 0 ? Stamps.Of(new SpriteLook(sprite, size.Width >> halvings, size.Height >> halvings, RimScale: 0)) : null;
    }

    static bool IsUnscaled(in Matrix3x2 m) => m is { M12: 0, M21: 0 } && Math.Abs(m.M11 - 1) + Math.Abs(m.M22 - 1) < 1e-5f;

    void Draw(SKImage image, SKRectI? part, in Matrix3x2 toTarget, SKColor tint)
    {
        var tinted = tint == SKColors.White && Alpha == 1 && Blend == SKBlendMode.SrcOver ? null : Tint(tint);
        var corner = Vector2.Round(toTarget.Translation);
        var isCopy = part is null && IsUnscaled(toTarget) && Vector2.DistanceSquared(corner, toTarget.Translation) < 1e-4f;
        if (isCopy && savedAt is null)
        {
            DrawCopy(image, corner, tint, tinted);
            return;
        }
        target.Save();
        target.ResetMatrix();
        if (isCopy)
            DrawCopy(image, corner, tint, tinted);
        else
            DrawSampled(image, part ?? SKRectI.Create(image.Width, image.Height), toTarget, tint, tinted);
        target.Restore();
    }

    void DrawCopy(SKImage image, Vector2 corner, SKColor tint, SKPaint? tinted)
    {
        var whole = SKRectI.Create(image.Width, image.Height);
        if (!IsColoured(tint) || !Warp.TryDraw(target, image, whole, Matrix3x2.CreateTranslation(corner), tint, tinted))
            target.DrawImage(image, corner.X, corner.Y, SKSamplingOptions.Default, tinted);
    }

    void DrawSampled(SKImage image, SKRectI part, in Matrix3x2 toTarget, SKColor tint, SKPaint? tinted)
    {
        // Skia is quick only with pictures that are upright, have their own colours and are simply laid over what is there.
        var isTurned = toTarget is not { M12: 0, M21: 0 };
        tinted?.IsAntialias = false;
        if ((isTurned || IsColoured(tint) || Blend is SKBlendMode.Screen or SKBlendMode.Plus)
            && Warp.TryDraw(target, image, part, toTarget, tint, tinted))
            return;
        if (isTurned)
            (tinted ??= Tint(SKColors.White)).IsAntialias = true;
        var isMuchReduced = Math.Abs(toTarget.GetDeterminant()) < .2f;
        target.SetMatrix(ToSkia(toTarget));
        target.DrawImage(image, part, SKRect.Create(part.Width, part.Height), isMuchReduced ? Reduced : Smooth, tinted);
    }
}
