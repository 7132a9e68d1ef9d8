/*
 * Chooses the performer's tool and paints a set of hand-held props and instruments. OwnOr maps
 * look.Tool to a painter and falls back on the one its caller passes in. The painters take no
 * position: they draw around the origin of the transform in force, with up negative, so the caller
 * has to place that origin first. Later shapes cover earlier ones, and the order of the steps is
 * what hides the joints between blade, grip, body and fittings.
 */
namespace Korvane.Painter;

sealed partial class Figure
{
    static readonly SKColor Varnish = Hex("#C06A35");

    /// <summary>Paints the performer's own tool, or else what is usual.</summary>
    void OwnOr(Action usual)
    {
        // Foghorn and Organ need this width, so they are wrapped in lambdas to fit the
        // argument-free Action. A shoulder of 100 gives 96.
        float width = look.Shoulder - 4;
        Action paint = look.Tool switch
        {
            Tool.Snuffer => Snuffer,
            Tool.Beacon => Beacon,
            Tool.Oar => Oar,
            Tool.Net => Net,
            Tool.LampTree => LampTree,
            Tool.Gavel => Gavel,
            Tool.Stamp => Stamp,
            Tool.GreatBell => GreatBell,
            Tool.ThunderSheet => ThunderSheet,
            Tool.Anchor => Anchor,
            Tool.Gazette => Gazette,
            Tool.WoodenSword => WoodenSword,
            Tool.LongRose => LongRose,
            Tool.Sabre => Sabre,
            Tool.Needle => Needle,
            Tool.Quill => Quill,
            Tool.FurledUmbrella => FurledUmbrella,
            Tool.TuningFork => TuningFork,
            Tool.BlownUmbrella => BlownUmbrella,
            Tool.PaperParasol => PaperParasol,
            Tool.BatParasol => BatParasol,
            Tool.Duster => Duster,
            Tool.Washtub => Washtub,
            Tool.DoubleBass => DoubleBass,
            Tool.MoonHarp => MoonHarp,
            Tool.HalfCello => HalfCello,
            Tool.Cake => Cake,
            Tool.Foghorn => () => Foghorn(width),
            Tool.Organ => () => Organ(width),
            _ => usual,
        };
        // One painter runs, not both: a listed tool replaces usual altogether. A tool without an
        // arm of its own ends up here with usual, which therefore must not be null.
        paint();
    }

    void Knife()
    {
        brush.Fill(Shape.Closed((-7, -20, 1), (-10, -84), (2, -106), (9, -84), (7, -20, 1)), Steel);
        brush.Rod(Hex("#C4543F"), 13, (0, -22), (0, 24));
    }

    void LampGlaive()
    {
        brush.Band(Shape.Open((0, 250), (2, 0), (0, -330)), Wood, 13, 1, .8f, SKStrokeCap.Round);
        for (int i = 0; i < 3; i++)
            brush.Band(Shape.Open((-7, -40 - i * 12), (7, -44 - i * 12)), look.Second, 6, .5f);
        brush.Fill(Shape.Closed((-4, -268, 1), (-46, -286), (-78, -340), (-74, -396, 1), (-44, -352), (-2, -330, 1)), Steel);
        brush.Line(Shape.Open((-14, -296), (-48, -318), (-68, -362)), Hex("#FFFFFF"), 4, .8f);
        brush.Band(Shape.Open((0, -322), (14, -366), (58, -366), (66, -336)), Gold, 8, 1, .6f, SKStrokeCap.Round);
        // The origin moves to the end of the hook at (66, -336), so the lantern has to follow if
        // that point changes. Posed gives no turn when standing and -44 in a strike.
        using (brush.At(66, -334, Posed(0, -44)))
            brush.Lantern(1.15f); // still hangs when the pole is swung
        brush.Fill(Shape.Oval(0, -326, 11, 11), Gold);
    }

    void Rapier()
    {
        brush.Fill(Shape.Closed((-6, -14, 1), (-3.5, -200), (0, -292, 1), (3.5, -200), (6, -14, 1)), Steel, .8f, .8f);
        brush.Band(Shape.Open((0, -22), (-30, -22), (-34, 12), (-8, 26)), Gold, 6, .8f, .6f, SKStrokeCap.Round);
        brush.Band(Shape.Open((-20, -20), (20, -26)), Gold, 9, .8f, .6f, SKStrokeCap.Round);
        brush.Band(Shape.Open((0, -14), (0, 30)), look.Main, 11, .8f, .6f, SKStrokeCap.Round);
        brush.Line(Shape.Open((0, 36), (8, 62), (2, 92)), look.Second, 7);
    }

