using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A graphic with its material applied, for as long as neither changes.</summary>
readonly record struct TreatedLook(Graphic Graphic, int State, SKSize Area, SKRectI Pixels, float PixelsPerUnit) : ILook
{
    static readonly Brush Brush = new();

    public SKSizeI Size => Pixels.Size;

    public void Paint(SKCanvas canvas)
    {
        Brush.Aim(canvas, PixelsPerUnit);
        Brush.Begin(Matrix3x2.CreateTranslation(-Pixels.Left, -Pixels.Top), Area, 1);
        Graphic.DrawTreated(Brush);
        Brush.End();
    }
}
