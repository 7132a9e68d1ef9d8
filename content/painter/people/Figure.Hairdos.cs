/*
 * Paints more hairstyles, split into back layers and fringes that lie over the forehead. The back
 * painters are run by HairBehind. Styles that lean to one side take their direction from Facing,
 * either by multiplying x with it or by mirroring the brush, while the even ones repeat their
 * shapes for each side.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    /// <summary>
    /// Eleven puffs sit on an arc from -2 to 2 radians: i = 0 gives (0, -216) and i = 5 about (149,
    /// -4). The large last puff fills the middle, which the arc leaves open.
    /// </summary>
    void CloudBehind() =>
        brush.Puffs(
            HairShade,
            [.. Enumerable.Range(-5, 11).Select(i => (164 * MathF.Sin(i * .4f), -66 - 150 * MathF.Cos(i * .4f), 62f)), (0, -80, 150)]);

    void PigtailsBehind()
    {
        foreach (int side in Sides)
        {
            Lock((side * 120, -40), (side * 270, -96), 74, side * 26);
            Lock((side * 120, -34), (side * 262, 6), 64, side * -14);
            brush.Disc(side * 166, -34, 17, look.Second);
        }
    }

    void SweptBehind()
    {
        // Multiplying by -Facing makes the locks trail away from where the figure looks: with
        // Facing 1 the first ends at (-250, -190).
        foreach (var (x, y) in new[] { (250f, -190f), (286, -100), (262, -10), (210, 70) })
            Lock((-Facing * 20, -70), (-Facing * x, y), 110, Facing * -18, HairShade);
    }

    void SweptInFront()
    {
        // The points are written for a negative Facing, so a positive one mirrors them. This keeps
        // the locks streaming to the same side as those of SweptBehind.
        using var fromTheFront = brush.At(0, 0, mirror: Facing > 0);
        Fringe((130, -10), (80, -70), (-40, -96), (-100, -70), (-130, -20));
        Lock((-120, -84), (150, -214), 84, -34);
        Lock((-110, -84), (190, -110), 74, -30);
        Lock((-100, -90), (30, -40), 50, -14);
    }

    void QuiffInFront()
    {
        Fringe((132, 10), (112, -60), (0, -92), (-112, -60), (-132, 10));
        // Written for a positive Facing, the other way round from SweptInFront, so the high front
        // rises on the side the figure faces. The fringe above is symmetrical and needs no
        // mirroring.
        using var toTheFront = brush.At(0, 0, mirror: Facing < 0);
        brush.Fill(Shape.Closed((-120, -110), (-70, -200), (60, -244), (180, -214), (190, -140), (110, -96), (0, -92)), look.HairColour);
        Strand(.7f, 5, (-80, -120), (40, -200), (148, -190), (146, -142), (104, -146));
        Shine((-50, -176), (40, -222), (110, -222));
    }

    void CropInFront() =>
        Fringe((134, 0), (116, -62), (60, -74, 1), (40, -92, 1), (0, -74, 1), (-30, -92, 1), (-70, -72, 1), (-116, -62), (-134, 0));

    void WingsBehind()
    {
        foreach (int side in Sides)
        {
            brush.Fill(
                Shape.Closed(
                    (0, -150, 1), (side * 70, -230), (side * 150, -280), (side * 170, -360, 1), (side * 226, -250), (side * 196, -80),
                    (side * 150, 60, 1), (0, 40, 1)),
                look.HairColour);
            brush.Line(Shape.Open((side * 120, -130), (side * 180, -220), (side * 184, -300)), look.Second, 16);
        }
    }

    void PeakInFront() => Fringe((132, 0), (110, -70), (54, -98), (0, -56, 1), (-54, -98), (-110, -70), (-132, 0));
}