    /// <summary>
    /// width is half the span of the bellows, which are centred on the origin. The folds are
    /// painted first and the two wooden ends then go over their outer edges.
    /// </summary>
    void Concertina(float width)
    {
        int count = 7;
        for (int i = 0; i < count; i++)
        {
            // With width 70 each of the seven folds is 20 wide; they start at x = -70, -50 and so
            // on up to 50, and the last ends at 70. width is a float, so dividing by count keeps
            // the fraction.
            float x = -width + width * 2 / count * i,
                step = width * 2 / count;
            brush.Fill(
                Shape.Closed(
                    (x, -42, 1), (x + step * .5, -54, 1), (x + step, -42, 1), (x + step, 42, 1), (x + step * .5, 54, 1), (x, 42, 1)),
                i % 2 == 0 ? look.Second : Light(look.Second),
                1, .7f);
        }
        // Each end begins 6 units inside the bellows and so hides the outermost edge. Mirroring
        // lets one set of points, drawn for the right, serve the left as well.
        foreach (int side in Sides)
            using (brush.At(side * width, 0, mirror: side < 0))
            {
                brush.Fill(Shape.Closed((-6, -58, 1), (26, -46, 1), (30, 0), (26, 46, 1), (-6, 58, 1)), Wood);
                brush.Line(Shape.Open((2, -36), (4, 36)), Gold, 5);
            }
    }

    void Drum()
    {
        brush.Fill(Shape.Closed((-72, 0, 1), (-62, 74), (0, 92), (62, 74), (72, 0, 1), (0, 18)), Hex("#B9C6C4")); // a soup pot
        brush.Line(Shape.Open((-66, 38), (0, 58), (66, 38)), Hex("#7D8F98"), 4, .6f);
        brush.Band(Shape.Open((-72, 14), (-96, 18), (-92, 40), (-68, 38)), Hex("#8A5238"), 8, .8f, .6f, SKStrokeCap.Round);
        brush.Band(Shape.Open((72, 14), (96, 18), (92, 40), (68, 38)), Hex("#8A5238"), 8, .8f, .6f, SKStrokeCap.Round);
        // The skin follows the pot because it has to cover the open rim: that dips to y = 18 and
        // the skin reaches 22, and its half-width of 76 overhangs the pot's 72.
        brush.Fill(Shape.Oval(0, 0, 76, 22), Cream, .8f);
        brush.Line(Shape.Oval(0, 2, 60, 14), look.Second, 4, .7f);
    }

    /// <summary>
    /// Works from back to front: spike and neck, body, bridge, strings. The body starts at y =
    /// -142, so it covers the lowest 22 units of the neck, and it leaves only the spike below y =
    /// 104 in view. varnish colours the body alone; the other parts have fixed colours.
    /// </summary>
    void Cello(SKColor varnish)
    {
        brush.Band(Shape.Open((0, 90), (0, 128)), Steel, 6);
        brush.Band(Shape.Open((0, -120), (2, -320)), Hex("#5E3328"), 17);
        brush.Fill(Shape.Closed((-10, -318), (12, -318), (20, -346), (4, -364), (-14, -350)), Hex("#8E4A2E"));
        brush.Line(Shape.Oval(3, -344, 7, 7), Hex("#5E3328"), 3.5f);
        foreach (int side in Sides)
            brush.Band(Shape.Open((side * 8, -300), (side * 24, -303)), Wood, 6, .6f);
        var outline = Shape.Mirrored((0, -142), (46, -132), (64, -92), (50, -52, 1), (42, -26), (54, 0, 1), (84, 40), (66, 92), (0, 104));
        brush.Fill(outline, varnish);
        // These points repeat the outline moved inwards, (64, -92) becoming (52, -90), so a change
        // to the body's shape must be made here too.
        brush.Line(
            Shape.Mirrored((0, -130), (38, -121), (52, -90), (38, -50), (32, -26), (42, 4), (70, 42), (54, 82), (0, 92)),
            Hex("#F0A860"), 3.5f, .8f);
        foreach (int side in Sides)
            brush.Line(
                Shape.Open((side * 26, -46), (side * 34, -38), (side * 24, -14), (side * 32, 8), (side * 24, 14)),
                Hex("#5E3328"), 5);
        brush.Fill(Shape.Closed((-9, 92, 1), (9, 92, 1), (14, 36, 1), (-14, 36, 1)), Hex("#5E3328"), .5f, .5f);
        brush.Fill(Shape.Box(-22, 8, 44, 8, 2), Cream, .5f, .6f);
        // The strings leave the tailpiece at x = -7, 0 and 7 and close in to -4, 0 and 4 at the
        // head.
        for (int i = -1; i <= 1; i++)
            brush.Line(Shape.Open((i * 7, 36), (i * 4, -318)), Cream, 1.8f, .9f);
    }

