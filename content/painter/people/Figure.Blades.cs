/*
 * Draws the hand-held props of a figure, from swords and a needle to umbrellas, parasols and a
 * duster. Each method issues its brush calls from back to front, so a later call covers an earlier
 * one, and changing the order changes what is hidden. Since y grows downward, the working end has
 * negative y and the part below the hand has positive y. The methods share no state beyond
 * `brush`, `look` and the fixed colours.
 */
namespace Korvane.Painter;

// The tools that are held like a rapier or an umbrella, with the hand at the origin.
sealed partial class Figure
{
    void WoodenSword()
    {
        brush.Fill(Shape.Mirrored((0, -220, 1), (22, -184, 1), (19, -20, 1), (10, -20, 1), (10, 44, 1), (0, 44)), Hex("#DDA86A"));
        brush.Fill(Shape.Box(-48, -44, 96, 24, 4), Wood);
        brush.Dot(0, -32, 5, Steel);
        brush.Fill(Shape.Polygon((-20, -176), (-92, -160), (-20, -130)), look.Second);
    }

    void LongRose()
    {
        brush.Rod(Green, 8, (0, 50), (-4, -100), (2, -230));
        // `side` moves each leaf down as well as across, so the pair is staggered: the left leaf
        // starts at y -136 and the right one at y -84.
        foreach (int side in Sides)
            brush.Fill(
                Shape.Closed(
                    (0, -110 + side * 26, 1), (side * 22, -150 + side * 26), (side * 56, -156 + side * 26, 1),
                    (side * 34, -116 + side * 26)), Green);
        brush.Puffs(Red, (-22, -250, 26), (22, -250, 26), (0, -274, 26), (0, -236, 24));
        brush.Ink(Contour(Red), 4, (-18, -250), (0, -236), (18, -254), (2, -268), (-4, -254));
    }

    void Sabre()
    {
        brush.Fill(Shape.Closed((-10, -22, 1), (-8, -170), (-62, -300, 1), (14, -196), (12, -22, 1)), Hex("#FBE3A0"));
        brush.Star(-34, -236, 30, Cream, 4);
        // The guard covers the root of the blade, and the grip that follows covers the guard's
        // lower end at (-4, 34).
        brush.Rod(Gold, 9, (26, -26), (-28, -22), (-36, 14), (-4, 34));
        brush.Rod(look.Main, 12, (0, -14), (0, 32));
    }

    void Needle()
    {
        brush.Fill(Shape.Mirrored((0, -310, 1), (9, -120), (10, 30), (17, 70), (0, 100)), Steel, .8f, .8f);
        // The eye spans y 50 to 86, inside the widest part of the needle, and the thread drawn
        // next starts within it at y 70.
        brush.Fill(Shape.Oval(0, 68, 5, 18), Plum, 0, 0);
        brush.Rod(Red, 5, (0, 70), (-50, 84), (-84, 44), (-58, 20), (-52, 90), (-92, 160));
    }

    void Quill()
    {
        brush.Fill(
            Shape.Closed(
                (0, -50, 1), (-44, -110), (-30, -126, 1), (-58, -150, 1), (-56, -230), (-20, -310, 1), (28, -230), (20, -176, 1),
                (36, -172, 1), (26, -100)),
            Cream);
        brush.Rod(look.Second, 5, (0, 40), (-4, -130), (-16, -260));
        // The nib comes last to cover the foot of the shaft, which ends at y 40, inside the nib's
        // range of 26 to 86.
        brush.Fill(Shape.Mirrored((0, 26), (12, 30, 1), (13, 52), (0, 86, 1)), Gold);
    }

    void FurledUmbrella()
    {
        brush.Rod(Gold, 9, (0, -310), (0, 70), (16, 100), (38, 76));
        brush.Fill(Shape.Polygon((0, -286), (40, -60), (18, -74), (0, -54), (-18, -74), (-40, -60)), Navy);
        // The strap ends on the canopy's slanting edges: at y -140 the left edge is about 26 from
        // the centre, and at y -156 the right edge is about 23. Moving the strap up or down means
        // changing its x values too.
        brush.Band(Shape.Open((-26, -140), (24, -156)), look.Second, 11, .7f);
    }

