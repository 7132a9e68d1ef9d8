using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A sprite at a size in pixels. <paramref name="RimScale"/> is the display's pixels per unit, for one with a border.</summary>
readonly record struct SpriteLook(Sprite Sprite, int Width, int Height, float RimScale) : ILook
{
    // Cubic sampling is the crisper one, but too slow for backgrounds.
    const int LargestCubic = 400 * 400;

    public SKSizeI Size => new(Width, Height);
    public bool IsOpaque => Sprite.IsOpaque;
    public SKSizeI KeepsAlive => Sprite.Source.Size;

    public void Paint(SKCanvas canvas)
    {
        // A part of an atlas is cut out first, so that its neighbours do not bleed in.
        var part = (Sprite.IsWholeImage ? null : Sprite.Image!.Subset(Sprite.Source)) ?? Sprite.Image!;
        if (RimScale > 0)
            PaintNineSlices(canvas, part);
        else
            PaintScaled(canvas, part);
        if (part != Sprite.Image)
            part.Dispose();
    }

    void PaintScaled(SKCanvas canvas, SKImage image)
    {
        var half = new SKSizeI(image.Width / (image.Width > Width * 2 ? 2 : 1), image.Height / (image.Height > Height * 2 ? 2 : 1));
        if (half == image.Info.Size)
        {
            var isCubic = Width * Height <= LargestCubic && image.Width < Width * 1.5f;
            if (!isCubic || !CubicScaling.TryFill(canvas, image))
                canvas.DrawImage(image, SKRect.Create(Size), Brush.Smooth);
            return;
        }
        using var halved = Surfaces.Redraw(image, half, IsOpaque);
        PaintScaled(canvas, halved);
    }

    void PaintNineSlices(SKCanvas canvas, SKImage image)
    {
        var scale = RimScale / Sprite.PixelsPerUnit;
        var middle = SKRectI.Round(Sprite.Border.Inside(SKRect.Create(image.Width, image.Height)));
        canvas.Scale(scale);
        canvas.DrawImageNinePatch(image, middle, SKRect.Create(Width / scale, Height / scale), SKFilterMode.Linear, null);
    }
}