    void Bow()
    { // half cello bow, half sabre
        brush.Fill(Shape.Closed((-7, -20, 1), (-16, -130), (4, -236, 1), (10, -130), (7, -20, 1)), Steel);
        brush.Line(Shape.Open((0, -24), (-4, -130), (4, -220)), Hex("#FFFFFF"), 3, .8f);
        brush.Band(Shape.Open((-18, -18), (18, -18)), look.Trim, 8, .8f, .6f, SKStrokeCap.Round);
        brush.Band(Shape.Open((0, -14), (0, 34)), Hex("#5E3328"), 12, .8f, .6f, SKStrokeCap.Round);
    }

    void Swordfish()
    {
        var colour = Hex("#5C93B8");
        brush.Fill(Shape.Closed((-18, 96, 1), (-58, 146, 1), (-6, 130), (40, 150, 1), (22, 96, 1)), colour);
        brush.Fill(Shape.Closed((34, -60, 1), (92, -78, 1), (70, 0), (38, 30, 1)), Hex("#3E6F9B"));
        var outline = Shape.Closed(
            (0, 118), (-40, 40), (-46, -50), (-22, -118), (-5, -154, 1), (0, -330, 1), (8, -154, 1), (32, -112), (46, -40), (34, 50));
        brush.Fill(outline, colour);
        // The pale belly reaches x = -70, far past the body's -46, and relies on the clip to end
        // at the outline.
        using (brush.Within(outline))
        {
            brush.Fill(Shape.Closed((-60, -150), (-20, -110), (-16, 0), (-10, 130), (-70, 130)), Hex("#F3E9D6"), .7f, .5f);
        }
        // Stroked after the belly, which would otherwise cover the inner half of the contour.
        brush.Line(outline, Contour(colour), 5);
        brush.Line(Shape.Open((-34, -70), (-10, -60), (-8, -36)), Contour(colour), 4);
        brush.Fill(Shape.Oval(8, -104, 11, 11), Cream, .3f, .7f);
        brush.Fill(Shape.Oval(9, -102, 5, 5), Plum, 0, 0);
        brush.Line(Shape.Open((-4, -122), (10, -124), (22, -116)), Contour(colour), 4.5f);
    }

    void Umbrella()
    {
        brush.Band(Shape.Open((0, 130), (0, -250)), Wood, 9, 1, .7f, SKStrokeCap.Round);
        brush.Band(Shape.Open((0, 128), (4, 152), (24, 150), (26, 130)), Wood, 9, 1, .7f, SKStrokeCap.Round);
        brush.Fill(
            Shape.Closed(
                (0, -262), (-96, -222), (-140, -130, 1), (-96, -152), (-48, -132, 1), (0, -154), (48, -132, 1), (96, -152), (140, -130, 1),
                (96, -222)),
            look.Second);
        // The ribs end at (±48, -134), next to the canopy's edge points at (±48, -132); shift them
        // together.
        foreach (int side in Sides)
            brush.Line(Shape.Open((0, -260), (side * 36, -210), (side * 48, -134)), Contour(look.Second), 4, .7f);
        brush.Fill(Shape.Closed((-5, -258, 1), (0, -322, 1), (5, -258, 1)), Steel);
    }

    void BellHammer()
    {
        brush.Band(Shape.Open((0, 230), (0, -210)), Wood, 14, 1, .8f, SKStrokeCap.Round);
        // Points in this block are relative to y = -230: the bell's mouth at 62 is really at -168,
        // and the shaft's top at -210 ends inside the bell. The clapper goes first, so that only
        // its lower part shows under the rim.
        using (brush.At(0, -230))
        {
            brush.Fill(Shape.Oval(0, 62, 12, 14), Hex("#A8503A"));
            brush.Fill(Shape.Mirrored((0, -54), (30, -46), (44, 0), (66, 44, 1), (64, 58), (0, 62)), Gold);
            brush.Band(Shape.Open((-62, 44), (0, 50), (62, 44)), Hex("#D98C34"), 7, .5f);
            brush.Line(Shape.Open((-22, -26), (-30, 20)), Cream, 6, .8f);
        }
    }
}
