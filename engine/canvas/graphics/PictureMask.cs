using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Shows the children only as far as a picture, stretched over the rectangle, is opaque.</summary>
public sealed class PictureMask : Mask
{
    [Main] public Sprite? Sprite { get; set => Set(ref field, value); }

    internal override void Begin(Brush brush)
    {
        brush.Canvas.ClipRect(brush.Area);
        if (Sprite is not null)
            brush.Canvas.SaveLayer();
    }

    internal override void End(Brush brush)
    {
        if (Sprite is null)
            return;
        brush.Blend = SKBlendMode.DstIn;
        brush.DrawSprite(Sprite, brush.Area, SKColors.White);
    }
}
