using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A sprite stretched over the rectangle; one with a border keeps its rim.</summary>
public class Image : Graphic, IHasOwnSize
{
    public Image() => TakesInput = true;

    [Main] public Sprite? Sprite { get; set => SetAndMeasure(ref field, value); }

    /// <summary>Without a sprite it is a block of its colour, instead of nothing.</summary>
    public bool Solid { get; set => Set(ref field, value); }

    /// <summary>Fits the sprite in without distorting it.</summary>
    public bool KeepAspect { get; set => Set(ref field, value); }

    /// <summary>Fills the rectangle without distorting the sprite, and cuts off the rest.</summary>
    public bool Crop { get; set => Set(ref field, value); }

    /// <summary>Where no size is given it takes the sprite's own, instead of its parent's.</summary>
    public bool Native { get; set => SetAndMeasure(ref field, value); }

    /// <summary>How it mixes with what lies behind; lights use <c>Screen</c> or <c>Plus</c>.</summary>
    public SKBlendMode Blend { get; set => Set(ref field, value); } = SKBlendMode.SrcOver;

    /// <summary>The share of its width that is shown, from the left.</summary>
    public float FillAmount { get; set => Set(ref field, Math.Clamp(value, 0, 1)); } = 1;

    protected internal override bool IsOpaque => FillAmount == 1 && !KeepAspect && Blend == SKBlendMode.SrcOver
        && (Sprite?.IsOpaque ?? Solid);

    public void SetNativeSize() => Rect.Size = Sprite?.Size ?? Vector2.Zero;

    public Vector2 Measure(float width) => Native ? Sprite?.Size ?? Vector2.Zero : Vector2.NaN;

    protected internal override SKRect Extent(SKRect area) => (Sprite is not null || Solid) && FillAmount > 0 ? area : SKRect.Empty;

    protected internal override void Draw(Brush brush)
    {
        var area = Sprite is not null && (KeepAspect || Crop) ? Sprite.FittedTo(brush.Area, Crop) : brush.Area;
        if (Crop)
            brush.Canvas.ClipRect(brush.Area);
        if (FillAmount < 1)
            brush.Canvas.ClipRect(area with { Right = area.Left + area.Width * FillAmount });
        brush.Blend = Blend;
        if (Sprite is null)
            brush.Canvas.DrawRect(area, brush.Fill(Color));
        else
            brush.DrawSprite(Sprite, area, Color);
    }
}
