/*
 * Composes the harbour views: the quay, the title picture, the pier, the guild's corner and the
 * lighthouse. Each method fits the Compose delegate of Place and works from the sky forward
 * through hills, distant houses, water and boats to the near ground, then adds lanterns, gulls or
 * motes. Nothing sorts by depth, so the order of the calls decides what hides what. Sizes grow and
 * the rows' haze value falls as things come nearer, and both have to be kept in step with the
 * order by hand.
 */
namespace Korvane.Painter;

static partial class Places
{
    /// <summary>Lantern Row seen from the water's edge: home.</summary>
    public static void Quay(Gouache brush, Scenery scenery)
    {
        // The far scenery hangs on this line and moves with it, but the quay and what stands on it
        // are placed by fractions of Height and stay put.
        float horizon = Height * .5f;
        scenery.Sky(Width, horizon + 10, Width * .6f, Height * .2f, 44);
        scenery.Cloud(Width * .2f, Height * .2f, 1.5f, .6f);
        scenery.Cloud(Width * .8f, Height * .26f, 1.9f, .55f);
        scenery.Cloud(Width * .45f, Height * .33f, 1.2f, .5f);
        brush.Glow(Width * .56f, horizon - 30, 460, Hex("#FFB070"), .55f);
        scenery.Hill(horizon + 4, -50, Width + 50, 90, Hex("#7C679C"));
        scenery.Row(Width * .1f, Width * .96f, horizon - 54, 38, 44, .86f);
        scenery.Lighthouse(Width * .535f, horizon - 46, .8f, .45f);
        // The nearer row of houses: .62 against .86 for the row behind and .12 for those on the
        // quay. It reaches 2 below the horizon, so the water that follows overlaps its foot.
        scenery.Row(-10, Width + 10, horizon + 2, 54, 62, .62f);
        scenery.Water(0, Width, horizon, Height * .3f, 60, 190, 330, 460, 560, 640, 720, 800, 900, 1010, 1130, 1270);
        // Boats come after the water that would cover them. The further below the horizon, the
        // larger: .5 at 24, .72 at 50, 1.1 at 110.
        scenery.Boat(Width * .52f, horizon + 50, .72f, 1);
        scenery.Boat(Width * .66f, horizon + 110, 1.1f, 0);
        scenery.Boat(Width * .4f, horizon + 24, .5f, 2);
        scenery.Row(-40, Width * .25f, Height * .735f, 118, 190, .12f, true);
        scenery.Row(Width * .86f, Width + 100, Height * .735f, 120, 210, .12f, true);
        // Starts at .73 of the height, just above the .735 of the two near rows, so their feet are
        // tucked behind its edge.
        scenery.Quay(0, Width, Height * .73f, Height * .3f);
        scenery.Bollard(Width * .57f, Height * .77f, 1);
        scenery.Barrel(Width * .8f, Height * .8f, 1);
        scenery.LampPost(Width * .06f, Height * .8f, 1.2f);
        scenery.Lanterns(-20, 96, Width * .52f, 70, 70, 8, 1);
        // Starts at .48 of the width while the first string ends at .52, so the two overlap in the
        // middle instead of meeting.
        scenery.Lanterns(Width * .48f, 70, Width + 20, 110, 60, 9, 1.05f);
        scenery.Gulls(Width * .47f, Height * .33f, 90);
        scenery.Motes(Width * .3f, Width, Height * .45f, Height * .85f, 26);
    }

    /// <summary>The whole town across the harbour, with room for the troupe in front.</summary>
    public static void Title(Gouache brush, Scenery scenery)
    {
        // Unlike Quay, this picture is laid out in plain numbers for a width of 1334, so a change
        // of Places.Width would not carry over to it.
        float horizon = 388;
        scenery.Sky(1334, horizon + 10, 1130, 126, 50);
        scenery.Cloud(250, 230, 1.6f, .55f);
        scenery.Cloud(1010, 250, 1.8f, .55f);
        scenery.Cloud(640, 300, 1.2f, .5f);
        brush.Glow(690, horizon - 20, 520, Hex("#FFB070"), .6f);
        scenery.Hill(horizon + 4, -50, 1390, 86, Hex("#7C679C"));
        scenery.Row(90, 1290, horizon - 50, 38, 44, .86f);
        scenery.Lighthouse(205, horizon - 40, .95f, .4f);
        scenery.Row(-10, 1344, horizon + 2, 54, 62, .6f);
        scenery.Water(0, 1334, horizon, 190, 90, 210, 330, 450, 560, 670, 780, 880, 1000, 1120, 1250);
        scenery.Boat(300, horizon + 66, .9f, 1);
        scenery.Boat(1010, horizon + 84, 1f, 0);
        scenery.Boat(640, horizon + 26, .5f, 2);
        // The near houses stop at 196 and start again at 1150, and the bollard and barrel keep to
        // the sides too. What lies between is the room for the troupe.
        scenery.Row(-60, 196, 572, 118, 200, .12f, true);
        scenery.Row(1150, 1420, 572, 120, 210, .12f, true);
        scenery.Quay(0, 1334, 566, 190);
        scenery.Bollard(214, 596, 1);
        scenery.Barrel(1170, 616, 1);
        scenery.Gulls(930, 208, 90);
        scenery.Motes(100, 1234, 380, 640, 30);
    }

