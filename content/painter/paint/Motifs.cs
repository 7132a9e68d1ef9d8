/*
 * Adds small drawing helpers to Gouache, built from Shape outlines and the brush's own strokes,
 * fills and glows. Helpers with an origin of their own draw around (0, 0) inside a using of
 * brush.At, which carries place, turn and scale. Later strokes cover earlier ones, so the order of
 * calls in a helper is its order of layers.
 */
namespace Korvane.Painter;

/// <summary>Small marks that people, things and places share.</summary>
static class Motifs
{
    /// <summary>
    /// Multiplying an x by these gives the left and the right copy of a thing that is mirrored on x
    /// = 0.
    /// </summary>
    public static readonly int[] Sides = [-1, 1];

    extension(Gouache brush)
    {
        public void Dot(float x, float y, float radius, SKColor colour) => brush.Flat(Shape.Circle(x, y, radius), colour);

        public void Disc(float x, float y, float radius, SKColor colour) => brush.Fill(Shape.Circle(x, y, radius), colour);

        public void Ink(SKColor colour, float width, params Knot[] knots) =>
            brush.Line(Shape.Open(knots), colour, width, 1, Gouache.Unbroken);

        public void Shine(params Knot[] knots) => brush.Line(Shape.Open(knots), Hex("#FFFBEA"), 5, .9f, Gouache.Unbroken);

        /// <summary>A band with round ends: poles, handles, legs.</summary>
        public void Rod(SKColor colour, float width, params Knot[] knots) =>
            brush.Band(Shape.Open(knots), colour, width, 1, .6f, SKStrokeCap.Round);

        public void Star(float x, float y, float radius, SKColor colour, int points = 5)
        {
            // Shape.Star is built around (0, 0), so the brush moves instead. Four points get inner
            // corners closer to the middle, which makes thinner rays.
            using (brush.At(x, y))
                brush.Fill(Shape.Star(radius, points, points == 4 ? .38f : .48f), colour, .5f, .6f);
        }

        /// <summary>A quaver.</summary>
        public void Note(float x, float y, float scale, SKColor colour)
        {
            using (brush.At(x, y, 8, scale))
            {
                brush.Flat(Shape.Oval(-5, 11, 8, 6.5f), colour);
                // The third number marks a corner and is no coordinate: the stem turns sharply at
                // (1, −16), and the flag then leaves it in a soft curve.
                brush.Ink(colour, 4.4f, (1, 10, 1), (1, -16, 1), (11, -9), (12, -1));
            }
        }

        /// <summary>Many small bumps with one contour: curls, beards, smoke, tree tops.</summary>
        public void Puffs(SKColor colour, params (float X, float Y, float Radius)[] puffs)
        {
            // All contours go down before the first fill, so the fills cover every line that runs
            // inside a neighbouring bump and only the outline of the group stays. In a single
            // loop, later contours would cross earlier bumps. The width is doubled because the
            // inner half of each line lies under its own bump.
            foreach (var (x, y, radius) in puffs)
                brush.Line(Shape.Oval(x, y, radius, radius * .95f), Contour(colour), brush.LineWidth * 2);
            foreach (var (x, y, radius) in puffs)
                brush.Fill(Shape.Oval(x, y, radius, radius * .95f), colour, .85f, 0);
        }

        /// <summary>The shadow that a thing throws on the ground.</summary>
        public void Ground(float x, float y, float radiusX, float radiusY, float alpha = .5f)
        {
            using (brush.At(x, y))
            {
                // Glow knows one radius only, so squeezing y makes the ellipse: 60 by 15 gives a
                // scale of .25. radiusX must not be zero.
                brush.Canvas.Scale(1, radiusY / radiusX);
                brush.Glow(0, 0, radiusX, Hex("#2A1740"), alpha, SKBlendMode.SrcOver);
                brush.Glow(0, 0, radiusX * .75f, Hex("#2A1740"), alpha, SKBlendMode.SrcOver);
            }
        }

        /// <summary>Pale rays around a point, as behind every portrait.</summary>
        public void Rays(float x, float y, float reach, SKColor ground, int count = 10)
        {
            // Each ray is a triangle with its tip at the point: ten rays stand 36° apart. The half
            // width at the far end is 1.2 × reach / count, 12 for a reach of 100, so more rays are
            // also thinner and gaps stay between them.
            for (int i = 0; i < count; i++)
                using (brush.At(x, y, i * 360f / count))
                    brush.Flat(
                        Shape.Polygon((0, 0), (-reach * 1.2 / count, -reach), (reach * 1.2 / count, -reach)),
                        Faded(Light(Light(ground)), .27f));
        }

        /// <summary>The lamplighter's lantern, hanging from the origin.</summary>
        public void Lantern(float scale, bool glow = true)
        {
            // The caps come after the ribs because they hide the rib ends. Without glow only the
            // wide outer light is left out; the bright core stays.
            using (brush.At(0, 0, scale: scale))
            {
                if (glow)
                    brush.Glow(0, 44, 120, Hex("#FFB84A"), .75f, SKBlendMode.SrcOver);
                brush.Fill(Shape.Mirrored((0, 12), (24, 18), (31, 46), (22, 72), (0, 76)), Hex("#FFCF62"), .9f, 1, .5f, .9f);
                brush.Glow(0, 48, 32, Hex("#FFFBE0"), .95f, SKBlendMode.SrcOver);
                foreach (int side in Sides)
                    brush.Line(Shape.Open((side * 12, 17), (side * 16, 46), (side * 11, 73)), Hex("#D9792F"), 3, .8f);
                brush.Fill(Shape.Box(-19, 8, 38, 11, 4), Hex("#A8503A"));
                brush.Fill(Shape.Box(-17, 71, 34, 10, 4), Hex("#A8503A"));
                brush.Line(Shape.Open((0, 82), (0, 98)), Hex("#C23B4E"), 5);
                brush.Line(Shape.Open((0, 0), (0, 8)), Gold, 4);
            }
        }

        /// <summary>Lays a finished sheet, or a part of it, down in a rectangle.</summary>
        public void Lay(SKBitmap sheet, SKRect place, SKRectI? part = null)
        {
            // The image wraps the sheet's own pixels without a copy, so the sheet must stay alive
            // until the draw is done. Without a part the whole sheet is used.
            using var pixels = sheet.PeekPixels();
            using var image = SKImage.FromPixels(pixels);
            brush.Canvas.DrawImage(image, part ?? sheet.Info.Rect, place, new SKSamplingOptions(SKFilterMode.Linear));
        }
    }
}
