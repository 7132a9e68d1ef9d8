/*
 * Paints creatures made of household things, one method to a figure, with BrollyWing and PlugArm
 * as separate limbs drawn outwards from (0, 0). Figures use the shared brush, the creature's
 * colours and its mood, and have the ground at y = 0 with negative y above it. They are built from
 * back to front, so a body hides the roots of the limbs painted before it. Patterns that overrun a
 * shape are drawn while Within is open for it, and whatever should stick out is drawn after that
 * has closed.
 */
namespace Korvane.Painter;

sealed partial class Creature
{
    void SockEel()
    {
        var sock = Shape.Closed(
            (128, -62, 1), (112, -2, 1), (10, 0), (-52, -36), (-36, -110), (6, -176), (-6, -200), (-70, -196), (-98, -236), (-62, -282),
            (20, -292), (72, -246), (70, -170), (28, -96), (30, -62), (70, -56));
        brush.Fill(sock, main);
        using (brush.Within(sock))
        {
            // Four stripes, at -176, -136, -96 and -56. They are far wider than the sock and rely
            // on being cut off at its edge.
            for (int y = -176; y < -50; y += 40)
                brush.Band(Shape.Open((-70, y - 14), (10, y + 4), (90, y + 4)), second, 15, .5f);
            brush.Band(Shape.Open((50, -80), (44, 10)), second, 15, .5f);
            brush.Disc(-44, -14, 40, trim);
            for (int i = 0; i < 3; i++)
                brush.Ink(second, 2.6f, (-42 + i * 11, -42), (-36 + i * 11, -12));
        }
        // The cuff stands outside the Within block because its thick ends must reach beyond the
        // outline of the sock.
        brush.Rod(second, 20, (124, -60), (110, -6));
        Eye(-50, -250, 17);
        Eye(-6, -242, 14);
        Cheeks(-24, -222, 42);
        Mouth(-32, -218, 9);
    }

    void BrollyBat()
    {
        // The umbrella hangs upside down: the handle with its crook points up, the tip points down
        // and lets a drop fall. Both rods come before the body, which covers where they join.
        brush.Rod(Wood, 9, (0, -230), (0, -296), (-18, -316), (-36, -298));
        brush.Rod(trim, 6, (0, -90), (0, -52));
        foreach (int side in Sides)
            brush.Fill(Shape.Polygon((side * 12, -236), (side * 50, -276), (side * 50, -212)), second);
        brush.Fill(Shape.Mirrored((0, -244), (48, -226), (56, -170), (0, -76, 1)), main);
        brush.Band(Shape.Open((-30, -124), (0, -118), (30, -124)), second, 9);
        Eyes(0, -192, 23, 18);
        foreach (int side in Sides)
            brush.Ink(Plum, 6, (side * 8, -208), (side * 42, -220));
        Mouth(0, -156, 9);
        brush.Fill(Shape.Drop(4, -22, 7), Glass);
    }

    void BrollyWing()
    {
        // These are also corners of the outline below. Move a tip in both places, or its rib will
        // no longer end at the edge of the cloth.
        Knot[] tips = [(156, -10), (122, 56), (66, 84)];
        brush.Fill(
            Shape.Closed((0, 0, 1), (80, -52), (156, -10, 1), (124, 14), (122, 56, 1), (84, 52), (66, 84, 1), (34, 62), (0, 76, 1)),
            Light(main));
        // The middle point lifts each rib into a curve: for the tip (156, -10) it is (93.6, -21).
        foreach (var tip in tips)
            brush.Ink(trim, 3.4f, (10, 0), (tip.X * .6, tip.Y * .5 - 16), tip);
    }

    void GloveStarfish()
    {
        brush.Ink(main, 4, (60, -70), (110, -40), (100, -12), (150, -6));
        Knot[] fingers = [(0, -238), (110, -158), (66, -26), (-66, -26), (-110, -158)];
        // Joins palm and fingers into a single shape, so that the glove gets one outline and the
        // stitches run over the joints. Each finger goes from the palm at (0, -122) to its tip by
        // way of the point halfway: for (110, -158) that is (55, -140). The circle rounds off the
        // tip.
        var glove = fingers.Aggregate(
            Shape.Circle(0, -122, 68),
            (palm, tip) =>
                palm.Op(Shape.Limb((0, -122), (tip.X / 2, tip.Y / 2 - 61), tip, 76, 44), SKPathOp.Union)
                    .Op(Shape.Circle(tip.X, tip.Y, 25), SKPathOp.Union));
        brush.Fill(glove, main);
        using (brush.Within(glove))
            for (int y = -240; y < 0; y += 16)
            for (int x = -126; x < 130; x += 18)
                brush.Line(Shape.Open((x - 5, y, 1), (x, y + 7, 1), (x + 5, y, 1)), Shade(main), 2.2f, .7f);
        // Places the trimming 14 hundredths of the way back from the tip to the palm; the 17 is
        // that share of 122. The angle turns the brush's upward direction towards the tip: 0
        // degrees for the top finger, about 72 for the one at (110, -158).
        foreach (var tip in fingers)
            using (brush.At(tip.X * .86f, tip.Y * .86f - 17, float.RadiansToDegrees(MathF.Atan2(tip.X, -122 - tip.Y))))
            {
                brush.Ink(second, 5, (-20, 6, 1), (-10, -2, 1), (0, 6, 1), (10, -2, 1), (20, 6, 1));
                brush.Ink(trim, 4, (-20, -12), (20, -12));
            }
        Eyes(0, -140, 16, 14);
        Cheeks(0, -116, 44);
        Mouth(0, -108, 28);
    }

