/*
 * Sizes itself from the number of stars and paints them through a nested Design, whose Paint
 * inverts the formula in Measure so that the stars fill the measured width.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A row of stars as high as its rectangle, the first ones lit.</summary>
public sealed class Stars : Graphic, IHasOwnSize
{
    const float Pitch = 1.05f;
    const float UsualHeight = 18;

    static readonly Edges Reach = new(2);

    [Main] public int Lit { get; set => Set(ref field, value); }
    public int Of { get; set => SetAndMeasure(ref field, value); } = 5;

    /// <summary>
    /// Five stars 18 high measure 93.6 by 18, since 1 + 4 * 1.05 is 5.2. For no stars the sum would
    /// be -.05, so it is held at 0.
    /// </summary>
    public Vector2 Measure(float width) => new Vector2(Math.Max(0, 1 + (Of - 1) * Pitch), 1) * (Rect.Height ?? UsualHeight);

    protected internal override SKRect Extent(SKRect area) => Reach.Around(area);

    protected internal override void Draw(Brush brush) => brush.DrawPaper(new Design(Lit, Of), Color);

    readonly record struct Design(int Lit, int Of) : IPaperDesign
    {
        public Edges Overhang => Reach;

        public void Paint(SKCanvas canvas, SKRect area)
        {
            // In a rectangle narrower than measured the stars shrink: 52 wide and 18 high gives
            // five stars of 10.
            var size = Math.Min(area.Height, area.Width / (1 + (Of - 1) * Pitch));
            for (var i = 0; i < Of; i++)
            {
                using var star = Shapes.Star(new SKPoint(size * (.5f + i * Pitch), area.MidY), size / 2, 5, .45f);
                canvas.Fill(star, i < Lit ? new SKColor(0xF2, 0xB2, 0x3E) : new SKColor(0xDC, 0xC2, 0xA8), .5f, .8f, shadeAcross: .55f);
            }
        }
    }
}