    void TuningFork()
    {
        brush.Rod(Steel, 15, (0, 60), (0, -110));
        // The bend of the fork passes through (0, -114), just above the stem's end at -110, so the
        // two thick strokes merge.
        brush.Rod(Steel, 15, (-30, -290), (-30, -150), (0, -114), (30, -150), (30, -290));
        brush.Disc(0, 66, 15, Gold);
        foreach (int side in Sides)
            brush.Line(Shape.Open((side * 56, -280), (side * 66, -246), (side * 56, -212)), Gold, 6);
    }

    void BlownUmbrella()
    {
        brush.Rod(Wood, 9, (0, -230), (0, 100), (12, 128), (30, 104));
        foreach (int x in new[] { -100, -44, 44, 100 })
            brush.Ink(Plum, 3, (0, -150), (x, -284));
        // The canopy lies over the shaft's tip at y -230 and the upper parts of the ribs, which
        // therefore show only below it.
        brush.Fill(
            Shape.Mirrored((0, -292), (44, -324, 1), (72, -296), (116, -312, 1), (80, -236), (0, -204)),
            look.Second);
        foreach (int side in Sides)
            brush.Line(Shape.Open((0, -206), (side * 34, -256), (side * 44, -320)), Contour(look.Second), 4, .7f);
        foreach (var (x, y) in new[] { (-30f, -346f), (40, -366), (128, -250) })
            brush.Fill(Shape.Drop(x, y, 10), Glass, .5f, .7f);
    }

    void PaperParasol()
    {
        brush.Rod(Light(Wood), 7, (0, 70), (0, -210));
        // This shift lasts until the method returns, so the coordinates below are measured from
        // the parasol's centre, while the handle above was drawn from the hand.
        using var above = brush.At(10, -200);
        brush.Fill(Shape.Star(112, 14, .93f), look.Trim);
        brush.Band(Shape.Circle(0, 0, 68), Cream, 22, .5f);
        // Each line crosses the whole disc, so seven steps of about 25.7 degrees give 14 spokes,
        // matching the 14 passed to `Star`. The float 180f keeps the step from being cut to a
        // whole number.
        for (int rib = 0; rib < 7; rib++)
            using (brush.At(0, 0, rib * 180f / 7))
                brush.Line(Shape.Open((0, -108), (0, 108)), Contour(look.Trim), 2.6f, .6f);
        brush.Disc(0, 0, 13, Gold);
    }

    void BatParasol()
    {
        brush.Rod(Plum, 8, (0, 120), (0, -300));
        brush.Fill(
            Shape.Mirrored((0, -316, 1), (30, -244), (100, -204), (140, -134, 1), (92, -160), (52, -128, 1), (22, -156), (0, -126, 1)),
            look.Second);
        // These x values repeat the canopy's outer hem points at 140 and 52, so they must move
        // with it. The middle point gets no drop because the pole passes there.
        foreach (int x in new[] { -140, -52, 52, 140 })
            brush.Fill(Shape.Drop(x, -106, 10), look.Trim, .5f, .7f);
        brush.Disc(0, -320, 10, look.Trim);
    }

    void Duster()
    {
        brush.Rod(Wood, 10, (0, 90), (0, -170));
        // The feathers are listed from the outside in, so the upright one ends up on top. They
        // turn about (0, -140), and the gold band below hides their shared roots.
        foreach (var (degrees, colour) in new[] { (-44f, Lagoon), (44, Gold), (-22, Rose), (22, Glass), (0, look.Second) })
            using (brush.At(0, -140, degrees))
                brush.Fill(Shape.Mirrored((0, -156, 1), (25, -110), (16, -40), (0, 0, 1)), colour);
        brush.Rod(Gold, 14, (-10, -140), (10, -140));
    }
}
