/*
 * Paints twelve finished scenes, each a method that takes a Stagehand through a fixed list of
 * steps. A scene lays its ground first, since that paints over the plate and gives Scenery the new
 * air; from there on, later steps cover earlier ones, so the order of calls is the depth of the
 * picture. All keeps the methods as delegates, and a method's place in it is its number. Tilts,
 * wobbles and heap picks come from the Stagehand's one seeded dice, so a step added in the middle
 * can shift those of the steps after it.
 */
namespace Korvane.Painter;

/// <summary>Scenes from the troupe's story and the town's year.</summary>
static class TownPlates
{
    /// <summary>In the order of their numbers, from 1.</summary>
    public static readonly Action<Stagehand>[] All =
    [
        GreyRow, LeavingTomorrow, Complaint, SoupForForty, MostlyRain, FullHouse, WaitingForTheKettle, LastLampOut, LastUmbrella, Corks,
        Regatta, Everybody,
    ];

    static void GreyRow(Stagehand set)
    {
        set.In("street", Air.Night, zoom: 1.2f);
        // Comes before the lamps and the figure, so the wash can reach only the street and they
        // keep their own colours.
        set.Wash(Hex("#6E6A8A"), .7f);
        set.Line("lampout lampout lampout lampout lampout lampout lampout", 90, 1244, 110, 110);
        set.Fog(480, 700, .2f);
        set.Light(800, 400, 420, .9f);
        set.Put("neri", 640, 730, .66f, Mood.Sad);
        set.Thing("suitcase", 1000, 670, 140);
    }

    static void LeavingTomorrow(Stagehand set)
    {
        set.AtSea(Air.Day, horizon: 380, moonX: 200);
        set.Scenery.Boat(900, 540, 3.4f, 0);
        set.Line("gull flower gull gull", 720, 1080, 470, 60);
        set.Scenery.Quay(0, 1334, 630, 130);
        set.Scenery.Bollard(700, 700, 1.6f);
        // The rope starts at the bollard's own x of 700 and lies over it, so it has to follow the
        // bollard and move with it.
        set.Cord((700, 660), (690, 580), (660, 490));
        set.Put("bram", 330, 740, .72f, Mood.Normal);
        set.Says("calendar", 590, 190, (480, 300));
        // Two rows make 1 + 2 = 3 things, but the dice pick the names, so one may come twice and
        // another not at all.
        set.Heap("chest suitcase crate", 1150, 750, rows: 2, size: 130);
    }

    static void Complaint(Stagehand set)
    {
        set.In("theatre", zoom: 1.1f);
        set.Crowd("pim bram corvin", 620, 1060, 560, .42f);
        // The bend pulls the curve without being reached: the fifth of nine notes lies near (575,
        // 178), not at (560, 60), before a wobble of up to .55 of its size.
        set.Tune((760, 260), (560, 60), (420, 330), count: 9);
        set.Put("odile", 240, 1010, 1.02f, Mood.Blink, mirrored: true, lean: 3);
        set.Thing("scroll", 560, 690, 130, 70);
    }

    static void SoupForForty(Stagehand set)
    {
        set.In("backstage", zoom: 1.1f);
        set.Light(667, 420, 520);
        set.Put("zuri", 1040, 720, .62f, mirrored: true);
        set.Put("pim", 300, 720, .7f, Mood.Shocked);
        set.Heap("soup", 667, 740, rows: 6, size: 96);
        set.Says("seat", 470, 200, (390, 340));
    }

    static void MostlyRain(Stagehand set)
    {
        set.OverTheRoofs(Air.Night, 960, 220, 110);
        // The roof's 670 is also the height of his feet, so the two numbers change together.
        set.Roof(260, 900, 670);
        set.Put("corvin", 600, 670, .66f, Mood.Blink);
        set.Thing("brolly2", 790, 560, 130, 14);
        set.Tune((760, 330), (1000, 460), (1280, 300), count: 6);
        set.Rain();
    }

    static void FullHouse(Stagehand set)
    {
        // With .5 the part that zoom pushes off the plate is shared evenly by top and foot; the
        // default of 1 would take it all from the top.
        set.In("theatre", zoom: 1.1f, down: .5f);
        set.Light(667, 400, 620);
        set.Crowd("corvin odile neri zuri bram pim", 230, 1110, 560, .44f, sway: 8);
        set.Confetti();
        // Shifts the origin down by 200 for the audience alone; the gull comes after the shift has
        // ended and is placed by the plate's own numbers.
        using (set.Brush.At(0, 200))
            set.Scenery.Audience(520, rise: 70, scale: 2.1f, far: .25f);
        set.Thing("gull", 1090, 570, 100);
    }

