/*
 * Paints the largest creatures and two of their limbs, HermitClaw and LetterWing, which are drawn
 * from (0, 0) so that they can be placed by moving the brush. The figures stand on y = 0 with
 * negative y upwards, and take their colours from main, second and trim. Crowds of umbrellas,
 * bottles, letters and faces come from loops whose tilts and colours are worked out from the loop
 * counters, so a figure looks the same each time it is painted. What is painted later covers what
 * came before.
 */
namespace Korvane.Painter;

sealed partial class Creature
{
    void BrollyTyphoon()
    {
        SKColor[] cloths = [main, second, trim, Lagoon, Violet, Rose];
        // Seven rings from the ground up, each 48 higher and 23 wider than the last. Ring r
        // carries r + 1 umbrellas, 28 in all.
        for (int ring = 0; ring < 7; ring++)
        {
            float y = -30 - ring * 48,
                reach = 8 + ring * 23,
                sway = MathF.Sin(ring) * 12;
            brush.Line(Shape.Oval(sway, y, reach + 30, 16), Glass, 5, .7f);
            for (int i = 0; i <= ring; i++)
            {
                // Spreads a ring's umbrellas evenly from -1 to 1: ring 4 gets -1, -0.5, 0, 0.5 and
                // 1. Ring 0 has a single umbrella and would divide zero by zero, so it is set to
                // the middle.
                float across = ring == 0 ? 0 : i * 2f / ring - 1;
                // The middle of a ring hangs 12 lower than its ends, which makes it look round.
                // Umbrellas lean outwards by up to 40 degrees, plus an uneven -15 to 14 taken from
                // the counters. For ring 1, i = 1 that is 40 + 48 % 30 - 15 = 43.
                using (brush.At(sway + across * reach, y + (1 - across * across) * 12, across * 40 + (i * 37 + ring * 11) % 30 - 15, .78f))
                    PropIcons.Brolly(brush, cloths[(i * 5 + ring * 2) % cloths.Length]);
            }
        }
        using (brush.At(0, -236))
            brush.Fill(Shape.Star(66, 10, .86f), trim);
        Eye(0, -236, 42);
    }

    void GrandHermit()
    {
        var lacquer = Light(main);
        brush.Fill(Shape.Closed((-130, -190, 1), (-100, -340, 1), (10, -372), (60, -300), (140, -262), (134, -190, 1)), lacquer);
        brush.Fill(Shape.Closed((-110, -196, 1), (-86, -324, 1), (4, -350), (48, -286), (122, -252), (118, -196, 1)), Shade(trim));
        // The strings follow the edge of the open lid: level at -322 while x is below 20, then
        // falling to the right, from about -277 at x = 32 to -252 at x = 96.
        for (int x = -80; x < 110; x += 16)
            brush.Line(Shape.Open((x, -196), (x + 4, x < 20 ? -322 : -290 + x * .4)), Light(trim), 1.8f);
        foreach (int side in Sides)
        {
            for (int i = 0; i < 3; i++)
                brush.Rod(second, 13, (side * 30, -80), (side * (56 + i * 28), -58), (side * (50 + i * 34), -8));
            brush.Rod(second, 11, (side * 26, -190), (side * 36, -240));
            brush.Rod(Cream, 11, (side * 128, -200), (side * 128, -232));
            brush.Fill(Shape.Drop(side * 128, -248, 7), Lamplight);
        }
        brush.Fill(Shape.Oval(0, -84, 76, 44), second);
        Mouth(0, -70, 18);
        // Painted after the shell creature's body, so that the case hides its upper part and the
        // body seems to carry the piano.
        brush.Fill(Shape.Box(-146, -200, 292, 96, 14), lacquer);
        brush.Band(Shape.Open((-130, -180), (130, -180)), trim, 5);
        for (int i = 0; i < 14; i++)
            brush.Fill(Shape.Box(i * 18.5f - 130, -156, 18.5f, 42, 3), Cream, .4f, .6f);
        // The numbers left out, 3, 7 and 10, give the twos and threes of a real keyboard. A black
        // key is 10 wide and starts 5 before the seam i * 18.5 - 130, so it straddles two white
        // keys. Both loops must keep the same 18.5.
        foreach (int i in new[] { 1, 2, 4, 5, 6, 8, 9, 11, 12, 13 })
            brush.Flat(Shape.Box(i * 18.5f - 135, -156, 10, 25, 2), main);
        Eyes(0, -250, 36, 22, sleepy: true);
        brush.Band(Shape.Circle(36, -250, 27), trim, 4);
    }

    void HermitClaw()
    {
        brush.Rod(second, 20, (-30, 0), (30, 10));
        brush.Fill(Shape.Closed((20, 20), (30, -26), (66, -62, 1), (62, -14, 1), (96, -40, 1), (84, 22), (50, 38)), second);
    }

