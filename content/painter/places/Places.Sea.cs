/*
 * Composes the tidal flats and two charts, one of the bay and one of the town. Flats goes from the
 * sky forward like a view, whereas the charts begin with ChartSea and lay land, routes or streets,
 * and then houses, trees and boats over it. All three fit the Compose delegate of Place and rely
 * on that order alone for what covers what. Many positions are tied to one another by number only,
 * so a moved island or house leaves its neighbours behind.
 */
namespace Korvane.Painter;

static partial class Places
{
    /// <summary>The Flats at low tide, and the Lost Property Office on its stilts.</summary>
    public static void Flats(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Width, 400, 520, 250, 40);
        scenery.Cloud(240, 130, 1.8f, .55f);
        scenery.Cloud(760, 170, 1.4f, .5f);
        scenery.Hill(404, -60, 420, 50, Hex("#5E8A98"));
        scenery.Row(-10, 330, 400, 32, 34, .85f);
        scenery.Water(0, Width, 398, 360, 80, 200, 520, 1010, 1120);
        scenery.Boat(690, 424, .42f, 2);
        var sand = Hex("#CDAE8A");
        // The far bank takes some of the low sky colour to look more distant. It reads Air.Sea
        // directly, so it does not follow a change of the place's own Air.
        brush.Fill(Shape.Closed((640, 492), (860, 462), (1360, 452, 1), (1360, 540, 1), (900, 528)), Mix(sand, Air.Sea.Low, .2f), .6f, .6f);
        brush.Fill(
            Shape.Closed((-20, 520, 1), (260, 506), (560, 548), (900, 566), (1360, 556, 1), (1360, 770, 1), (-20, 770, 1)), sand, .8f, .8f);
        // Remainders scatter the ripples evenly and in the same spots at each painting. Ripple 1
        // lies at (379, 633); for ripple 4, 212 % 165 = 47 brings y back up to 627. So y stays
        // between 580 and 744, on the near sand.
        for (int i = 0; i < 46; i++)
        {
            float x = i * 379 % Width,
                y = 580 + i * 53 % 165;
            brush.Line(Shape.Open((x, y), (x + 26, y - 5), (x + 56, y + 2), (x + 84, y - 3)), Shade(sand), 2.6f, .6f);
        }
        foreach (var (x, y, reach) in new[] { (330f, 600f, 110f), (1010, 690, 150), (130, 716, 90) })
        {
            // Pools seen at a low angle: a reach of 110 is only 14.3 high from the centre.
            brush.Fill(Shape.Oval(x, y, reach, reach * .13f), Hex("#7FB0B4"), .6f, .6f);
            brush.Shine((x - reach * .4, y - 2), (x, y - 4));
        }
        // The stilts spread out from x 1090, the middle of the house. For side 1 the thin brace
        // runs from (1190, 340) to (982, 470) and crosses the other one, and the leg goes from
        // (1186, 320) to (1206, 510).
        foreach (int side in Sides)
        {
            brush.Rod(Hex("#6B4A5A"), 6, (1090 + side * 100, 340), (1090 - side * 108, 470));
            brush.Rod(Hex("#6B4A5A"), 12, (1090 + side * 96, 320), (1090 + side * 116, 510));
        }
        // Each rung is 7 further left and 21 lower, which follows the slope of the rails below, 58
        // across in 178 down. The rung's length of 26 is the distance between the rails.
        for (int rung = 0; rung < 8; rung++)
            brush.Rod(Wood, 4, (950 - rung * 7, 340 + rung * 21), (976 - rung * 7, 340 + rung * 21));
        foreach (int x in new[] { 952, 978 })
            brush.Rod(Wood, 4, (x, 326), (x - 58, 504));
        scenery.House(1000, 320, 180, 130, .12f, door: true);
        // The platform covers 316 to 332 and is painted late to hide the tops of the legs and
        // rails and the foot of the house.
        brush.Fill(Shape.Box(940, 316, 300, 16, 3), Hex("#8A5246"));
        scenery.PaperLamp(1222, 334, .9f, Lamplight);
        (string Icon, float X, float Y, float Size, float Degrees)[] lost =
            [("brolly0", 96, 540, 110, -24), ("suitcase", 210, 640, 84, 9), ("boot", 1230, 620, 66, 14), ("kettle", 1120, 586, 54, -12)];
        foreach (var thing in lost)
        {
            // The shadow goes first and sits .4 of the size below the centre: for the suitcase,
            // 640 + 33.6. It stays level while the icon is tilted.
            brush.Ground(thing.X, thing.Y + thing.Size * .4f, thing.Size * .6f, 9);
            Icons.Draw(brush, thing.Icon, thing.X, thing.Y, thing.Size, thing.Degrees);
        }
        scenery.Gulls(700, 220, 140);
    }

    /// <summary>A sailor's chart of the bay. Its islands leave room for the stops that a screen lays over them.</summary>
    public static void SeaMap(Gouache brush, Scenery scenery)
    {
        scenery.ChartSea("#4F8A9C");
        // Eight lines run both ways through the point where the compass is drawn later, giving 16
        // directions 22.5 degrees apart. They come before the land so that it covers them; move
        // them with the compass.
        for (int ray = 0; ray < 8; ray++)
            using (brush.At(1180, 600, ray * 22.5f))
                brush.Line(Shape.Open((-1400, 0), (1400, 0)), Cream, 1.4f, .25f);
        // The -40 and 790 corners lie beyond the picture, so this coast runs off its edge without
        // showing an end.
        scenery.ChartLand((-40, 380, 1), (110, 400), (190, 480), (330, 530), (350, 640), (440, 790, 1), (-40, 790, 1));
        scenery.ChartLand((170, 170), (270, 100), (400, 130), (430, 220), (320, 270), (220, 250));
        scenery.ChartLand((560, 400), (640, 320), (780, 340), (830, 430), (720, 490), (610, 470));
        scenery.ChartLand((900, 150), (990, 80), (1160, 100), (1220, 200), (1120, 290), (1030, 240), (940, 230));
        scenery.ChartLand((760, 650), (830, 610), (910, 640), (860, 690));
        scenery.ChartRoad(Cream, (300, 500), (250, 380), (310, 290));
        scenery.ChartRoad(Cream, (450, 200), (590, 220), (660, 300));
        scenery.ChartRoad(Cream, (850, 410), (990, 390), (1060, 300));
        scenery.Row(30, 230, 560, 34, 30, .25f);
        scenery.Row(70, 290, 630, 40, 36, .15f);
        scenery.ChartTrees((60, 460), (40, 690), (300, 700), (250, 190), (370, 200), (770, 420));
        scenery.Lighthouse(680, 420, .7f, .1f);
        scenery.Row(290, 340, 190, 28, 24, .2f);
        // The tallest peak is last and stands lowest, so it overlaps the two behind it.
        foreach (var (x, y, height) in new[] { (1010f, 190f, 70f), (1140, 200, 64), (1076, 216, 110) })
        {
            brush.Fill(Shape.Polygon((x - height * .6, y), (x, y - height), (x + height * .6, y)), Hex("#9A82A0"));
            // At .68 of the height the slope is .192 of the height from the middle, so a cap of .2
            // just covers it. For a peak of 70 that is 14 against 13.44.
            brush.Fill(Shape.Polygon((x - height * .2, y - height * .68), (x, y - height), (x + height * .2, y - height * .68)), Cream);
        }
        scenery.Boat(470, 440, .55f, 0);
        scenery.Boat(730, 170, .45f, 1);
        Icons.Draw(brush, "fish", 590, 640, 80, -10);
        Icons.Draw(brush, "anchorline", 836, 646, 48);
        Icons.Draw(brush, "fog", 1250, 390, 120);
        scenery.Compass(1180, 600, 84);
        scenery.Gulls(560, 140, 110);
        // Comes last to cover the ends of the lines and coasts. Centred 8 from the edge and 18
        // wide, it reaches 1 past the edge and leaves no gap.
        brush.Band(Shape.Box(8, 8, Width - 16, Height - 16, 6), Hex("#E9D3AE"), 18);
    }

    /// <summary>The chart of the town: sea, land, streets. Lamps and links are laid over it by the screen.</summary>
    public static void Map(Gouache brush, Scenery scenery)
    {
        scenery.ChartSea("#3F6A8E");
        // Laid before the land, which hides its upper end at (600, 450) and lets the rest stand
        // out into the sea.
        brush.Band(Shape.Open((600, 450), (660, 610)), Wood, 22);
        scenery.ChartLand(
            (-40, -40, 1), (900, -40, 1), (960, 60), (880, 130), (940, 210), (1010, 300), (960, 390), (820, 400), (760, 480), (640, 470),
            (560, 560), (420, 540), (330, 620), (180, 600), (60, 680), (-40, 660, 1));
        scenery.ChartLand((1040, 470), (1130, 430), (1260, 470), (1360, 440, 1), (1360, 700, 1), (1200, 690), (1090, 620));
        scenery.ChartLand((1130, 60), (1230, 40), (1290, 110), (1250, 190), (1150, 180), (1100, 120));
        foreach (var (x, y, reach) in new[] { (240f, 200f, 190f), (460, 430, 150), (720, 110, 130), (1220, 520, 90) })
            brush.Dust(x, y, reach, reach * .5f, Hex("#A9B98A"), .7f);
        // The first two streets share the point (620, 220) and cross there; change it in both.
        // Ends at -10 run off the left side.
        Knot[][] streets =
        [
            [(-10, 190), (200, 180), (400, 150), (620, 220), (760, 280), (940, 320)],
            [(-10, 540), (160, 530), (370, 520), (520, 370), (620, 220), (820, 110)],
            [(130, 184), (230, 360), (470, 366), (680, 430)],
        ];
        foreach (var street in streets)
            brush.Line(Shape.Open(street), Hex("#F0DDB8"), 16, .9f);
        // The third number sets the length of a row at 32 per house: 3 from x 780 ends at 876.
        // Rows follow the streets so that the houses stand over them.
        foreach (var (x, y, houses) in new[]
            {
                (780f, 84f, 3), (330, 124, 4), (60, 156, 4), (540, 170, 4), (720, 240, 4), (180, 330, 4), (390, 336, 3), (630, 390, 4),
                (80, 506, 4), (290, 496, 3), (1110, 560, 3), (1230, 620, 2),
            })
            scenery.Row(x, x + houses * 32, y, 34, 30, .2f);
        scenery.ChartTrees(
            (250, 250), (300, 236), (60, 330), (90, 380), (480, 460), (660, 90), (500, 60), (180, 70), (880, 260), (1270, 520));
        // Stands on the small island laid above, which spans 1100 to 1290, and has to move with
        // it.
        scenery.Lighthouse(1196, 150, .62f, .1f);
        scenery.Boat(1070, 350, .55f, 0);
        scenery.Boat(730, 630, .7f, 1);
        scenery.Boat(960, 560, .5f, 2);
        scenery.Compass(1220, 310, 60);
        scenery.Gulls(900, 480, 100);
    }
}
