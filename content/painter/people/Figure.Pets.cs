/*
 * Paints the small animal that stands beside the performer. Draw(Piece.Companion) moves the origin
 * to the animal's place on the ground, mirrors it when that place is on the right, and calls
 * Companion, which picks a painter from look.Pet. In the painters y = 0 is the ground, up is
 * negative, and later shapes cover earlier ones. The gull and the raven point their beaks to +x,
 * so they face the performer from either side.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    void Companion()
    {
        // The lists in Order all end with Piece.Companion, so this also runs for looks without a
        // pet; null then makes the call below paint nothing.
        Action? paint = look.Pet switch
        {
            Pet.Cat => Cat,
            Pet.Gull => Gull,
            Pet.Crab => Crab,
            Pet.Raven => Raven,
            _ => null,
        };
        paint?.Invoke();
    }

    void Cat()
    {
        var colour = Hex("#D98A4E");
        brush.Band(Shape.Open((-20, -10), (-52, -14), (-50, -52), (-36, -66)), colour, 11, .8f, .7f, SKStrokeCap.Round);
        brush.Fill(Shape.Closed((-26, 0, 1), (-24, -40), (0, -66), (22, -40), (24, 0, 1)), colour);
        brush.Line(Shape.Open((2, -2), (3, -26)), Contour(colour), 3, .7f);
        brush.Fill(Shape.Closed((-28, -72), (-28, -106, 1), (-10, -94), (12, -96), (28, -110, 1), (32, -72), (2, -52)), colour);
        BeadEyes(-8, 16, -76);
        brush.Fill(Shape.Closed((0, -70), (8, -70), (4, -65)), Hex("#C2504A"), .3f, .4f);
        foreach (int i in new[] { -1, 0, 1 })
            brush.Line(Shape.Open((i * 8 + 2, -93), (i * 7 + 2, -84)), Contour(colour), 3.5f, .7f);
    }

    void Gull()
    {
        foreach (int i in new[] { -6, 8 })
            brush.Line(Shape.Open((i, -18), (i, 0), (i + 10, 0)), Hex("#D9792F"), 4.5f);
        brush.Fill(Shape.Closed((-58, -30, 1), (-20, -56), (6, -92), (30, -90), (34, -66), (22, -24), (-12, -14)), Hex("#FBF3E4"));
        brush.Fill(Shape.Closed((-64, -34, 1), (-24, -58), (8, -44), (-10, -26)), Hex("#9FB3C4"));
        brush.Fill(Shape.Closed((32, -80, 1), (60, -70, 1), (33, -68, 1)), Hex("#F0A33C"), .8f, .8f);
        // Equal x values put both ovals on one spot, so the bird in profile shows a single eye.
        BeadEyes(20, 20, -78);
    }

    void Crab()
    {
        var colour = Hex("#DB5A45");
        foreach (int i in Sides)
        {
            // For i = 1 the three legs bend at x = 40, 43 and 46 and end at y = -4, -2 and 0, so
            // just the last one reaches the ground line.
            for (int j = 0; j < 3; j++)
                brush.Line(Shape.Open((i * 22, -20), (i * (40 + j * 3), -24 + j * 8), (i * (44 + j * 2), -4 + j * 2)), Contour(colour), 5);
            brush.Line(Shape.Open((i * 26, -30), (i * 46, -48)), Contour(colour), 7);
            brush.Fill(Shape.Closed((i * 42, -44), (i * 36, -70), (i * 50, -62, 1), (i * 60, -74), (i * 58, -46)), colour, 1, .8f);
            brush.Line(Shape.Open((i * 10, -40), (i * 11, -52)), Contour(colour), 4);
            brush.Fill(Shape.Oval(i * 11, -56, 7, 7), Cream, .4f, .6f);
            brush.Dot(i * 11 + 1, -57, 3, Plum);
        }
        // The shell comes last to hide the inner ends of the legs, claw arms and eye stalks.
        brush.Fill(Shape.Closed((-36, -26), (-20, -44), (20, -44), (36, -26), (20, -8), (-20, -8)), colour);
    }

    void Raven()
    {
        var colour = Hex("#5A5488");
        foreach (int i in new[] { -6, 8 })
            brush.Line(Shape.Open((i, -16), (i, 0), (i + 9, 0)), Hex("#B98A5A"), 4.5f);
        brush.Fill(Shape.Closed((-66, -16, 1), (-28, -50), (-4, -88), (24, -92), (34, -70), (24, -30), (-8, -12)), colour);
        brush.Line(Shape.Open((-44, -26), (-14, -34), (6, -56)), Light(colour), 4, .7f);
        brush.Fill(Shape.Closed((30, -84, 1), (64, -70, 1), (32, -66, 1)), Hex("#B98A5A"), .8f, .8f);
        BeadEyes(17, 17, -78);
    }

    void BeadEyes(float left, float right, float y)
    {
        using var paint = new SKPaint { Color = Plum, IsAntialias = true };
        brush.Canvas.DrawOval(left, y, 4, 5, paint);
        brush.Canvas.DrawOval(right, y, 4, 5, paint);
    }
}