    void KettleWhale()
    {
        brush.Fill(Shape.Limb((90, -60), (170, -70), (156, -170), 80, 24), main);
        brush.Fill(Shape.Closed((156, -156, 1), (112, -190), (116, -226, 1), (156, -194, 1), (194, -226, 1), (192, -186)), main);
        brush.Rod(Leather, 14, (-76, -190), (-60, -290), (50, -290), (70, -190));
        brush.Fill(Shape.Polygon((6, -310), (52, -298), (60, -228), (10, -236)), Cream);
        brush.Band(Shape.Open((11, -250), (58, -242)), trim, 7);
        brush.Fill(Shape.Limb((-100, -120), (-164, -140), (-160, -224), 60, 28), main);
        brush.Puffs(Mix(Cream, second, .3f), (-160, -254, 17), (-146, -288, 25), (-172, -304, 19), (-124, -318, 22));
        var kettle = Shape.Closed((-6, -216), (96, -180), (134, -80), (110, -8), (-6, 0), (-124, -8), (-146, -80), (-108, -180));
        // The body goes over the inner ends of tail, handle and spout, which were painted first
        // for that reason.
        brush.Fill(kettle, main);
        using (brush.Within(kettle))
        {
            brush.Fill(Shape.Closed((-160, -70, 1), (-30, -56), (140, -30, 1), (140, 10, 1), (-160, 10, 1)), second);
            for (int x = -120; x < 100; x += 26)
                brush.Line(Shape.Open((x, -50), (x + 12, 0)), Contour(second), 2.4f, .6f);
        }
        // Seven rivets in a shallow arch. Since .52 * 6 is close to pi, the sine is near 0 at both
        // ends and 1 at the fourth rivet, which sits 8 higher.
        for (int i = 0; i < 7; i++)
            brush.Disc(i * 28 - 88, -172 - MathF.Sin(i * .52f) * 8, 5, Gold);
        brush.Fill(Shape.Closed((-56, -206, 1), (-6, -232), (44, -206, 1)), Light(main));
        Eyes(-34, -122, 52, 15, sleepy: true);
        Cheeks(-34, -96, 72);
        Mouth(-34, -92, 24);
    }

    void BottledChoir()
    {
        // Shelves of five, four, three and two bottles, from the ground up.
        for (int shelf = 0; shelf < 4; shelf++)
        {
            int count = 5 - shelf;
            float y = -10 - shelf * 92;
            // Subtracting (count - 1) / 2f centres any row: four bottles stand at -102, -34, 34
            // and 102. The remainder of 9, less 4, tilts each by -4 to 4 degrees.
            for (int i = 0; i < count; i++)
                using (brush.At((i - (count - 1) / 2f) * 68, y, (i * 7 + shelf * 3) % 9 - 4))
                {
                    brush.Fill(Shape.Box(-9, -90, 18, 18, 4), Wood);
                    brush.Fill(
                        Shape.Mirrored((0, -78), (11, -78, 1), (13, -62), (29, -48), (28, -4, 1), (0, -4)),
                        (i + shelf) % 2 == 0 ? main : second);
                    brush.Glow(0, -30, 34, Lamps[(i + shelf * 2) % Lamps.Length], 1, SKBlendMode.SrcOver);
                    Eyes(0, -42, 11, 7.5f, sleepy: (i + shelf) % 3 == 0);
                    // Uses the same remainder as the eyes, so the sleepy singers have the smallest
                    // mouths, 3 high, and the others sing with 6 or 9.
                    brush.Flat(Shape.Oval(0, -20, 6, 3 + (i + shelf) % 3 * 3), Plum);
                }
            brush.Rod(Wood, 9, (-count * 35, y + 2), (count * 35, y + 2));
        }
        foreach (var (x, y) in new[] { (-120f, -300f), (116, -330), (160, -220) })
            brush.Note(x, y, 1.3f, trim);
    }

    void LetterWing()
    {
        for (int sheet = 0; sheet < 4; sheet++)
            using (brush.At(0, 0, 8 + sheet * 22))
            {
                brush.Fill(
                    Shape.Polygon((0, 0), (-20, -118 + sheet * 8), (22, -128 + sheet * 10)), sheet % 2 == 0 ? main : Mix(main, Glass, .5f));
                // Sheets get shorter by 8 at one corner and 10 at the other, so the writing starts
                // lower on each: five lines on the first sheet, three on the last.
                for (int y = -100 + sheet * 8; y < -50; y += 12)
                    brush.Line(Shape.Open((-6, y), (8, y)), trim, 2, .7f);
            }
    }