    void TeapotTurtle()
    {
        brush.Rod(main, 13, (90, -150), (146, -150), (150, -96), (100, -70));
        foreach (int x in new[] { -50, -10, 46, 82 })
            brush.Fill(Shape.Box(x - 17, -48, 34, 48, 14), second);
        brush.Fill(Shape.Limb((-50, -70), (-116, -70), (-116, -140), 60, 40), second);
        var pot = Shape.Closed((16, -186), (96, -156), (112, -80), (80, -36, 1), (-50, -36, 1), (-80, -80), (-62, -156));
        // Covers the inner ends of handle, feet and neck. The head is painted later, because it
        // has to lie in front of the neck.
        brush.Fill(pot, main);
        using (brush.Within(pot))
            brush.Band(Shape.Open((-90, -62), (16, -48), (120, -62)), trim, 13);
        foreach (var (x, y) in new[] { (-26f, -112f), (24, -100), (72, -114) })
            brush.Star(x, y, 18, second, 6);
        brush.Shine((-50, -140), (-30, -160), (-8, -168));
        brush.Fill(Shape.Closed((-28, -178, 1), (16, -208), (60, -178, 1)), trim);
        brush.Disc(16, -214, 11, second);
        brush.Fill(Shape.Oval(-120, -154, 46, 38), second);
        Eyes(-122, -162, 18, 12, sleepy: true);
        Mouth(-124, -136, 12);
        brush.Dust(-130, -220, 22, 16, Cream, .8f);
    }

    void SuitcaseClam()
    {
        // The dark inside of the case. The lid and the lower half are painted over it and leave a
        // gap between them that reads as an open mouth.
        brush.Fill(Shape.Box(-108, -150, 216, 100, 10), Hex("#6B2F48"), .6f);
        // Tilts the lid with everything fixed to it, including handle, straps and eyes, so they
        // stay together if the angle changes.
        using (brush.At(0, -176, -5))
        {
            brush.Rod(Leather, 11, (-32, -40), (-26, -68), (26, -68), (32, -40));
            brush.Fill(Shape.Box(-122, -46, 244, 92, 20), main);
            foreach (int side in Sides)
            {
                brush.Band(Shape.Open((side * 90, -46), (side * 90, 46)), Leather, 14);
                brush.Fill(Shape.Box(side * 44 - 25, -14, 50, 50, 9), Gold);
            }
            // Centred on the two gold clasps, whose middles are at 44 to either side and 11 down.
            Eyes(0, 11, 44, 17);
        }
        brush.Fill(Shape.Box(-124, -76, 248, 76, 20), main);
        // The cloth starts inside the gap and is painted after the lower half, so it hangs out
        // over the front like a tongue.
        brush.Fill(Shape.Closed((-50, -100, 1), (44, -100, 1), (48, -44), (10, -18), (-40, -36)), trim);
        for (int y = -84; y < -40; y += 18)
            brush.Ink(second, 6, (-44, y), (42, y - 2));
        brush.Disc(88, -36, 19, Lagoon);
        brush.Star(-88, -36, 18, second);
    }

    void AlarmUrchin()
    {
        // Eighteen spines, 20 degrees apart, in turn 128 and 118 long. They start 70 from the
        // centre, under the disc of radius 86 that follows.
        for (int i = 0; i < 18; i++)
            using (brush.At(0, -124, i * 20 + 10))
                brush.Fill(
                    Shape.Polygon((-8, -70), (-5, -100), (-11, -104), (0, -128 + i % 2 * 10), (11, -104), (5, -100), (8, -70)),
                    main);
        foreach (int side in Sides)
            using (brush.At(0, -124, side * 32))
                brush.Fill(Shape.Closed((-40, -90, 1), (-26, -126), (26, -126), (40, -90, 1)), second);
        brush.Disc(0, -124, 86, main);
        brush.Disc(0, -124, 68, second);
        brush.Fill(Shape.Circle(0, -124, 60), trim, .5f);
        for (int i = 0; i < 12; i++)
            using (brush.At(0, -124, i * 30))
                brush.Ink(main, 3, (0, -50), (0, -55));
        Eyes(0, -124, 22, 14);
        // One stroke across the face, lowest in the middle, that looks like clock hands and
        // frowning brows at once.
        brush.Ink(Plum, 5, (-38, -156, 1), (0, -138, 1), (30, -154, 1));
        Mouth(0, -92, 11);
    }

