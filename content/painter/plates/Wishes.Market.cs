/*
 * Paints wishes set in the market, at the harbour, over the roofs and indoors, one method to a
 * plate. A method lays a ground through In, Indoors or OverTheRoofs and then adds light, people
 * and things from far to near. People are placed by their feet and things by their middles, so a
 * counter, quilt or cloth drawn after someone hides the part of them that should be behind it.
 * Where a shape, a moved origin or a list of points is shared by several steps, those steps have
 * to stay in agreement.
 */
namespace Korvane.Painter;

static partial class Wishes
{
    public static void Zuri(Stagehand set)
    {
        set.In("market", Air.Dusk, zoom: 1.15f);
        set.Light(667, 380, 620);
        set.Crowd("heron crumb bram", 90, 420, 660, .5f, Mood.Blink, sway: 10);
        set.Crowd("rumble neri pim", 920, 1250, 650, .5f, Mood.Blink, sway: 10);
        set.Put("zuri", 667, 690, .76f);
        // Follows the people and stands at 610, above their feet at 650 to 690, so they seem to be
        // behind it; the food comes later still and lies in front.
        set.Counter(-60, 1394, 610, Cream);
        // Nine names stand 149.25 apart, which puts the fifth, potForForty, at 667 in front of
        // zuri. Adding a name at one end would move it off her.
        set.Line("pie soup bun fish potForForty fish cake soup basket", 70, 1264, 620, 124);
        set.Snore(1080, 250);
    }

    public static void Minnow(Stagehand set)
    {
        // Across 0 keeps the market's left edge on the plate, and the whole extra width from the
        // zoom runs off to the right.
        set.In("market", Air.Day, zoom: 1.4f, across: 0);
        // The bend lies above the plate at -160, yet the curve itself climbs no higher than about
        // 41 before the wobble.
        set.Stream("news", (60, 620), (200, -160), (1280, 110), 14, 70, 100);
        // The callback draws in the placard's own space, which is why its numbers run below zero;
        // on the plate itself they would land in the top left corner.
        set.Placard(900, 430, 500, 540, 5, () =>
        {
            // The missing N is meant: the red caret and the red N below put it in, and would have
            // nothing to mend if the word were spelt in full.
            set.Brush.Write("MINOW", 0, -150, 112, Plum, SKColors.Empty, room: 440, strong: true);
            set.Brush.Ink(Red, 8, (-10, -120), (16, -150, 1), (40, -120));
            set.Brush.Write("N", 18, -226, 54, Red, SKColors.Empty, strong: true);
            Portraits.Thumbnail(set.Brush, World.Who("minnow"), Shape.Box(-214, -90, 260, 300, 6), Mood.Happy);
            // Nine lines stand 34 apart, and their right ends repeat 214, 194, 174, like the
            // ragged edge of print.
            for (var line = 0; line < 9; line++)
                set.Brush.Ink(Violet, 6, (74, -76 + line * 34), (214 - line % 3 * 20, -75 + line * 34));
        });
        set.Put("minnow", 340, 750, .9f, Mood.Shocked, lean: -4);
    }

    public static void Tolliver(Stagehand set)
    {
        // Across 1 keeps the right edge instead, so the extra width runs off to the left.
        set.In("market", Air.Sea, zoom: 1.3f, across: 1);
        set.Fog(260, 600);
        set.Put("tolliver", 430, 700, .74f, mirrored: true, strikes: true);
        set.Counter(140, 900, 590, Wood);
        set.Light(780, 440, 300, .9f);
        set.Thing("fog", 780, 480, 260);
        set.Thing("lanternTag", 860, 570, 90, -20);
        set.Crowd("quist isobel", 1030, 1240, 860, .6f, Mood.Shocked);
        // The three names repeat over seven places, giving five coins and two purses, and they
        // shrink from 70 to 50 on the way.
        set.Stream("coin purse coin", (1180, 300), (1000, 60), (800, 260), 7, 70, 50);
    }

    public static void Saffi(Stagehand set)
    {
        set.In("harbour", Air.Night, zoom: 1.3f, across: 1);
        set.Beam((1340, 200), (520, 730), 760);
        // Five rows make 15 things. The name legalTea stands twice among five, so it has two
        // chances in five at each pick.
        set.Heap("legalTea parcel tin legalTea crate", 190, 750, rows: 5, size: 120);
        set.Put("saffi", 560, 740, .76f, Mood.Blink, lean: -5);
        set.Put("docket", 1090, 740, .66f, lean: -4);
        // Has to come before the kettle and the mug, which are placed to stand on its top.
        set.Scenery.Barrel(830, 740, 1.9f);
        set.Thing("kettle", 810, 550, 120);
        set.Thing("mug", 890, 576, 64);
        set.Says("legalTea", 830, 190, (690, 300));
    }

