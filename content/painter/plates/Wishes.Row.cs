/*
 * Paints wishes that belong to the street, the stage and the boats, one method to a performer and
 * a plate. At sea the layers are always sky and water, then people, then the hull or tub, then
 * waves in the water colour of the same air, so a change of air has to be made in both places.
 * People who stand on something other than the ground are put aloft, which takes away their shadow
 * and their pet. Crowd has no such choice, so those placed by it keep both.
 */
namespace Korvane.Painter;

/// <summary>What each performer wants most, on the day when it nearly happens. Every method bears its performer's id.</summary>
static partial class Wishes
{
    public static void Neri(Stagehand set)
    {
        set.AtSea(Air.Night, horizon: 470, moonX: 240, seesTown: false);
        set.Scenery.Quay(0, 1334, 650, 110);
        set.Scenery.Lanterns(-30, 300, 700, 150, 70, 7, 1);
        set.Brush.Rod(Navy, 20, (1010, 730), (1010, 150));
        // Begins where the post ends, at (1010, 150), and curves over to (904, 110), where the
        // lamp hangs; the three steps share these points.
        set.Brush.Rod(Navy, 12, (1010, 150), (990, 76), (930, 70), (904, 110));
        set.Thing("lampout", 904, 190, 170);
        set.Placard(1010, 400, 104, 60, 4, () => set.Brush.Write("213", 0, 15, 42, Plum, SKColors.Empty));
        set.Ladder((500, 760), (640, 330));
        set.Light(850, 230, 330, .8f);
        // Aloft because she is on the ladder, which has to be drawn before her; a shadow would
        // hang in the air.
        set.Put("neri", 610, 560, .6f, Mood.Normal, lean: 8, isAloft: true);
        set.Thing("sparkle", 862, 232, 70);
        set.Put("tallow", 300, 740, .44f, Mood.Shocked, lean: 6);
    }

    public static void Pim(Stagehand set)
    {
        set.In("guildHall", zoom: 1.2f, across: .2f);
        set.Light(667, 380, 520);
        set.Put("pim", 667, 440, .62f, strikes: true, isAloft: true);
        // Drawn after pim, so the drum covers his feet, and the amber top then goes over the drum.
        set.Thing("drum", 667, 590, 440);
        set.Brush.Fill(Shape.Oval(667, 520, 150, 36), Amber);
        // Six things from three names, so each comes twice; the second stream is its near mirror
        // image about 670.
        set.Stream("soup spoon bun", (480, 420), (330, 40), (130, 260), 6, 70, 100);
        set.Stream("soup bun spoon", (860, 420), (1000, 40), (1210, 260), 6, 70, 100);
        set.Crowd("tam wren", 110, 300, 770, .44f);
        set.Crowd("minnow zuri", 1030, 1230, 770, .44f);
    }

    public static void Corvin(Stagehand set)
    {
        set.In("theatre", zoom: 1.3f, down: .4f);
        // Before the beam, so the stage goes dark and the light and corvin do not.
        set.Dim(.5f);
        set.Beam((900, -20), (667, 660), 700);
        set.Put("corvin", 667, 660, .74f, Mood.Blink, lean: -3);
        set.Stream("flower forgetMeLots", (40, 620), (160, 60), (440, 280), 7, 100, 60);
        // Seven places over three names give five flowers and two hearts. They shrink from 100 to
        // 60 as they near him.
        set.Stream("flower flower heart", (1300, 620), (1180, 60), (930, 260), 7, 100, 60);
        set.Line("flower forgetMeLots flower flower forgetMeLots flower", 400, 940, 690, 70);
    }

    public static void Tallow(Stagehand set)
    {
        set.In("street", Air.Dusk, zoom: 1.3f, across: 0);
        set.Scenery.Lanterns(-20, 190, 1354, 120, 110, 11, 1.5f);
        set.Light(900, 300, 620);
        set.Scenery.LampPost(1120, 700, 1.7f);
        set.Put("neri", 960, 700, .46f, strikes: true);
        // Full size, with feet at 900 against neri's 700, which brings him far to the front of the
        // others.
        set.Put("tallow", 400, 900, 1, Mood.Shocked, lean: -2);
        set.Heap("mug", 700, 740, rows: 3, size: 76);
    }

    public static void Wren(Stagehand set)
    {
        set.In("street", Air.Day, zoom: 1.4f, across: 1);
        set.Rays(620, 300);
        set.Heap("album propbook notes who", 620, 760, rows: 4, size: 130);
        set.Tune((760, 300), (980, 0), (1280, 160));
        // The heap's peak is at 760 - 3.7 * 130 * .48, about 529, so feet at 530 stand on top of
        // it. Another row or size would need a new height here.
        set.Put("wren", 620, 530, .72f, strikes: true, isAloft: true);
        set.Put("corvin", 1120, 760, .56f, Mood.Blink, mirrored: true);
        set.Put("tam", 170, 760, .52f);
    }

    public static void Tam(Stagehand set)
    {
        set.In("harbour", Air.Night, zoom: 1.1f, across: 0);
        set.Stream("sheet duetSheet", (880, 660), (1300, 600), (1180, 110), 11, 90, 70);
        set.Put("tam", 600, 730, .72f, Mood.Blink);
        // Half a sine wave makes the arch: the heights are 290, 195, about 125, 100 and back
        // again. The 6 is one less than the number of notes, which brings the last down level with
        // the first.
        for (var note = 0; note < 7; note++)
            set.Note(250 + note * 115, 290 - 190 * MathF.Sin(note * MathF.PI / 6), 84, Lamplight);
        set.Put("wren", 200, 740, .5f, Mood.Sad, lean: 5);
    }