    /// <summary>The Long Pier, where things are announced.</summary>
    public static void Pier(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Width, 410, 900, 150, 54);
        scenery.Cloud(240, 120, 1.7f, .6f);
        scenery.Cloud(700, 80, 1.3f, .5f);
        scenery.Hill(410, -50, 700, 70, Hex("#8A5A86"));
        scenery.Lighthouse(180, 392, 1, .4f);
        scenery.Row(-10, 560, 408, 52, 58, .66f);
        scenery.Water(0, Width, 406, 350, 60, 160, 260, 380, 500, 640, 760, 880, 1000, 1120, 1240);
        scenery.Boat(360, 480, .9f, 1);
        scenery.Boat(640, 450, .6f, 0);
        // Posts every 58 units until the right edge, leaning 2 to the left at the foot. Their tops
        // at 474 end up behind the platform, which covers 466 to 481.
        for (int x = 980; x < Width; x += 58)
            brush.Band(Shape.Open((x, 474), (x - 2, 514)), Hex("#6B4A5A"), 10);
        brush.Fill(Shape.Box(958, 466, 400, 15, 3), Hex("#8A5246"));
        // Follows the platform, so that the houses stand on it at 470 rather than behind it.
        scenery.Row(980, Width + 60, 470, 150, 220, .16f, true);
        // The tops at 560 disappear under the planks, which are painted next from 552 down.
        for (int i = 0; i < 12; i++)
            brush.Band(Shape.Open((i * 120 + 20, 560), (i * 120 + 18, 690)), Hex("#6B4A5A"), 13);
        var wood = Hex("#A86E56");
        // Planks are 46 wide at the back and 50 at the front, so they touch along both edges and
        // spread towards the viewer. Plank 0 starts at -20 and plank 29 ends at 1360, past both
        // sides. The tints come from remainders, not chance, so they repeat at each painting:
        // plank 1 gets 37 % 9 - 4 = -3 and 17 % 7 - 3 = 0.
        for (int i = 0; i < 30; i++)
            brush.Fill(
                Shape.Closed((i * 46 - 20, 552, 1), (i * 46 + 26, 552, 1), (i * 50 - 40, 640, 1), (i * 50 - 90, 640, 1)),
                Shift(wood, i * 37 % 9 - 4, 0, i * 17 % 7 - 3),
                .6f, .6f);
        // Covers the front ends of the planks at 640 and ends at 656, where the second stretch of
        // water begins.
        brush.Fill(Shape.Box(-10, 638, Width + 20, 18, 2), Shade(wood));
        scenery.Water(0, Width, 656, 100, 100, 300, 520, 760, 980, 1200);
        scenery.LampPost(60, 590, 1.1f);
        scenery.LampPost(880, 590, 1);
        scenery.Lanterns(-20, 110, 667, 84, 66, 8, 1);
        scenery.Lanterns(667, 84, 1354, 110, 66, 8, 1);
        scenery.Gulls(520, 220, 120);
        scenery.Motes(200, 1200, 220, 640, 24);
    }

    /// <summary>The guild's corner of the harbour, and the Lantern Tree.</summary>
    public static void Hall(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Width, 400, 1080, 130, 42);
        scenery.Cloud(260, 110, 1.6f, .5f);
        scenery.Cloud(900, 150, 1.4f, .5f);
        brush.Glow(620, 330, 520, Hex("#FFB870"), .4f);
        scenery.Hill(404, -50, Width + 50, 80, Hex("#56588E"));
        scenery.Row(-10, Width, 398, 56, 60, .72f);
        scenery.Water(0, Width, 396, 190, 80, 210, 330, 470, 560, 620, 700, 800, 930, 1060, 1200, 1290);
        scenery.Boat(190, 470, .9f, 0);
        scenery.Boat(1180, 450, .8f, 1);
        scenery.Quay(0, Width, 560, 200);
        brush.Ground(620, 606, 230, 26, .6f);
        var wood = Hex("#7E5248");
        // The trunk splits into three limbs whose cut ends, near (534, 324), (626, 270) and (720,
        // 314), are hidden by the leaves painted later.
        brush.Fill(
            Shape.Closed(
                (560, 608, 1), (596, 540), (588, 420), (520, 330), (548, 318), (606, 372), (612, 270), (640, 270), (648, 368), (706, 306),
                (734, 322), (664, 420), (652, 540), (690, 608, 1)),
            wood);
        foreach (float x in new[] { 604f, 626, 640 })
            brush.Line(Shape.Open((x - 6, 590), (x, 500), (x + 2, 400)), Contour(wood), 3, .6f);
        brush.Puffs(
            Hex("#3C7468"), (470, 300, 74), (770, 300, 74), (430, 232, 70), (810, 232, 72), (520, 190, 84), (720, 186, 86), (620, 150, 92),
            (560, 270, 78), (690, 268, 80), (620, 232, 80));
        // A fixed seed gives the same lamps each time the place is painted, at whatever density.
        // Each lamp draws its size and then its colour, so a lamp added in the middle of the list
        // changes those after it.
        var random = new Random(6);
        // The draw below uses random.Next(5): change that number along with this list, or a new
        // colour is never picked and a removed one leads to an index out of range.
        string[] colours = ["#FFC85C", "#FF9C5A", "#F8746A", "#FFE08A", "#8FD6C4"];
        // Comes after the leaves so that the lamps hang in front of them. Sizes run from .82 to
        // just under 1.12.
        foreach (
            var (x, y) in new[]
            {
                (440f, 250f), (486, 316), (520, 214), (560, 300), (590, 150), (612, 250), (660, 318), (668, 190), (716, 262), (760, 318),
                (776, 206), (820, 256), (540, 380), (706, 384),
            })
            scenery.PaperLamp(x, y, .82f + random.NextSingle() * .3f, Hex(colours[random.Next(5)]));
        scenery.Barrel(940, 640, 1);
        scenery.Bollard(300, 620, 1);
        scenery.LampPost(1260, 640, 1.15f);
        scenery.Motes(360, 960, 120, 600, 30);
    }

    /// <summary>Old Light: the lighthouse, two chairs, and the sea.</summary>
    public static void OldLight(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Width, 430, 330, 150, 52);
        scenery.Cloud(620, 120, 1.7f, .5f);
        scenery.Cloud(150, 240, 1.2f, .4f);
        scenery.Hill(434, -60, 480, 56, Hex("#55558A"));
        scenery.Row(20, 420, 428, 36, 38, .84f);
        scenery.Water(0, Width, 428, 200, 90, 160, 240, 330, 400, 1020);
        scenery.Boat(470, 500, .7f, 0);
        // Painted before the tower, so the light spreads behind it.
        brush.Glow(1020, 150, 380, Hex("#FFE0A0"), .4f);
        scenery.Lighthouse(1020, 590, 2.9f, .12f);
        // Centred on the tower's x, 1002 + 18 = 1020, as are the glow and the rail below; all move
        // together. It reaches down to 610, and the quay from 590 covers its foot.
        brush.Fill(Shape.Box(1002, 530, 36, 80, 16), Teal);
        brush.Band(Shape.Open((978, 212), (1062, 212)), Hex("#8A4F3C"), 9);
        // Bushes round the tower's foot, centred between 584 and 596, so the quay cuts off their
        // lower parts.
        brush.Puffs(Hex("#5A5486"), (868, 596, 30), (920, 584, 42), (1120, 586, 40), (1172, 596, 28));
        scenery.Quay(0, Width, 590, 170);
        scenery.Barrel(90, 660, 1.1f);
        // The left chair faces right and the right one left, so they are turned to each other.
        scenery.Chair(1080, 690, facesLeft: false);
        scenery.Chair(1190, 690, facesLeft: true);
        scenery.LampPost(1250, 660, 1.2f);
        scenery.Motes(300, 1200, 200, 620, 26);
        scenery.Gulls(560, 260, 120);
    }
}