    public static void Selka(Stagehand set)
    {
        set.OverTheRoofs(Air.Night, 0, 0, 0);
        // These corners serve twice, for the outline and for the stars, so a moved point takes its
        // star along. The outline is drawn first and the stars cover its joints.
        Knot[] cat =
        [
            (760, 130), (820, 200), (900, 200), (960, 130), (980, 280), (1100, 340), (1200, 420), (1270, 260), (1220, 490), (860, 490),
            (750, 290),
        ];
        set.Brush.Line(Shape.Polygon(cat), Cream, 3, .7f);
        foreach (var star in cat)
        {
            set.Light(star.X, star.Y, 60);
            set.Brush.Star(star.X, star.Y, 17, Lamplight);
        }
        set.Line("sparkle sparkle", 820, 910, 270, 36);
        set.Light(590, 110, 240, 1);
        set.Thing("star", 590, 110, 110);
        set.Thing("lanternTag", 620, 190, 70, -20);
        set.Roof(40, 620, 680);
        set.Put("selka", 350, 680, .66f, lean: 4);
        set.Thing("starMap", 590, 630, 110, 8);
    }

    public static void Tick(Stagehand set)
    {
        set.In("hill", Air.Gold, zoom: 1.2f, across: 1, down: .5f);
        set.Rays(1250, 620);
        set.Stream("calendar clock chit watch", (620, 420), (300, 60), (40, 300), 9, 100, 56);
        set.Roof(300, 1000, 700);
        set.Put("tock", 470, 700, .3f, Mood.Blink, lean: -8);
        // Aloft at 620, 80 above the roof's 700, so without a shadow; tock has his feet on the
        // roof and keeps his.
        set.Put("tick", 880, 620, .72f, lean: 18, strikes: true, mirrored: true, isAloft: true);
        set.Thing("fastWatch", 620, 590, 130, 10);
    }

    public static void Tock(Stagehand set)
    {
        set.In("hall", Air.Day, zoom: 1.5f, down: .45f);
        set.Light(667, 420, 560, .4f);
        set.Cord((130, -10), (220, 520));
        set.Cord((1200, -10), (1120, 520));
        // Lean turns clockwise about the feet, so -62 lays him down with his head to the left. The
        // cloth comes next and covers him from the front, between the ends of the two cords.
        set.Put("tock", 800, 620, .74f, Mood.Blink, lean: -62, isAloft: true);
        set.Brush.Fill(Shape.Closed((210, 500, 1), (667, 600), (1130, 500, 1), (667, 720)), Rose);
        // Its middle at 660 lies halfway between the cloth's upper edge at 600 and its lower edge
        // at 720.
        set.Brush.Band(Shape.Open((210, 500), (667, 660), (1130, 500)), Cream, 18);
        set.Thing("hourglass", 960, 490, 120, 70);
        set.Snore(560, 230);
    }

    public static void Semly(Stagehand set)
    {
        set.Indoors("#5E8A88");
        set.Window(60, 70, 240, 320, Air.Day);
        set.Window(1034, 70, 240, 320, Air.Day);
        // A sway of 0 stands them upright, though the dice are still thrown. This row goes before
        // the counter, which hides its legs, and the second row after it, in front.
        set.Crowd("heron ottoline crumb tansy tuuli", 560, 1200, 520, .4f, Mood.Shocked, sway: 0);
        set.Counter(450, 1340, 490, Wood);
        set.Crowd("tick wren pim minnow dot", 560, 1060, 720, .42f, Mood.Shocked, sway: 0);
        set.Put("tock", 1230, 730, .42f, Mood.Blink, lean: 8);
        set.Light(260, 400, 400, .5f);
        set.Put("semly", 220, 790, .8f, Mood.Blink);
    }

    public static void Crumb(Stagehand set)
    {
        set.Indoors("#C9A070");
        set.Window(860, 70, 360, 340, Air.Day);
        set.Shelf(60, 620, 170);
        // At 124 the middles are 46 above the shelf's 170, about half of the size of 100, so the
        // loaves rest on the board.
        set.Line("bun baguette pie bun cake", 120, 560, 124, 100);
        set.Beam((1040, 240), (560, 700), 860);
        // The bed is built in layers: post, pillow, sleeper, quilt. He leans 48 degrees to the
        // left from feet at 700, which brings his head towards the pillow, and the quilt has to
        // follow him to cover him.
        set.Brush.Fill(Shape.Box(90, 330, 44, 430, 14), Wood);
        set.Brush.Fill(Shape.Box(130, 450, 360, 200, 70), Cream);
        set.Put("crumb", 700, 690, .78f, Mood.Blink, lean: -48, isAloft: true);
        set.Quilt(130, 570, 840, 240);
        set.Snore(590, 330);
        set.Brush.Puffs(Cream, (1180, 520, 80), (1110, 570, 70), (1250, 580, 70), (1180, 600, 80));
        set.Thing("pot", 1180, 680, 220);
    }