    static void WaitingForTheKettle(Stagehand set)
    {
        set.In("quayDay", zoom: 1.25f);
        set.Crowd("zuri bram", 150, 400, 700, .56f, Mood.Shocked);
        set.Crowd("pim odile", 950, 1190, 680, .56f, Mood.Sad);
        set.Put("neri", 667, 660, .58f, Mood.Shocked);
        set.Counter(60, 1274, 610, Cream);
        // Five names over this span put the third, the kettle, at exactly 667, right in front of
        // neri.
        set.Line("cake spoon kettle spoon bun", 260, 1074, 600, 130);
        set.Says("mug", 860, 140, (770, 250));
    }

    static void LastLampOut(Stagehand set)
    {
        set.In("light", Air.Rose);
        set.Rays(200, 480);
        set.Ladder((1250, 740), (1130, 400));
        set.Crowd("wren neri ansgar", 130, 520, 720, .44f, Mood.Blink, sway: 8);
        set.Scenery.LampPost(1060, 740, 1.5f);
        set.Put("tallow", 860, 740, .62f, Mood.Normal);
    }

    static void LastUmbrella(Stagehand set)
    {
        set.In("pier", Air.Night, zoom: 1.15f, down: .6f);
        // The bend at 1700 only throws the curve outwards: before the wobble it turns back near
        // 1173.
        set.Stream("brolly0 brolly1 brolly2 brolly3", (760, 260), (1700, 240), (500, 60), 16, 60, 130);
        set.Stream("brolly2 brolly3 brolly0", (420, 80), (-100, 160), (180, 560), 9, 130, 80);
        set.Rain(160);
        set.Light(760, 400, 380, .9f);
        set.Put("neri", 560, 700, .62f);
        set.Put("brolly_bat", 900, 560, .3f, Mood.Sad, lean: -10, isAloft: true);
    }

    static void Corks(Stagehand set)
    {
        set.Indoors("#43355E", "#54456A");
        set.Rays(667, 560);
        // Offsets from 667 are multiplied by the side, so a side and its negative give mirrored
        // fountains.
        foreach (var side in Sides)
        {
            set.Tune((667 + side * 200, 480), (667 + side * 260, 40), (667 + side * 620, 120), count: 14, lastSize: 90);
            set.Stream("cork", (667 + side * 420, 620), (667 + side * 500, 100), (667 + side * 80, 60), 11, 50, 70);
        }
        set.Crowd("neri bram", 170, 390, 720, .48f);
        set.Crowd("zuri wren", 950, 1170, 720, .48f);
        set.Put("quist", 667, 730, .66f, Mood.Shocked);
        for (var place = 0; place < 15; place++)
            set.Bottle(30 + place * 91, 770, 100, Lamps[place % Lamps.Length]);
    }

    static void Regatta(Stagehand set)
    {
        set.AtSea(Air.Day, horizon: 300, moonX: 1200);
        set.Scenery.Lanterns(-20, 20, 1354, 20, 70, 12, 1.1f);
        // The rider goes before his suitcase, which shares his point and his tilt of -16, so it
        // hides his feet and both rock as one. Aloft, he throws no shadow on the water.
        set.Put("bombardo", 200, 560, .46f, Mood.Shocked, lean: -16, isAloft: true);
        set.Thing("suitcase", 200, 560, 290, -16);
        set.Put("pim", 600, 560, .5f, isAloft: true);
        set.Thing("pot", 600, 550, 300, 6);
        // Covers the foot of the two farther vessels; dot and her tub come later, with waves of
        // their own, and so float nearer.
        set.Waves(580, Air.Day.Water);
        set.Put("dot", 1040, 660, .62f, strikes: true, mirrored: true, isAloft: true);
        set.Tub(1040, 600, 440, degrees: -8);
        set.Waves(690, Air.Day.Water);
    }

    static void Everybody(Stagehand set)
    {
        const int Rows = 4;
        set.In("curtain");
        set.Light(667, 400, 760);
        set.Scenery.Lanterns(-20, 20, 1354, 20, 30, 14, 1);
        var people = World.Performers.OrderBy(performer => performer.Bust.MidY).ToList();
        // Rounds up so that nobody is left for a fifth row: 30 people would give (30 + 3) / 4 = 8,
        // and rows of 8, 8, 8 and 6.
        foreach (var (index, row) in people.Chunk((people.Count + Rows - 1) / Rows).Index())
        {
            // Four rows have their feet at 340, 470, 600 and 730 and grow from .3 to .36, the
            // nearest last. Odd rows are drawn in by 34 at both ends, which staggers them. A row
            // needs two people or more, as Crowd divides by one less than their number.
            var (feet, margin) = (340 + index * 130, 80 + index % 2 * 34);
            set.Crowd(string.Join(' ', row.Select(performer => performer.Id)), margin, 1334 - margin, feet, .3f + index * .02f);
        }
        set.Thing("gull", 1270, 690, 90);
        set.Confetti(70);
    }
}
