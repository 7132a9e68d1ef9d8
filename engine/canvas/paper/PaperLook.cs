using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Something painted on paper, whatever its size.</summary>
interface IPaperDesign
{
    /// <summary>How far it may paint beyond its rectangle.</summary>
    Edges Overhang { get; }

    void Paint(SKCanvas canvas, SKRect area);
}

/// <summary>A design at a size in pixels, so that it is as sharp and as finely grained in every window.</summary>
readonly record struct PaperLook<TDesign>(TDesign Design, int Width, int Height, float PixelsPerUnit) : ILook
    where TDesign : struct, IPaperDesign
{
    public int Left => Whole(Design.Overhang.Left);
    public int Top => Whole(Design.Overhang.Top);
    public SKSizeI Size => new(Left + Width + Whole(Design.Overhang.Right), Top + Height + Whole(Design.Overhang.Bottom));

    public void Paint(SKCanvas canvas)
    {
        canvas.Translate(Left, Top);
        canvas.Scale(PixelsPerUnit);
        Design.Paint(canvas, SKRect.Create(Width / PixelsPerUnit, Height / PixelsPerUnit));
    }

    int Whole(float units) => (int)(units * PixelsPerUnit);
}

static class PaperLook
{
    public static void DrawPaper<TDesign>(this Brush brush, in TDesign design, SKColor tint) where TDesign : struct, IPaperDesign
    {
        var look = new PaperLook<TDesign>(design, brush.ToPixels(brush.Area.Width), brush.ToPixels(brush.Area.Height), brush.PixelsPerUnit);
        if (look is { Width: > 0, Height: > 0 })
            brush.DrawPixels(Stamps.Of(look), -look.Left, -look.Top, tint);
    }
}
