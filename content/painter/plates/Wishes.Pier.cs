/*
 * Paints wishes set on stages, at the pier, by the sea and in rooms, one plate to a method. After
 * the ground, several plates are darkened or tinted with Dim or Wash and only then given a beam, a
 * light and their people, so these stay bright against the rest. Copies, clips and repeated
 * bottles are worked out from a few numbers inside the method, and the things set beside them use
 * the same numbers written out, so both have to be changed together.
 */
namespace Korvane.Painter;

static partial class Wishes
{
    public static void Odile(Stagehand set)
    {
        set.In("arena", zoom: 1.25f, down: .6f);
        // Dims the ground alone, because the beam and the people come later; moved further down,
        // it would darken them too.
        set.Dim(.3f);
        set.Beam((700, -20), (860, 720), 640);
        set.Put("odile", 860, 730, .7f, lean: 3);
        set.Line("flower rosette flower flower", 640, 1120, 716, 70);
        set.Put("dot", 250, 800, .66f, Mood.Normal, mirrored: true, strikes: true);
        set.Says("sad", 470, 250, (370, 390));
        // Three gulls take the start, the middle and the end of the curve, with sizes of 110, 90
        // and 70.
        set.Stream("gull", (1300, 260), (1200, 40), (1020, 90), 3, 110, 70);
    }

    public static void Ottoline(Stagehand set)
    {
        set.In("backstage", zoom: 1.2f, across: 1);
        set.Thing("stageDoor", 1090, 430, 470);
        // Starts inside the door and ends near ottoline's feet, so it must come after the one and
        // before the other.
        set.Beam((1090, 220), (760, 730), 700);
        set.Put("odile", 250, 800, .66f, Mood.Sad, lean: -5, mirrored: true);
        // Follows odile to lie over her, as she stays upright but for a small lean.
        set.Quilt(40, 590, 420, 220);
        set.Line("potion kettle", 500, 580, 700, 90);
        set.Put("ottoline", 800, 730, .76f, lean: 5, strikes: true);
        set.Stream("sparkle", (600, 300), (760, 20), (980, 160), 6, 40, 70);
    }

    public static void Lysander(Stagehand set)
    {
        set.Indoors("#7A3450");
        // For 90 the reflection is sad and mirrored, for 964 happy and not. Both stand at x + 140,
        // the middle of a glass 280 wide.
        foreach (var x in new[] { 90, 964 })
        {
            set.Scenery.Mirror(x, 130, 280, 400);
            // The same box as the mirror's, used as a clip: the feet at 640 lie below the glass,
            // which ends at 130 + 400 = 530, so the legs are cut off there. Aloft leaves out
            // shadow and pet.
            using (set.Brush.Within(Shape.Box(x, 130, 280, 400, 8)))
                set.Put("lysander", x + 140, 640, .6f, x < 500 ? Mood.Sad : Mood.Happy, mirrored: x < 500, isAloft: true);
        }
        set.Light(667, 330, 460);
        set.Put("lysander", 667, 740, .8f, Mood.Shocked);
        set.Heap("flower heart letter flower", 230, 740, rows: 4, size: 84);
    }

    public static void Quist(Stagehand set)
    {
        set.Indoors("#43355E", "#54456A");
        for (var shelf = 0; shelf < 3; shelf++)
        {
            // Colours go on by three from bottle to bottle and begin one later on each shelf, so
            // the shelves don't repeat in columns; the remainder keeps the index within Lamps. The
            // seventeenth bottle stands at 40 + 16 * 78 = 1288.
            for (var place = 0; place < 17; place++)
                set.Bottle(40 + place * 78, 160 + shelf * 160, 104, Lamps[(place * 3 + shelf) % Lamps.Length]);
            // The board follows its bottles and so covers their lowest edge.
            set.Shelf(-10, 1344, 160 + shelf * 160);
        }
        set.Dim(.45f);
        set.Light(820, 400, 480, .9f);
        set.Put("quist", 470, 850, .92f, Mood.Blink, lean: 3);
        set.Scenery.Barrel(930, 760, 2.2f);
        set.Bottle(930, 596, 190, Lamplight);
        set.Tune((930, 350), (900, 170), (720, 210), count: 4, firstSize: 60, lastSize: 84);
    }

    public static void Morwenna(Stagehand set)
    {
        set.In("theatre", zoom: 1.2f, down: .3f);
        set.Wash(Violet, .35f);
        set.Bolt(260, 70, 1.2f);
        set.Bolt(1080, 60, 1.1f);
        // Laid behind her, so it has to come after the wash and before morwenna.
        set.Brush.Glow(667, 520, 520, Lamps[^1], .7f);
        set.Put("morwenna", 667, 640, .74f, strikes: true);
        set.Put("brolly_bat", 1000, 420, .26f, lean: 14, isAloft: true);
        set.Fog(620, 700);
        set.Crowd("tick minnow", 110, 330, 900, .6f, Mood.Shocked);
        set.Crowd("pim tock", 1010, 1230, 900, .6f, Mood.Shocked);
    }

    public static void Acerbo(Stagehand set)
    {
        set.Indoors("#3F5A70");
        set.Window(950, 90, 290, 330, Air.Night);
        set.Light(480, 380, 560);
        set.Put("acerbo", 430, 790, .9f, Mood.Shocked);
        set.Counter(60, 1274, 630, Wood);
        // The numbers inside are measured from the placard. Four stars stand 73.3 apart from -150
        // to 70, so a fifth in step would be at 143; the loose star further down is drawn on the
        // plate itself, above that end of the row.
        set.Placard(880, 500, 420, 290, 5, () =>
        {
            set.Line("star star star star", -150, 70, -60, 70);
            for (var line = 0; line < 4; line++)
                set.Brush.Ink(Violet, 5, (-170, 10 + line * 30), (170 - line % 2 * 70, 12 + line * 30));
        });
        set.Light(1060, 400, 170, .9f);
        set.Thing("star", 1060, 400, 110, 24);
        set.Line("legalTea mug", 140, 240, 630, 96);
        set.Thing("sweat", 630, 210, 80);
    }

