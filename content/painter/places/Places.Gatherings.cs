/*
 * Composes two places where people gather, a hall and an arena, by painting from back to front, so
 * that later calls cover earlier ones. Both methods fit the Compose delegate of Place, which clips
 * the canvas and fills it with haze before calling, and reads the scenery's Life afterwards.
 * Paired things are painted once per side around the middle of the picture, and both methods hang
 * their banners through Pennant.
 */
namespace Korvane.Painter;

static partial class Places
{
    /// <summary>The guild's hall: an old boat shed, open to the harbour, with the stew pot on.</summary>
    public static void GuildHall(Gouache brush, Scenery scenery)
    {
        // The wall, the gate, the inner posts and the floor all take their foot from this, but the
        // view in the gate has its own heights and must be moved by hand.
        const float FloorY = 510;
        var beam = Hex("#6B4040");
        scenery.Planks("#8A5A56", 0, FloorY, 70);
        // Symmetric about x 667: the feet at 440 and 894 each lie 227 away.
        var gate = Shape.Closed((440, FloorY, 1), (440, 280), (520, 160), (667, 120), (814, 160), (894, 280), (894, FloorY, 1));
        // The houses and water run from 430 to 900, past both gate posts, and rely on this clip to
        // be cut to the opening.
        using (brush.Within(gate))
        {
            scenery.Sky(Width, 400, 770, 220, 30);
            scenery.Row(430, 900, 392, 40, 48, .7f);
            scenery.Water(430, 900, 390, 124, 480, 560, 660, 760, 850);
            scenery.Boat(580, 450, .62f, 0);
        }
        // Painted after the clip has ended, so the full width of the frame shows and hides the cut
        // edge of the view.
        brush.Band(gate, beam, 24);
        // Inside the block x counts outward from the middle, so one set of numbers serves both
        // halves.
        foreach (int side in Sides)
            using (brush.At(Width / 2f, 0, mirror: side < 0))
            {
                brush.Band(Shape.Open((0, 6), (330, 110), (420, 300), (426, FloorY)), beam, 22);
                brush.Band(Shape.Open((250, -20), (560, 90), (650, 320), (656, FloorY + 10)), Shade(beam), 34);
                Pennant(brush, 318, 180, side < 0 ? Teal : Red, side < 0 ? "anchorline" : "oil");
            }
        brush.Band(Shape.Open((-10, 62), (Width + 10, 62)), beam, 24);
        Icons.Draw(brush, "board", 1168, 300, 150);
        Icons.Draw(brush, "menu", 164, 190, 104);
        scenery.Floor("#A0694F", FloorY);
        brush.Fill(Shape.Oval(667, 650, 330, 62), Hex("#9E4A56"), .6f);
        brush.Line(Shape.Oval(667, 650, 300, 50), Gold, 4, .7f);
        brush.Glow(667, 470, 560, Hex("#FFB870"), .3f);
        scenery.Hearth(160, 560);
        scenery.Table(1150, 650, ["mug", "pie", "bun", "kettle"]);
        scenery.Barrel(352, 566, 1.1f);
        scenery.Crate(940, 556, 66);
        // Two strings meet at (667, 70), and their far ends lie 687 away on either side, beyond
        // the picture.
        scenery.Lanterns(-20, 70, 667, 70, 44, 6, .95f);
        scenery.Lanterns(667, 70, 1354, 70, 44, 6, .95f);
        scenery.Motes(300, 1040, 160, 600, 22);
    }

    /// <summary>The ring at the end of the Long Pier, where troupes play against each other.</summary>
    public static void Arena(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Width, 330, 667, 150, 46);
        scenery.Cloud(330, 110, 1.5f, .5f);
        scenery.Cloud(1000, 130, 1.7f, .5f);
        scenery.Row(380, 960, 300, 36, 40, .85f);
        // Far rows come first. From tier 0 to 3 the height goes 296, 338, 380, 422 and the size .7
        // to 1.12, while the last value falls from .62 to .2.
        for (int tier = 0; tier < 4; tier++)
            scenery.Audience(296 + tier * 42, 110 - tier * 4, .7f + tier * .14f, .62f - tier * .14f);
        var ring = Shape.Oval(667, 660, 900, 222);
        brush.Band(Shape.Oval(667, 650, 910, 226), Hex("#B83B4A"), 36);
        brush.Line(Shape.Oval(667, 634, 920, 228), Gold, 6);
        // The ring's top is at 660 - 222 = 438, so a floor that begins at 430 fills it without a
        // gap.
        using (brush.Within(ring))
        {
            scenery.Floor("#B5765A", 430);
            using var lying = brush.At(667, 610);
            // Squashes what follows so that it lies on the floor: the circle of 400 becomes 104
            // high from its centre. It ends with the block, when lying is disposed.
            brush.Canvas.Scale(1, .26f);
            brush.Line(Shape.Circle(0, 0, 400), Faded(Gold, .6f), 22, .55f);
            brush.Flat(Shape.Star(350, 8, .42f), Faded(Cream, .22f));
            brush.Glow(0, 0, 620, Hex("#FFD58A"), .4f);
        }
        foreach (int side in Sides)
            using (brush.At(Width / 2f, 0, mirror: side < 0))
            {
                brush.Ground(590, 600, 60, 12);
                brush.Rod(Gold, 12, (590, 596), (590, 70));
                brush.Star(590, 58, 24, Gold);
                brush.Rod(Gold, 6, (530, 150), (650, 150));
                Pennant(brush, 590, 150, side < 0 ? Teal : Red, side < 0 ? "oil" : "gull");
            }
        // The outer ends, 77 and 1257, are 590 from the middle, where the poles stand; move them
        // together.
        scenery.Lanterns(77, 84, 667, 30, 54, 7, .9f);
        scenery.Lanterns(667, 30, 1257, 84, 54, 7, .9f);
        scenery.Gulls(667, 170, 130);
        scenery.Motes(200, 1140, 200, 620, 26);
    }

    /// <summary>
    /// Hangs a banner with the middle of its top edge at (x, y), measured in whatever shift or
    /// mirroring the caller has set.
    /// </summary>
    static void Pennant(Gouache brush, float x, float y, SKColor colour, string crest)
    {
        using var hanging = brush.At(x, y);
        // The sides reach down 180 but the middle only 152, which cuts the notch. The gold line
        // below repeats the outline about 9 further in.
        brush.Fill(Shape.Polygon((-48, 0), (48, 0), (48, 180), (0, 152), (-48, 180)), colour);
        brush.Line(Shape.Polygon((-39, 10), (39, 10), (39, 164), (0, 141), (-39, 164)), Gold, 2.4f, .8f);
        Icons.Draw(brush, crest, 0, 72, 64);
    }
}
