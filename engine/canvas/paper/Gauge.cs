/*
 * Turns a share from 0 to 1 into a filled length in units, then hands it with both colours to a
 * value-compared design that paints the track and the bar over it.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A bar that fills from the left.</summary>
public sealed class Gauge : Graphic
{
    const float Rim = 1.5f;

    /// <summary>From 0 to 1.</summary>
    [Main] public float Value { get; set => Set(ref field, float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1)); }

    public SKColor Fill { get; set => Set(ref field, value); } = new(0xF2, 0xB2, 0x3E);
    public SKColor Track { get; set => Set(ref field, value); } = new(0x4A, 0x2F, 0x55);

    protected internal override void Draw(Brush brush)
    {
        // Whole pixels only, so that a running bar finds its stamps again.
        var filled = brush.ToPixels((brush.Area.Width - 2 * Rim) * Value) / brush.PixelsPerUnit;
        brush.DrawPaper(new Design(filled, Fill, Track), Color);
    }

    readonly record struct Design(float Filled, SKColor Fill, SKColor Track) : IPaperDesign
    {
        public Edges Overhang => default;

        public void Paint(SKCanvas canvas, SKRect area)
        {
            var inside = SKRect.Inflate(area, -Rim, -Rim);
            using var track = Shapes.Box(area, area.Height);
            using var groove = Shapes.Box(inside, area.Height);
            // Starts one groove height too far left, so the clip shapes the left end and only the
            // bar's right end shows. In a 103 wide area at half, it ends 50 past the rim; at 0 it
            // ends where the groove begins.
            using var bar = Shapes.Box(inside with { Left = inside.Left - inside.Height, Right = inside.Left + Filled }, area.Height);
            canvas.Flat(track, Track);
            // Must follow the track, whose rim lies outside this clip.
            canvas.ClipPath(groove, antialias: true);
            canvas.Fill(bar, Fill, .7f, outline: 0, shadeAcross: 0);
        }
    }
}