    public static void Pell(Stagehand set)
    {
        set.Indoors("#6E8FA6");
        set.Shelf(700, 1290, 170);
        set.Line("potion fireflies legalTea potion polish", 760, 1230, 122, 100);
        set.Placard(130, 190, 170, 230, -3, () => set.Thing("quest", 0, 0, 160));
        set.Light(450, 380, 460);
        set.Put("pell", 430, 740, .82f, Mood.Shocked, lean: -4);
        set.Thing("seat", 990, 590, 380);
        // Drawn after the seat to be on it, and aloft so that no shadow falls across it.
        set.Put("sock_eel", 990, 640, .5f, isAloft: true);
        set.Says("cure", 750, 300, (860, 380));
        set.Line("spoon mug", 720, 790, 700, 80);
    }

    public static void Isobel(Stagehand set)
    {
        set.In("quayDay", zoom: 1.3f, across: .8f);
        // One shape both tints the shower and bounds its rain, so the two cannot drift apart. The
        // neighbours at 190 and 1130 stand outside it.
        var shower = Shape.Polygon((540, 120), (800, 120), (900, 760), (434, 760));
        set.Brush.Flat(shower, Faded(Navy, .45f));
        set.Put("rumble", 190, 730, .52f, lean: 4);
        set.Thing("flower", 350, 540, 100);
        set.Put("tansy", 1130, 730, .52f, Mood.Shocked);
        set.Put("isobel", 667, 740, .66f, strikes: true);
        // The rain is clipped to the shower and falls in front of isobel. The clip ends with this
        // step, so the cloud after it is drawn whole and hides the shower's upper edge.
        using (set.Brush.Within(shower))
            set.Rain(700);
        set.Thing("fog", 667, 90, 330);
    }

    public static void Bodkin(Stagehand set)
    {
        set.In("backstage", Air.Gold, zoom: 1.15f, across: 1);
        set.Light(760, 380, 520);
        set.Brush.Rod(Wood, 14, (860, 720), (860, 260));
        set.Brush.Fill(Shape.Oval(860, 724, 110, 18), Wood);
        set.Thing("lighthouseCoat", 860, 440, 380);
        set.Thing("gull", 860, 220, 150);
        set.Put("bodkin", 440, 740, .78f, mirrored: true, lean: 4);
        // The thread comes after both the coat and bodkin, so that it can run across them.
        set.Brush.Ink(Red, 5, (640, 380), (720, 240), (1040, 300), (1060, 560), (760, 640), (1140, 690));
        set.Line("reel cloth moonCloth", 1160, 1290, 690, 100);
        set.Heap("offcuts thimble reel", 140, 740, rows: 3, size: 90);
    }

    public static void Dagna(Stagehand set)
    {
        set.In("harbour", Air.Gold, zoom: 1.15f, across: 0);
        set.Rings(800, 300, 760, count: 6);
        set.Brush.Rod(Wood, 26, (540, 720), (560, 60, 1), (1060, 60, 1), (1080, 720));
        set.Thing("greatBell", 810, 280, 440, -12);
        set.Put("dagna", 330, 750, .72f, mirrored: true, strikes: true);
        set.Stream("letter", (1330, 160), (1150, 260), (1180, 560), 6, 60, 84);
        // The peak of five rows is at 760 - 4.7 * 90 * .48, about 557, which is where the stream
        // of letters above comes down, at 560.
        set.Heap("letter", 1130, 760, rows: 5, size: 90);
    }

    public static void Tansy(Stagehand set)
    {
        set.OverTheRoofs(Air.Dusk, 640, 290, 190);
        set.Scenery.Lighthouse(1250, 800, 1.9f, .2f);
        set.Scenery.Lanterns(-10, 500, 640, 566, 0, 6, 1.1f);
        // Runs through the same two points as the lanterns, and tansy's feet are at its middle
        // height of 566; all three have to move together.
        set.Cord((-10, 500, 1), (640, 566, 1), (1240, 470, 1));
        set.Put("tansy", 660, 566, .62f, lean: -5, isAloft: true);
        set.Line("gull gull", 960, 1050, 482, 64);
    }

    public static void Noor(Stagehand set)
    {
        set.Indoors("#3D3A6E", "#5B4A66");
        set.Scenery.Hearth(150, 620);
        foreach (var (y, count) in new[] { (20, 12), (130, 9) })
            set.Scenery.Lanterns(-20, y, 1354, y, 60, count, 1.2f);
        set.Light(950, 420, 480, .9f);
        set.Put("noor", 520, 790, .84f, Mood.Blink, lean: 4);
        // The bubble is filled, outlined and given its shine before the note, which would
        // otherwise lie under the glass. The note's glow of 130 * 1.3 = 169 nearly matches the
        // radius of 170.
        set.Brush.Flat(Shape.Circle(980, 440, 170), Faded(Glass, .3f));
        set.Brush.Line(Shape.Circle(980, 440, 170), Cream, 4);
        set.Brush.Shine((860, 400), (890, 340), (950, 304));
        set.Note(990, 450, 130, Lamps[^1]);
        set.Bubbles(1180, 680, 90, 8);
    }
}
