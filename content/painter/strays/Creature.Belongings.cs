/*
 * Paints creatures made of everyday belongings, each method putting one figure or one limb on the
 * shared brush in the creature's own colours main, second and trim. Whole figures stand on y = 0
 * and rise into negative y. KeyClaw, PageWing and ForkClaw start near (0, 0) instead, so they land
 * wherever the brush has been moved beforehand. Later strokes cover earlier ones, which makes the
 * order of calls part of each drawing: limbs and backs come first, faces near the end. A few
 * shapes also follow mood.
 */
namespace Korvane.Painter;

sealed partial class Creature
{
    void KeyringCrab()
    {
        foreach (int side in Sides)
        {
            // The legs stand at 44, 76 and 108 from the middle, and each knee is 10 higher than
            // the one before, so the outer legs arch over the inner ones.
            for (int i = 0; i < 3; i++)
            {
                float x = side * (44 + i * 32);
                brush.Rod(trim, 8, (side * 36, -66, 1), (x, -54 - i * 10, 1), (x, -4, 1), (x + side * 12, -4, 1));
            }
            brush.Rod(main, 8, (side * 22, -160), (side * 30, -204));
        }
        // The body is only a ring, 22 wide. The cream tag painted after it fills the middle and
        // gives the mouth a ground.
        brush.Band(Shape.Oval(0, -110, 66, 54), main, 22, 1, 1);
        brush.Shine((-60, -128), (-44, -152), (-20, -163));
        brush.Ink(second, 3, (0, -158), (4, -136));
        brush.Fill(Shape.Polygon((4, -140), (28, -126), (26, -80), (-24, -82), (-22, -128)), Cream);
        Mouth(2, -106, 12);
        Eyes(0, -212, 30, 19);
    }

    void KeyClaw()
    {
        // The turn lasts until the variable is disposed at the end of the method, so the key below
        // can be drawn upright. Its tip at (0, -120) ends up at about (64, -102).
        using var raised = brush.At(0, 0, 32);
        brush.Rod(main, 12, (0, 0), (0, -120));
        brush.Fill(Shape.Polygon((4, -122), (38, -122), (38, -108), (24, -108), (24, -96), (38, -96), (38, -82), (4, -82)), main);
        brush.Band(Shape.Circle(0, -20, 15), second, 9);
    }

    void SpecsPuffer()
    {
        brush.Fill(Shape.Closed((70, -150, 1), (150, -196, 1), (136, -150), (150, -104, 1)), second);
        // Twelve spikes, 30 degrees apart. The extra 15 keeps any of them from pointing straight
        // up or down. They begin 70 from the centre and the body has a radius of 86, so the disc
        // painted next hides their roots.
        for (int i = 0; i < 12; i++)
            using (brush.At(0, -150, i * 30 + 15))
            {
                brush.Fill(Shape.Polygon((-7, -108), (0, -128), (7, -108)), Cream);
                brush.Band(Shape.Open((0, -70), (0, -108)), Lamps[i % Lamps.Length], 13);
            }
        brush.Disc(0, -150, 86, main);
        brush.Dust(0, -96, 56, 26, Cream, .8f, onto: true);
        // The strap goes on before the lenses, which then cover its middle.
        brush.Ink(Red, 5, (-86, -164), (86, -164));
        foreach (int side in Sides)
        {
            brush.Disc(side * 36, -160, 33, second);
            brush.Band(Shape.Circle(side * 36, -160, 33), trim, 6);
            brush.Ink(trim, 5, (side * 18, -210), (side * 50, -200));
        }
        // Same height and same half distance, 36, as the lenses above, so each eye sits in the
        // centre of its glass. Move them together.
        Eyes(0, -160, 36, 23);
        Mouth(0, -106, 9);
    }