    public static void Rumble(Stagehand set)
    {
        set.OverTheRoofs(Air.Sea, 0, 0, 0);
        set.Rings(430, 400, 620);
        set.Bolt(150, 60, 1.2f);
        set.Bolt(720, 30, .9f);
        set.Roof(160, 700, 660);
        set.Put("rumble", 480, 660, .68f, Mood.Shocked, strikes: true);
        set.Thing("fog", 1080, 210, 320, 10);
        // Gives the cloud a face, an eye and a cheek for each side at equal distances from its
        // middle at 1080, so it comes after the cloud and moves with it.
        foreach (var side in Sides)
        {
            set.Brush.Dot(1080 + side * 30, 226, 7, Plum);
            set.Brush.Dust(1080 + side * 62, 250, 30, 18, Red, .8f);
        }
        set.Thing("sweat", 1200, 130, 70);
        set.Thing("suitcase", 1160, 350, 110, 14);
    }

    public static void Ruta(Stagehand set)
    {
        set.In("backstage", zoom: 1.3f, across: 0);
        set.Light(760, 380, 560);
        set.Stream("button pierToken button guildButton", (1320, 60), (1000, -20), (1010, 480), 16, 50, 80);
        set.Put("ruta", 580, 730, .8f, strikes: true);
        // Seven rows make 28 pieces with a peak near 512, just under the stream's end at 480.
        set.Heap("button button guildButton penny pierToken", 1030, 750, rows: 7, size: 74);
        set.Put("tuuli", 150, 750, .46f);
    }

    public static void Presto(Stagehand set)
    {
        set.In("curtain");
        set.Dim(.25f);
        set.Beam((300, -20), (480, 720), 720);
        set.Put("presto", 430, 740, .78f, Mood.Shocked, lean: -4);
        set.Thing("spring", 860, 640, 220);
        // The gulls grow from 60 to 130 as they come. The bend at 1500 is never reached; the curve
        // turns back near 1159.
        set.Stream("gull", (880, 480), (1500, 300), (740, 90), 13, 60, 130);
        set.Light(1180, 620, 200, .9f);
        set.Thing("feather", 1180, 620, 110, 20);
    }

    public static void Bram(Stagehand set)
    {
        set.AtSea(Air.Gold, horizon: 440, moonX: 1120);
        // Mast and sail first, then the crew, then the hull, which hides their feet and the foot
        // of the mast.
        set.Brush.Rod(Wood, 20, (700, 600), (700, -10));
        set.Brush.Fill(Shape.Closed((716, 10, 1), (980, 170), (1010, 400, 1), (716, 380, 1)), Cream);
        set.Tune((560, 260), (300, 0), (40, 200));
        set.Crowd("kofi skerry", 250, 430, 620, .46f);
        set.Crowd("dot bombardo", 900, 1080, 600, .46f);
        set.Put("bram", 667, 650, .72f, isAloft: true);
        set.Hull(667, 590, 1150, Navy);
        set.Waves(690, Air.Gold.Water);
        // The rope comes after the waves, so it hangs in front of the water.
        set.Cord((110, 540), (60, 640), (-10, 660));
    }

    public static void Skerry(Stagehand set)
    {
        set.AtSea(Air.Rose, horizon: 420, moonX: 1050, seesTown: false);
        set.Scenery.Lighthouse(130, 426, .7f, .6f);
        set.Stream("fish", (930, 560), (1130, 130), (1300, 520), 7, 60, 90);
        set.Put("ansgar", 360, 650, .5f, Mood.Shocked, lean: -18, isAloft: true);
        set.Put("skerry", 700, 570, .66f, lean: -6, strikes: true, isAloft: true);
        // Covers the feet of both, who lean by -18 and -6 while the boat itself tilts by -11.
        set.Hull(590, 560, 800, Red, degrees: -11);
        set.Waves(640, Air.Rose.Water);
        set.Stream("bun legalTea pie", (260, 330), (150, 160), (50, 240), 3, 60, 70);
    }

    public static void Dot(Stagehand set)
    {
        set.AtSea(Air.Day, horizon: 350, moonX: 1150);
        set.Put("minnow", 1040, 540, .42f, isAloft: true);
        set.Thing("ownFlag", 1180, 400, 150);
        set.Tub(1040, 470, 330, degrees: 5);
        // Ties the farther tub to the nearer one. It goes before dot and her tub, which then cover
        // whatever they overlap.
        set.Cord((700, 560), (800, 560), (890, 480));
        set.Put("dot", 460, 620, .8f, strikes: true, isAloft: true);
        set.Tub(470, 540, 560, degrees: -5);
        set.Waves(640, Air.Day.Water);
        set.Bubbles(150, 560, 120, 16);
        set.Bubbles(860, 400, 70, 8);
    }

    public static void Kofi(Stagehand set)
    {
        set.AtSea(Air.Dusk, horizon: 450, moonX: 180);
        set.Rings(930, 250, 380, count: 4);
        set.Light(930, 250, 420, .9f);
        // Shares its middle with the rings and the light, and comes last of the three to lie on
        // top.
        set.Note(930, 250, 300, Lamplight);
        set.Put("kofi", 470, 660, .7f, Mood.Blink, lean: -6, isAloft: true);
        // Before the hull, so the food looks out over the boat's side and does not hang on it.
        set.Line("pie basket mug baguette", 780, 1100, 570, 104);
        set.Hull(667, 620, 1200, Green);
        set.Waves(710, Air.Dusk.Water);
    }
}
