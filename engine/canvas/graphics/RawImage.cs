using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A picture that may be another one every frame: a movie, a capture, a render texture. It does not own it.</summary>
public class RawImage : Graphic
{
    SKImage? lastShown;

    public SKImage? Texture { get; set => Set(ref field, value); }

    /// <summary>Shown instead of <see cref="Texture"/>, always as it was last drawn.</summary>
    public RenderTexture? RenderTexture { get; set => Set(ref field, value); }

    /// <summary>The part that is shown, from 0 to 1 and from the lower left corner.</summary>
    public Vector2 UvOffset { get; set => Set(ref field, value); }

    public Vector2 UvSize { get; set => Set(ref field, value); } = Vector2.One;

    /// <summary>Beyond its edges the picture begins again, instead of drawing out its last pixels.</summary>
    public bool Repeats { get; set => Set(ref field, value); }

    protected internal override bool IsOpaque => Shown?.AlphaType == SKAlphaType.Opaque;

    // Its owner may free the picture before it hands over the next one.
    SKImage? Shown => (RenderTexture?.Image ?? Texture) is { Handle: not 0 } image ? image : null;

    protected internal override SKRect Extent(SKRect area)
    {
        Set(ref lastShown, Shown);
        return lastShown is null ? SKRect.Empty : area;
    }

    protected internal override void Draw(Brush brush)
    {
        if (Shown is not { } texture)
            return;
        var paint = brush.Tint(Color);
        if (UvOffset == Vector2.Zero && UvSize == Vector2.One)
        {
            brush.Canvas.DrawImage(texture, brush.Area, Brush.Smooth, paint);
            return;
        }
        var whole = new Vector2(brush.Area.Width, brush.Area.Height) / UvSize;
        var placement = SKMatrix.CreateScaleTranslation(
            whole.X / texture.Width, whole.Y / texture.Height, -UvOffset.X * whole.X, (UvOffset.Y + UvSize.Y - 1) * whole.Y);
        var beyond = Repeats ? SKShaderTileMode.Repeat : SKShaderTileMode.Clamp;
        using var shader = texture.ToShader(beyond, beyond, Brush.Smooth, placement);
        paint.Shader = shader;
        brush.Canvas.DrawRect(brush.Area, paint);
    }
}