    void Unanswered()
    {
        using var spine = new SKPathMeasure(
            Shape.Open((160, -120), (120, -40), (0, -34), (-96, -70), (-70, -140), (50, -170), (80, -250), (0, -296)));
        // Strings twenty letters along the spine from tail to head, each turned the way the curve
        // runs there. The last lies at 19/20 of the length, just short of the end, where the head
        // goes. The scale grows from .55 to 1.03 over the first nine letters and then stays, which
        // tapers the tail.
        for (int i = 0; i < 20; i++)
        {
            spine.GetPositionAndTangent(spine.Length * i / 20, out var point, out var heading);
            using var there = brush.At(
                point.X, point.Y,
                float.RadiansToDegrees(MathF.Atan2(heading.Y, heading.X)),
                .55f + MathF.Min(i, 8) * .06f);
            brush.Fill(Shape.Box(-24, -34, 48, 68, 3), i % 3 == 0 ? Mix(main, Glass, .5f) : main);
            brush.Line(Shape.Open((-22, -32, 1), (-2, 0, 1), (-22, 32, 1)), trim, 2, .7f);
            brush.Disc(-6, 0, 8, second);
        }
        brush.Fill(Shape.Closed((-74, -128), (-20, -140), (26, -100), (20, -30), (-70, -14), (-104, -70)), Hex("#B98E62"));
        brush.Rod(Leather, 7, (-80, -116), (-30, -118), (14, -108));
        Icons.Draw(brush, "horn", -40, -66, 64);
        // Lasts to the end of the method, so all later coordinates are measured from the tilted
        // head and not from the ground.
        using var head = brush.At(-54, -300, -8);
        foreach (int x in new[] { 6, 44 })
            brush.Fill(Shape.Polygon((x - 12, -36), (x + 26, -80), (x + 14, -34)), second);
        // The corner of the lower jaw drops from 40 to 56 when the mood is not Normal, opening the
        // mouth. The upper part is painted afterwards and covers the hinge.
        brush.Fill(Shape.Polygon((-84, mood == Mood.Normal ? 40 : 56), (50, 10), (50, 48)), Shade(main));
        brush.Fill(Shape.Polygon((-100, -10), (-30, -42), (60, -42), (60, 26), (-96, 24)), main);
        brush.Ink(trim, 2.4f, (-96, -8, 1), (-40, 22, 1), (58, 20, 1));
        // The stars stand exactly where the eyes go: 1 - 23 = -22 and 1 + 23 = 24.
        foreach (int x in new[] { -22, 24 })
            using (brush.At(x, -20))
                brush.Fill(Shape.Star(24, 12, .86f), second);
        Eyes(1, -20, 23, 15);
    }

    // No body: a wave as smooth as cloth, in which rows of faces hold their breath.
    void Hush()
    {
        var wave = Shape.Closed(
            (-196, -4, 1), (-120, -50), (-70, -150), (-66, -236), (-104, -262), (-128, -226, 1), (-170, -270), (-130, -352), (-20, -380),
            (104, -330), (166, -200), (178, -70), (198, -4, 1), (0, 0));
        brush.Fill(wave, main);
        using (brush.Within(wave))
        {
            brush.Glow(30, -190, 200, second, .5f);
            // The folds start 74 apart at the foot and are 36 apart near the crest, so they draw
            // together as the wave rises.
            for (int fold = 0; fold < 4; fold++)
                brush.Line(
                    Shape.Open((fold * 74 - 130, 0), (fold * 52 - 24, -170), (fold * 36 - 40, -276 - fold * 16), (-120, -286 - fold * 14)),
                    second, 3, .4f);
            brush.Line(wave, second, 12, .7f);
            // Rows hold 4, 4, 5 and 6 faces. Whole division makes row / 2 zero for the first two
            // rows and one for the others, which adds row - 1. The wave widens downwards, so each
            // lower row also starts further left, at -20, -28, -52 and -92.
            for (int row = 0; row < 4; row++)
            for (int seat = 0; seat < 4 + row / 2 * (row - 1); seat++)
                using (brush.At(seat * 46 - 20 - row * row * 8, row * 50 - 200))
                {
                    brush.Fill(Shape.Oval(0, 4, 17, 19), Mix(main, second, .42f), .4f, 0);
                    // The small faces shut their eyes, 1 high instead of 4.4, when the mood is
                    // Blink or Happy.
                    foreach (int side in Sides)
                        brush.Flat(Shape.Oval(side * 6, 0, 3, mood is Mood.Blink or Mood.Happy ? 1 : 4.4f), trim);
                }
        }
        brush.Puffs(
            Glass, (-132, -232, 13), (-154, -246, 16), (-170, -274, 17), (-164, -306, 16), (-146, -334, 17), (-118, -356, 15),
            (-88, -368, 12), (-62, -376, 9));
        Eyes(6, -286, 40, 19, sleepy: true);
        // Foam along the foot, from x = -180 to 180. Remainders of i * i look irregular but are
        // never negative and are equal for i and -i: at 3 and -3 the puff is 12 higher than the
        // lowest and 15 in radius.
        brush.Puffs(Glass, [.. Enumerable.Range(-9, 19).Select(i => (i * 20f, -14f - i * i % 5 * 3, 11f + i * i % 7 * 2))]);
    }
}