    void PlugOctopus()
    {
        // The outer arms come first so that the inner ones lie in front. The factors on x widen
        // the curve in proportion: the tips end at about 125 and 52 from the middle.
        foreach (int x in new[] { -96, 96, -40, 40 })
            brush.Rod(main, 26, (x * .4, -100), (x * .7, -30), (x * 1.15, -16), (x * 1.3, -40));
        brush.Fill(Shape.Oval(0, -150, 84, 78), main);
        brush.Fill(Shape.Closed((-88, -190, 1), (-60, -250), (60, -250), (88, -190, 1), (0, -206)), Glass);
        // Nine puffs along the edge of the cap. The square of i lowers the outer ones by up to 21,
        // so the frill curves down at the sides.
        brush.Puffs(trim, [.. Enumerable.Range(-4, 9).Select(i => (i * 20f, -206f + i * i * 1.3f, 12f))]);
        Eyes(0, -154, 30, 17);
        Cheeks(0, -126, 56);
        Mouth(4, -116, 22);
    }

    void PlugArm()
    {
        brush.Rod(main, 22, (0, 0), (56, -6), (80, -56), (106, -72));
        // A chain of six dots from the end of the arm at -62 down to -17, just above the plug at
        // -12.
        for (int i = 0; i < 6; i++)
            brush.Dot(116 + i, -62 + i * 9, 3.6f, second);
        brush.Fill(Shape.Polygon((100, -12), (144, -12), (137, 12), (107, 12)), Violet);
    }

    void BowlerJelly()
    {
        // Seven tentacles, the middle one hanging lowest, at -40, and the outermost ending at -82.
        // Even numbers are ribbons and odd ones threads with a bead; the test against 0 also holds
        // for negative i, where an odd number leaves -1.
        for (int i = -3; i <= 3; i++)
        {
            float x = i * 24,
                end = -40 - Math.Abs(i) * 14;
            if (i % 2 == 0)
                brush.Band(Shape.Open((x, -180), (x + 12, -140), (x - 10, -96), (x + 8, end)), second, 13);
            else
            {
                brush.Rod(trim, 4, (x, -180), (x * 1.2, end - 16));
                brush.Disc(x * 1.2f, end - 10, 10, Cream);
            }
        }
        // Opened only after the tentacles, so that they hang straight while the hat tips with the
        // mood. Normal, like any mood not named here, gets -6 degrees.
        using var tilted = brush.At(
            0, -190,
            mood switch
            {
                Mood.Sad or Mood.Hurt => 9,
                Mood.Happy => -14,
                Mood.Shocked => 0,
                _ => -6,
            });
        brush.Fill(Shape.Mirrored((0, -112), (64, -90), (84, 0, 1), (0, 6)), Light(main));
        brush.Band(Shape.Open((-83, -18), (0, -10), (83, -18)), second, 22);
        brush.Fill(Shape.Mirrored((0, 2), (84, -6), (122, -16), (104, 14), (0, 24)), Light(main));
        brush.Shine((-56, -56), (-42, -82), (-18, -94));
    }

    void DenturePiranha()
    {
        var glass = Shape.Polygon((104, -120), (186, -120), (176, -2), (114, -2));
        brush.Fill(glass, Light(Glass), .4f);
        brush.Fill(Shape.Polygon((110, -76), (180, -84), (174, -6), (116, -6)), Light(Blue), .5f, 0);
        brush.Shine((122, -106), (126, -30));
        brush.Fill(Shape.Closed((40, -150, 1), (132, -226, 1), (120, -176), (150, -134, 1), (60, -110, 1)), trim);
        brush.Fill(Shape.Closed((0, -190, 1), (60, -256, 1), (74, -176, 1)), trim);
        foreach (int side in Sides)
        {
            brush.Rod(Gold, 7, (side * 24, -50), (side * 28, -12));
            brush.Fill(Shape.Oval(side * 28 - 10, -10, 24, 10), trim);
        }
        brush.Fill(Shape.Oval(0, -122, 80, 60), Hex("#6B2F48"), .5f);
        // Here the two sides are above and below: -1 is the upper jaw and 1 the lower. They stand
        // 48 from the middle, or 60 when Shocked, and turn 3 degrees in opposite directions, so
        // the bite is wider on the right.
        foreach (int jaw in Sides)
            using (brush.At(0, -122 + jaw * (mood == Mood.Shocked ? 60 : 48), jaw * 3))
            {
                // Minus jaw points the teeth of either jaw towards the other. The middle tooth
                // reaches furthest, and each step outwards takes off 1.5. The gum is painted next
                // and covers the roots.
                for (int i = -3; i <= 3; i++)
                    brush.Fill(Shape.Box(i * 22 - 11, -jaw * (20 - Math.Abs(i) * 1.5f) - 15, 22, 30, 8), second, .5f);
                brush.Fill(Shape.Closed((-90, -jaw * 10, 1), (0, -jaw * 8), (90, -jaw * 10, 1), (62, jaw * 30), (-62, jaw * 30)), main);
            }
        Eyes(0, -204, 30, 17);
    }
}