    public static void Bombardo(Stagehand set)
    {
        set.In("pier", zoom: 1.3f, across: 0, down: .7f);
        set.Rings(380, 360, 900, count: 7);
        set.Put("bombardo", 340, 740, .8f, strikes: true);
        set.Counter(700, 1320, 600, Wood);
        for (var place = 0; place < 5; place++)
        {
            // Leaves out the middle bottle, whose place would be 790 + 2 * 110 = 1010; the burst
            // and the stream start at that x. Lamps is read here without a remainder, so it needs
            // at least five colours.
            if (place != 2)
                set.Bottle(790 + place * 110, 630, 150, Lamps[place]);
        }
        set.Thing("burst", 1010, 520, 190);
        set.Stream("gem sparkle cork", (1010, 440), (960, 200), (1150, 130), 7, 50, 44);
    }

    public static void Ansgar(Stagehand set)
    {
        // Without the town the horizon stays empty, and the light at 190 stands out alone just
        // above it.
        set.AtSea(Air.Night, horizon: 480, moonX: 700, seesTown: false);
        set.Scenery.Lighthouse(1180, 700, 2.6f, 0);
        set.Light(190, 470, 260, 1);
        set.Thing("sparkle", 190, 466, 84);
        set.Scenery.Quay(560, 1340, 680, 80);
        set.Scenery.Chair(1060, 730, facesLeft: true);
        set.Put("ansgar", 800, 730, .66f, Mood.Shocked, mirrored: true);
        set.Scenery.Motes(100, 700, 300, 600, 30);
    }

    public static void Tuuli(Stagehand set)
    {
        set.In("light", Air.Sea, zoom: 1.2f, across: 1);
        set.Fog(300, 640, .4f);
        set.Put("ruta", 860, 700, .54f, mirrored: true, lean: -4);
        set.Light(400, 430, 460);
        set.Put("tuuli", 340, 790, .88f, Mood.Shocked);
        // Three small notes of 22, 26 and 30 pass from tuuli towards ruta.
        set.Tune((570, 420), (640, 360), (720, 400), count: 3, firstSize: 22, lastSize: 30);
        set.Says("heart", 1010, 200, (930, 310));
        // A second fog, after the people, lies over their feet, while the first stays behind them.
        set.Fog(700, 760);
    }

    public static void Docket(Stagehand set)
    {
        set.In("props", zoom: 1.3f);
        set.Beam((1400, -20), (760, 660), 760);
        set.Put("docket", 380, 760, .82f, lean: 3);
        set.Counter(-40, 760, 620, Wood);
        set.Line("lanternTag makersMark basket", 90, 620, 620, 100);
        set.Light(760, 320, 300, .9f);
        set.Thing("nobodysUmbrella", 760, 320, 300, 14);
        set.Put("isobel", 1090, 760, .66f, Mood.Shocked, mirrored: true);
    }

    public static void Heron(Stagehand set)
    {
        set.In("flats", Air.Gold, zoom: 1.15f, across: 1);
        set.Put("heron", 330, 760, .82f, Mood.Shocked, lean: 5);
        set.Light(740, 560, 360, 1);
        // The whole dish is painted once for each side and clipped to one half, so rim and fish
        // match along the break.
        foreach (var side in Sides)
        {
            // The jagged edge is the same for both sides and only the outer corners change with
            // the side. At 200 by 130 they reach past the dish's radius of 116, so nothing else is
            // cut off.
            var half = Shape.Polygon((side * 200, -130), (10, -130), (-16, -50), (18, 0), (-12, 60), (8, 130), (side * 200, 130));
            // Has to come before the clip, so that the half moves and tilts with its piece: a side
            // of 1 puts it at 762, turned by 7 degrees. Both are undone at the end of each round,
            // the clip first.
            using var there = set.Brush.At(740 + side * 22, 570, side * 7);
            using var broken = set.Brush.Within(half);
            set.Brush.Disc(0, 0, 116, Cream);
            set.Brush.Band(Shape.Circle(0, 0, 96), Blue, 14);
            set.Thing("fish", 0, 0, 120);
        }
        set.Line("shell key boot spoon", 940, 1240, 690, 70);
        set.Put("keyring_crab", 1030, 620, .22f);
    }

    public static void Plumb(Stagehand set)
    {
        // A horizon at 20 fills nearly the whole plate with water, and a moon at -200 is out of
        // sight on the left.
        set.AtSea(Air.Sea, horizon: 20, moonX: -200, seesTown: false);
        set.Wash(Teal, .55f);
        set.Beam((300, -20), (520, 740), 520);
        set.Beam((900, -20), (1000, 740), 400);
        // After the wash and the beams, so the sea bed keeps its own colour.
        set.Scenery.Hill(730, -60, 1400, 70, Hex("#C9A878"));
        set.Stream("fish", (60, 300), (500, -40), (1280, 180), 12, 46, 80);
        set.Put("bowler_jelly", 140, 560, .26f, isAloft: true);
        set.Rings(930, 540, 300, count: 4);
        set.Thing("shell", 950, 560, 340, -14);
        set.Put("plumb", 540, 720, .76f, Mood.Blink, lean: 10);
        set.Bubbles(620, 260, 110, 18);
        set.Line("pearl chest", 1170, 1270, 690, 100);
    }
}
