/*
 * Builds garment outlines and paints the trimmings and cloth patterns laid on them. `Cut` gives
 * the silhouette and `Hem` a line parallel to its lower edge, so both need the same hem height,
 * width and sag. `Weave` covers the bounding box of its area and does not clip, so the garment
 * methods call it inside `brush.Within`. The remaining helpers place small details, either at a
 * given point or around the current origin.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    /// <summary>Garment from neck to hem. `flare` 0 = straight, 1 = bell.</summary>
    SKPath Cut(float hemY, float hemWidth, float flare, float sag = 10)
    {
        // The neck has the smaller y, so `len` is positive for a hem below it, and the fractions
        // of `len` used below run down the body.
        float neck = NeckY,
            len = hemY - neck;
        // Points go down the right side and end at the centre of the hem. At 70% of the length,
        // the width has covered .35 + flare * .35 of the way from waist to hem: flare .3 gives
        // .455, so a hem 58 wider than the waist is about 26 wider there. A negative sag lifts the
        // middle of the hem above its corners.
        return Shape.Mirrored(
            (0, neck - 6), (40, neck - 2), (look.Shoulder, neck + 26), (look.Shoulder + 6, neck + 62), (look.Waist, neck + len * .45),
            (look.Waist + (hemWidth - look.Waist) * (.35 + flare * .35), neck + len * .7), (hemWidth, hemY, 1),
            (hemWidth * .5, hemY + sag), (0, hemY + sag + 2));
    }

    /// <summary>
    /// This repeats the lower edge of `Cut`, raised by `up`. It runs 6 past each corner so that
    /// clipping to the garment trims the ends flush with its sides.
    /// </summary>
    static SKPath Hem(float hemY, float hemWidth, float up, float sag = 10) =>
        Shape.Open(
            (-hemWidth - 6, hemY - up), (-hemWidth * .5, hemY + sag - up), (0, hemY + sag + 2 - up), (hemWidth * .5, hemY + sag - up),
            (hemWidth + 6, hemY - up));

    /// <summary>
    /// Each x is where a fold meets `y1`; higher up the fold lies closer to the centre. For x = -90
    /// it passes through -49.5, -72 and -90. An empty list draws nothing.
    /// </summary>
    void Folds(SKColor colour, float y0, float y1, params float[] xs)
    {
        foreach (var x in xs)
            brush.Line(Shape.Open((x * .55, y0), (x * .8, (y0 + y1) / 2), (x, y1)), Contour(colour), 3.6f, .5f);
    }

    void Button(float x, float y, SKColor colour, float radius = 7) => brush.Fill(Shape.Oval(x, y, radius, radius), colour, 1, .7f);

    void Ribbon(float x, float y, SKColor colour, float scale)
    {
        // The tails come first, then the loops, then the knot that hides where they meet. The tilt
        // and scale act around the knot, so x and y give its centre.
        using (brush.At(x, y, 6, scale))
        {
            brush.Fill(Shape.Closed((-4, 4), (-26, 62, 1), (-12, 58, 1), (0, 70, 1), (6, 6)), colour);
            brush.Fill(Shape.Closed((2, 4), (24, 56, 1), (32, 44, 1), (46, 46, 1), (10, 0)), colour);
            brush.Fill(Shape.Closed((0, 0), (-30, -26), (-50, -8), (-40, 18)), colour);
            brush.Fill(Shape.Closed((0, 0), (30, -26), (50, -8), (40, 18)), colour);
            brush.Fill(Shape.Oval(0, 0, 11, 12), colour);
        }
    }

    void Fish(float size, SKColor colour)
    {
        // The fish is drawn at size 24 and scaled from there, so size 26 enlarges it by about
        // 1.08. Its head points left.
        using (brush.At(0, 2, scale: size / 24))
        {
            brush.Fill(Shape.Closed((-20, 0), (-4, -11), (16, -3), (27, -12, 1), (24, 0), (28, 11, 1), (15, 4), (-4, 11)), colour, 1, .6f);
            brush.Fill(Shape.Oval(-11, -2, 2, 2), Plum, 0, 0);
        }
    }

    /// <summary>Cloth pattern, painted by a slightly unsteady hand.</summary>
    void Weave(SKPath area, SKColor colour)
    {
        var bounds = area.Bounds;
        using var paint = brush.Paint(colour, bounds, .5f);
        paint.StrokeCap = SKStrokeCap.Round;
        // The fixed seed restarts the same sequence on each call, so a figure keeps its pattern
        // when it is painted again. Adding, removing or reordering `Jitter` calls in a case shifts
        // the marks after that point.
        var random = new Random(5);
        // The result runs from -2 up to just under 2.
        float Jitter() => (random.NextSingle() - .5f) * 4;
        // A cloth without a case leaves the garment plain. The paint starts as a fill, so the line
        // patterns have to set `IsStroke` themselves.
        switch (look.Cloth)
        {
            case Cloth.Stripes:
                paint.IsStroke = true;
                paint.StrokeWidth = 12;
                for (float y = bounds.Top + 20; y < bounds.Bottom + 20; y += 31)
                    brush.Canvas.DrawPath(
                        Shape.Open((bounds.Left, y + Jitter()), (bounds.MidX, y + 9 + Jitter()), (bounds.Right, y + Jitter())),
                        paint);
                break;
            case Cloth.Dots:
                // Odd rows start 20 further right, half the spacing of 40, which sets the dots in
                // a brick pattern.
                for (int j = 0; bounds.Top + j * 27 < bounds.Bottom; j++)
                for (float x = bounds.Left + (j % 2) * 20; x < bounds.Right; x += 40)
                    brush.Canvas.DrawOval(x + Jitter(), bounds.Top + j * 27 + Jitter(), 6.5f, 5.5f, paint);
                break;
            case Cloth.Checks:
                paint.IsStroke = true;
                paint.StrokeWidth = 9;
                for (float y = bounds.Top; y < bounds.Bottom; y += 34)
                    brush.Canvas.DrawLine(bounds.Left, y + Jitter(), bounds.Right, y + Jitter(), paint);
                for (float x = bounds.Left; x < bounds.Right; x += 34)
                    brush.Canvas.DrawLine(x + Jitter(), bounds.Top, x + Jitter(), bounds.Bottom, paint);
                break;
            case Cloth.Waves:
                paint.IsStroke = true;
                paint.StrokeWidth = 4;
                // Each scale is two upper arcs, of radius 20 and 11, sharing a centre. The arcs
                // rise above their row's y, so the rows continue 30 past the bottom to leave no
                // bare strip, and the columns run 23 past the right edge for the shifted rows.
                for (int j = 0; bounds.Top + j * 17 < bounds.Bottom + 30; j++)
                for (float x = bounds.Left + (j % 2) * 23; x < bounds.Right + 23; x += 46)
                for (int ring = 0; ring < 2; ring++)
                    brush.Canvas.DrawArc(
                        new SKRect(
                            x - 20 + ring * 9,
                            bounds.Top + j * 17 - 18 + ring * 9,
                            x + 20 - ring * 9,
                            bounds.Top + j * 17 + 22 - ring * 9),
                        190, 160, false, paint);
                break;
            case Cloth.Stars:
                // Rows alternate by 27, half the spacing of 54, and the last jitter times 9 turns
                // each star by up to 18 degrees either way.
                for (int j = 0; bounds.Top + j * 36 < bounds.Bottom; j++)
                for (float x = bounds.Left + (j % 2) * 27; x < bounds.Right; x += 54)
                    using (brush.At(x + Jitter(), bounds.Top + j * 36 + Jitter(), Jitter() * 9))
                        brush.Canvas.DrawPath(Shape.Star(7.5f), paint);
                break;
        }
    }
}
