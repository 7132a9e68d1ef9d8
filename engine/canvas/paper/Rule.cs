/*
 * Hands its kind and colour to a nested Design, which DrawPaper has painted at the brush's pixel
 * size, while Color only tints the finished picture.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A pencil line under a heading, or dots between a name and its value.</summary>
public sealed class Rule : Graphic, IHasOwnSize
{
    /// <summary>
    /// Shared by Extent and Overhang, which have to agree; the first dot, centred on the left edge,
    /// already sticks out by 1.15 units.
    /// </summary>
    static readonly Edges Reach = new(2, 3);

    public bool Dots { get; set => Set(ref field, value); }

    /// <summary>Its colour, where it is not the usual pencil's.</summary>
    public SKColor? Fill { get; set => Set(ref field, value); }

    public Vector2 Measure(float width) => new(float.NaN, 4);

    protected internal override SKRect Extent(SKRect area) => Reach.Around(area);

    protected internal override void Draw(Brush brush) =>
        brush.DrawPaper(new Design(Dots, Fill ?? (Dots ? new SKColor(0xB9, 0x8F, 0x7C) : new SKColor(0xC8, 0x9A, 0x6A))), Color);

    readonly record struct Design(bool Dots, SKColor Color) : IPaperDesign
    {
        public Edges Overhang => Reach;

        public void Paint(SKCanvas canvas, SKRect area)
        {
            using var path = new SKPathBuilder();
            Trace(path, area);
            using var shape = path.Detach();
            if (Dots)
                canvas.Flat(shape, Color);
            else
                canvas.Line(shape, Color, 2, .85f);
        }

        void Trace(SKPathBuilder path, SKRect area)
        {
            if (Dots)
            {
                // A width of 20 gets three dots, at 0, 7 and 14.
                for (var x = area.Left; x < area.Right; x += 7)
                    path.AddCircle(x, area.MidY + 2, 1.15f);
                return;
            }
            path.MoveTo(area.Left, area.Top);
            // Here .45 of the width is a position only because PaperLook hands over an area that
            // starts at 0. The curve dips about 1.4 units and ends .6 above its start.
            path.QuadTo(area.Width * .45f, area.Top + 3, area.Right, area.Top - .6f);
        }
    }
}