    void PageStork()
    {
        // The shifts of 12 and -28 are not multiplied by side, so both knees bend to the right and
        // both feet point left, the way the beak does.
        foreach (int side in Sides)
            brush.Rod(Light(second), 6, (side * 10, -170, 1), (side * 30 + 12, -92, 1), (side * 20, -4, 1), (side * 20 - 28, -4, 1));
        brush.Rod(main, 20, (0, -220), (16, -270), (0, -320));
        brush.Fill(Shape.Polygon((-58, -244), (58, -244), (66, -166), (-66, -166)), Light(second));
        brush.Rod(Gold, 9, (-70, -166), (70, -166));
        brush.Note(0, -206, 1.4f, main);
        brush.Fill(Shape.Polygon((-24, -342), (-112, -326), (-24, -324)), Light(Wood));
        // Only the tip of the lower beak moves: at -320 it nearly meets the upper half, and in any
        // mood but Normal it drops to -300 and the beak stands open.
        brush.Fill(Shape.Polygon((-24, -322), (-108, mood == Mood.Normal ? -320 : -300), (-24, -306)), Wood);
        brush.Fill(Shape.Closed((10, -356), (44, -388, 1), (30, -346)), trim);
        brush.Fill(Shape.Oval(0, -332, 36, 30), main);
        Eyes(-4, -336, 14, 11, sleepy: true);
    }

    void PageWing()
    {
        // Counts down so that the longest page is painted last and lies on top. The angles are 10,
        // -12 and -34 degrees for reaches of about 92, 102 and 112.
        for (int i = 2; i >= 0; i--)
            using (brush.At(20, 0, i * 22 - 34))
            {
                brush.Fill(Shape.Polygon((0, -22), (112 - i * 10, -28), (116 - i * 10, 26), (0, 22)), main, .6f);
                for (int y = -12; y <= 12; y += 8)
                    brush.Line(Shape.Open((24, y), (100 - i * 10, y)), second, 1.4f, .6f);
                brush.Note(70, 0, .7f, second);
            }
    }

    void HamperLobster()
    {
        brush.Fill(Shape.Closed((-40, -170, 1), (40, -170, 1), (124, -70, 1), (-124, -70, 1)), trim);
        brush.Fill(Shape.Mirrored((0, -262), (40, -236), (54, -160), (46, -80, 1), (0, -80)), main);
        for (int y = -150; y < -90; y += 22)
            brush.Line(Shape.Open((-48, y), (0, y + 10), (48, y)), Contour(main), 3);
        var hamper = Shape.Mirrored((0, -100), (104, -100, 1), (88, 0, 1), (0, 0));
        brush.Fill(hamper, Hex("#C99A5E"));
        // Wickerwork in five rows of eight strokes, odd rows shifted by half a step of 14. Stroke
        // 9 is in column 1 of row 1 and runs from x = -70 to -52 at y = -65. Some strokes reach
        // past the sloping sides, so they are kept within the hamper.
        using (brush.Within(hamper))
            for (int i = 0; i < 40; i++)
                brush.Line(
                    Shape.Open((i % 8 * 28 - 112 + i / 8 % 2 * 14, i / 8 * 19 - 84), (i % 8 * 28 - 94 + i / 8 % 2 * 14, i / 8 * 19 - 84)),
                    Leather, 4, .7f);
        brush.Fill(Shape.Polygon((-56, -104), (56, -104), (0, -44)), second);
        brush.Rod(Wood, 12, (-106, -100), (106, -100));
        foreach (int side in Sides)
            brush.Ink(Contour(main), 5, (0, -194), (side * 44, -186), (side * 86, -214), (side * 70, -232));
        Eyes(0, -222, 19, 14, sleepy: true);
        Mouth(0, -176, 8);
    }

    void ForkClaw()
    {
        brush.Rod(main, 18, (0, 0), (56, 4), (84, -30));
        brush.Rod(Steel, 7, (92, -40), (102, -104));
        brush.Rod(Steel, 5, (86, -140, 1), (90, -106), (116, -110), (120, -144, 1));
        brush.Rod(Steel, 5, (102, -104), (103, -144));
        // The claw comes last because it has to close over the lower end of the fork's handle.
        brush.Fill(Shape.Closed((76, -14), (62, -50), (80, -78, 1), (92, -48, 1), (116, -72, 1), (116, -30)), main);
    }

