/*
 * Paints one surface in layers from back to front: ring or shadow, body and edge, inner line,
 * turned corner, tick. Paint gets its contours from Trace, which follows Cut and an inset, and
 * draws them with the extensions in Marks. Tabs take a path of their own through PaintTab.
 * Overhang tells PaperLook how much room to leave around the area, so it has to grow with anything
 * painted further out.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>How a <see cref="Surface"/> is painted: shadow, fill, outline, inner line, and what its cut adds.</summary>
readonly record struct SurfaceDesign(
    Cut Cut, SKColor Fill, float Radius, float Shadow, bool Lined, SKColor? Inner, SKColor? Outline, float OutlineWidth, SKColor? Ring)
    : IPaperDesign
{
    const float TailLength = 32;

    static readonly SKColor ClosedTab = new(0xEF, 0xC9, 0x8F), TabBar = new(0x2B, 0x6A, 0x74);
    static readonly SKColor BackOfRed = new(0xF0, 0x8A, 0x72), BackOfPaper = new(0xD9, 0xA2, 0x5E);

    public Edges Overhang
    {
        get
        {
            // The order counts: a ring replaces the shadow, and tabs cast a fixed one whatever
            // Shadow says. A lifted shadow drops by 4, hence 9 above and 17 below where the sides
            // have 13.
            var edges = Ring is not null ? new Edges(17, 15, 7, 7)
                : Cut is Cut.Tab or Cut.OpenTab ? new Edges(10)
                : Shadow <= 0 || Cut == Cut.Flat ? new Edges(Math.Max(3, OutlineWidth / 2 + 1))
                : IsLifted ? new Edges(13, 9, 13, 17)
                : new Edges(8, 6, 8, 10);
            return Cut == Cut.Speech ? edges with { Left = TailLength + 3 } : edges;
        }
    }

    bool IsLifted => Shadow >= .4f;
    bool IsFolded => Cut is Cut.FoldLeft or Cut.FoldRight;

    public void Paint(SKCanvas canvas, SKRect area)
    {
        if (Cut is Cut.Tab or Cut.OpenTab)
        {
            // PaintTab reads Fill, Inner and Radius, but not Ring, Lined, Outline or Shadow.
            PaintTab(canvas, area);
            return;
        }
        using var shape = Trace(area, inset: 0);
        if (Ring is { } ring)
        {
            // Painted first and 4 units larger, so that the body covers all but a rim of it.
            using var around = Trace(area, inset: -4);
            canvas.Fill(around, ring, .3f, 1.2f);
        }
        else if (Shadow > 0 && Cut is not (Cut.Spark or Cut.Flat))
            canvas.Shadow(shape, IsLifted ? 4 : 2, IsLifted ? 5 : 3, Shadow);

        PaintBody(canvas, area, shape);
        if (Lined)
        {
            using var inner = Trace(area, inset: Cut == Cut.Round ? 6 : 5);
            canvas.Line(inner, Inner ?? Pigment.Mix(Pigment.Line(Fill), Fill, .5f), 1.5f, .9f);
        }
        if (IsFolded)
            PaintTurnedCorner(canvas, area);
        if (Ring is { } tick)
            PaintTick(canvas, tick);
    }

    static float FoldOf(SKRect area) => Math.Min(24, area.Height * .34f);

    SKPath Trace(SKRect outer, float inset)
    {
        // A positive inset shrinks the contour and a negative one grows it. The radius follows by
        // .8 of the inset: 14 becomes 10 at an inset of 5, and 17.2 at -4. The fold is taken from
        // the outer rectangle, so that it keeps its size at any inset.
        var area = SKRect.Inflate(outer, -inset, -inset);
        var tighter = inset * .8f;
        return Cut switch
        {
            Cut.FoldLeft or Cut.FoldRight => Shapes.Folded(area, 16 - tighter, FoldOf(outer), Cut == Cut.FoldRight),
            Cut.Round => Shapes.Oval(area),
            Cut.Spark => Shapes.Star(new(area.MidX, area.MidY), Math.Min(area.Width, area.Height) / 2, 4, .35f),
            Cut.Slip => Shapes.Polygon(
                new(area.Left, area.MidY), new(area.Left + 12, area.Top), new(area.Right, area.Top),
                new(area.Right, area.Bottom), new(area.Left + 12, area.Bottom)),
            Cut.Speech when inset == 0 => TraceSpeech(area),
            _ => Shapes.Box(area, inset > 0 ? Math.Max(3, Radius - tighter) : Radius - tighter),
        };
    }

    SKPath TraceSpeech(SKRect area)
    {
        var root = area.Top + Math.Min(area.Height * .45f, 48);
        using var box = Shapes.Box(area, Radius);
        // The tail's base lies 4 units inside the box, so that the union joins them without a gap.
        // Only the contour at inset 0 has a tail; ring and inner line follow the plain box.
        using var tail = Shapes.Polygon(
            new(area.Left + 4, root - 14), new(area.Left - TailLength, root - 18), new(area.Left + 4, root + 16));
        return box.Op(tail, SKPathOp.Union);
    }

    void PaintBody(SKCanvas canvas, SKRect area, SKPath shape)
    {
        if (Cut == Cut.Flat)
            canvas.Flat(shape, Fill);
        else
            canvas.Fill(shape, Fill, Cut == Cut.Well ? .25f : .42f, outline: 0);

        // Fill is given no outline above because the edge is chosen here. An Outline counts even
        // for Flat or within a ring; without one, neither of these gets an edge unless the cut is
        // Dashed.
        if (Cut == Cut.Dashed)
            PaintDashes(canvas, area);
        else if (Outline is { } outline)
            canvas.Line(shape, outline, OutlineWidth);
        else if (Cut == Cut.Well && Ring is null)
            canvas.Line(shape, Pigment.Mix(Pigment.Line(Fill), Fill, .45f), 1.6f, .9f);
        else if (Cut != Cut.Flat && Ring is null)
            canvas.Line(shape, Pigment.Line(Fill), Marks.OutlineWidth * (Math.Min(area.Width, area.Height) < 24 ? .8f : 1.08f));
    }

    void PaintDashes(SKCanvas canvas, SKRect area)
    {
        using var line = Trace(area, inset: 2);
        using var measure = new SKPathMeasure(line);
        // A whole number of dashes, so that no stump shows where the line closes.
        var step = measure.Length / Math.Max(1, MathF.Round(measure.Length / 12));
        using var dashes = SKPathEffect.CreateDash([step * .58f, step * .42f], 0);
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = OutlineWidth, PathEffect = dashes };
        paint.Color = Outline ?? Pigment.Line(Fill);
        canvas.DrawPath(line, paint);
    }

    void PaintTurnedCorner(SKCanvas canvas, SKRect area)
    {
        var fold = FoldOf(area);
        var (x, inwards) = Cut == Cut.FoldLeft ? (area.Left, fold) : (area.Right, -fold);
        // The flap begins at the two ends of the slanted cut in Shapes.Folded, so both must use
        // the same fold. Its tip lies .86 of the fold in from both edges, and the two curves
        // mirror each other across the diagonal.
        using var flap = Shapes.Build(path =>
        {
            var tip = new SKPoint(x + inwards * .86f, area.Bottom - fold * .86f);
            path.MoveTo(x, area.Bottom - fold);
            path.LineTo(x + inwards, area.Bottom);
            path.CubicTo(x + inwards * .95f, area.Bottom - fold * .32f, tip.X + inwards * .23f, tip.Y + fold * .23f, tip.X, tip.Y);
            path.CubicTo(tip.X - inwards * .23f, tip.Y - fold * .23f, x + inwards * .32f, area.Bottom - fold * .95f, x, area.Bottom - fold);
            path.Close();
        });
        canvas.Fill(flap, Cut == Cut.FoldRight && Fill.Green < 100 ? BackOfRed : Pigment.Mix(Fill, BackOfPaper, .55f), .6f, 1);
    }

    // A tab stands on the upper edge of its page. The open one paints over that edge, so that both are one piece of paper.
    void PaintTab(SKCanvas canvas, SKRect area)
    {
        var isOpen = Cut == Cut.OpenTab;
        var fill = Fill.Alpha > 0 ? Fill : isOpen ? Pigment.Paper : ClosedTab;
        // Reaches 20 below the area, so that the lower corners and edge fall outside the clip.
        using var shape = Shapes.Box(area with { Bottom = area.Bottom + 20 }, Radius);
        canvas.Save();
        canvas.ClipRect(SKRect.Inflate(area, 10, 10) with { Bottom = area.Bottom + (isOpen ? 1.4f : -1.2f) });
        if (isOpen)
            canvas.Flat(shape, fill);
        else
        {
            canvas.Shadow(shape, 2, 4, .35f);
            canvas.Fill(shape, fill, .5f, outline: 0, shadeAcross: 0);
        }
        canvas.Line(shape, Pigment.Line(fill), 2.8f);
        canvas.Restore();
        if (!isOpen)
            return;
        // Painted after Restore, since it reaches below the clip. The inset of 1.4 is half the
        // line's width of 2.8, so the side lines stay visible.
        using var seam = Shapes.Box(new SKRect(area.Left + 1.4f, area.Bottom - 6, area.Right - 1.4f, area.Bottom + 9), 0);
        using var bar = Shapes.Box(SKRect.Create(area.Left + 20, area.Top + 7, area.Width - 40, 4), 2);
        canvas.Flat(seam, fill);
        canvas.Flat(bar, Inner ?? TabBar);
    }

    static void PaintTick(SKCanvas canvas, SKColor color)
    {
        // Centred on (3, 3) whatever the area's size, so it sticks out at the upper left; this is
        // why Overhang leaves more room there for a ring.
        using var seal = Shapes.Oval(SKRect.Create(-10, -10, 26, 26));
        using var tick = Shapes.Stroke(new(-3, 3), new(1, 7.6f), new(9, -1.6f));
        canvas.Shadow(seal, 2, 2, .42f);
        canvas.Fill(seal, color, .4f, outline: 0);
        canvas.Line(seal, Pigment.Paper, 2.4f);
        canvas.Line(tick, SKColors.White, 2.6f);
    }
}