    void ChessFlounder()
    {
        brush.Fill(Shape.Closed((0, -80, 1), (62, 0, 1), (0, -12), (-62, 0, 1)), trim);
        // The first four fins are turned by 50, 76, 102 and 128 degrees, the other four by the
        // same angles to the other side. Fins i and i + 4 have the same parity, so the colours
        // mirror too.
        for (int i = 0; i < 8; i++)
            using (brush.At(0, -176, (i % 4 * 26 + 50) * (i < 4 ? 1 : -1)))
            {
                brush.Fill(Shape.Polygon((-15, -80), (-5, -116), (5, -116), (15, -80)), i % 2 == 0 ? second : Cream);
                brush.Disc(0, -122, 11, i % 2 == 0 ? second : Cream);
            }
        var fish = Shape.Mirrored((0, -300), (66, -258), (92, -176), (62, -96), (0, -56));
        brush.Fill(fish, main);
        // Steps of two give a chessboard only because a row has seven squares, an odd number: i =
        // 6 ends row 0 and i = 8 is column 1 of row 1. With an even width the squares would line
        // up in stripes.
        using (brush.Within(fish))
            for (int i = 0; i < 35; i += 2)
                brush.Fill(Shape.Box(i % 7 * 30 - 105, i / 7 * 30 - 200, 30, 30), second, .4f, 0);
        Eye(-34, -240, 17);
        Eye(-4, -262, 14);
        Mouth(26, -224, 12);
    }

    void BookmarkSardines()
    {
        // Fish in each column from left to right. The counts swell and shrink like the body of one
        // large fish, and the last two make its tail.
        int[] perColumn = [1, 3, 4, 3, 1, 2];
        // Runs from right to left because a fish is longer than the 50 between columns, so each
        // column overlaps the one behind it.
        for (int column = perColumn.Length - 1; column >= 0; column--)
        for (int i = 0; i < perColumn[column]; i++)
        {
            // Centres a column on the middle line: four fish get -1.5, -0.5, 0.5 and 1.5. The 2f
            // keeps the halves that whole numbers would lose.
            float across = i - (perColumn[column] - 1) / 2f;
            using var there = brush.At(column * 50 - 134, across * (column == 5 ? 90 : 50) - 170, across * (column is < 2 or 5 ? 16 : -4));
            brush.Ink(trim, 4, (30, 0), (44, 4), (54, -2));
            brush.Fill(
                Shape.Closed((-38, 0), (-20, -17), (38, -15, 1), (26, 0, 1), (38, 15, 1), (-20, 17)),
                (column + i) % 3 == 1 ? second : main);
            brush.Ink(Cream, 2.4f, (2, -9), (2, 9));
            Eye(-18, -2, 8);
        }
    }

    void BottleFleet()
    {
        brush.Fill(Shape.Box(-176, -136, 40, 36, 7), Light(second));
        var bottle = Shape.Closed(
            (-146, -140, 1), (-96, -144), (-60, -196), (120, -198), (146, -120), (120, -42), (-60, -44), (-96, -92), (-146, -96, 1));
        brush.Fill(bottle, Light(main));
        using (brush.Within(bottle))
        {
            brush.Puffs(Mix(main, Violet, .6f), (0, -196, 22), (34, -190, 26), (70, -196, 22));
            // The square of i bends the row of five ships. The outermost lie 16 lower than the
            // middle one, or 16 higher when the mood is Happy, and i * 8 tilts them outwards.
            for (int i = -2; i <= 2; i++)
                using (brush.At(30 + i * 42, -104 + i * i * (mood == Mood.Happy ? -4 : 4), i * 8))
                {
                    brush.Fill(Shape.Polygon((0, -46), (17, -12), (-13, -12)), trim);
                    brush.Fill(Shape.Polygon((-19, -9), (19, -9), (12, 6), (-12, 6)), i == 0 ? Red : second);
                }
            // The sea follows the ships so that it covers the bottoms of their hulls.
            brush.Fill(Shape.Closed((-110, -78, 1), (-30, -88), (30, -100), (90, -86), (160, -80, 1), (160, -30, 1), (-110, -30, 1)), Blue);
        }
        brush.Shine((-62, -160), (-44, -180), (-24, -184));
        foreach (int x in new[] { -34, 92 })
        {
            brush.Disc(x, -30, 29, second);
            brush.Star(x, -30, 20, Light(second), 6);
        }
    }
}
