/*
 * Paints the pier scene, the big fish, its wake and five boxes, and sets the scene moving. All
 * lists the pictures; Movie takes the same Water place for its still, then for a given time lets
 * MovieRecipes.Breathe and Ripples paint over it. PierEnd paints the scene itself, and shares
 * WakeX and WakeY with Ripples so that the dark patch in the water and the rings have one centre.
 * BigOne draws the fish with Quilt and Face, which work in its coordinates.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The Big Catch: the water off the pier's end, what bites there, and the boxes that come up with the line.</summary>
static class CatchRecipes
{
    /// <summary>
    /// Worth 0 to 4 gives items 81 to 85, and those from worth 3, items 84 and 85, carry a star.
    /// Worth also indexes Boxes, so a box added there takes the next item number.
    /// </summary>
    const int FirstBox = 81, FirstWithAStar = 3;

    /// <summary>Where the catch breaks the surface.</summary>
    const float WakeX = 667, WakeY = 486;

    static readonly Place Water = new(PierEnd, Air.Sea, 67);
    static readonly SKColor Hide = Hex("#4A7FB0"), Belly = Hex("#E6EBD2"), Fin = Hex("#E0785E"), Foam = Hex("#DDF1E8");

    /// <summary>From paper to lantern, as the frames of things go.</summary>
    static readonly (string Body, string Lid, string Strap)[] Boxes =
    [
        ("#EBD9B4", "#FBEFD4", "#C8605A"), ("#A9683C", "#C07A48", "#6B4A5A"), ("#A9BCCB", "#D3E0E6", "#5E7FA6"),
        ("#E3A63A", "#F7D27C", "#B9502E"), ("#C9483F", "#F8746A", "#F2BC48"),
    ];

    public static IEnumerable<Recipe> All() =>
    [
        Scene("Built-in/Places/pierEnd", Water, []),
        Drawn("Built-in/Art/bigCatch", new(620, 440), ["places"], null, BigOne),
        Drawn("Built-in/Art/bigCatchWake", new(680, 150), [], null, Wake),
        .. Boxes.Select((_, worth) =>
            Drawn($"Textures/ItemThumbnail/{FirstBox + worth}", new(128, 128), [], worth, brush => Box(brush, worth))),
    ];

    public static Movie Movie()
    {
        var still = Of("Movies/BattleBg/2001_BattleBg.usm", ["places", "recipes/MovieRecipes.cs"], null, () =>
            new(Water.Paint(1, out var life), 1, life));
        return new(still, 3, (brush, life, time) =>
        {
            MovieRecipes.Breathe(brush, life, time);
            Ripples(brush, time);
        });
    }

    /// <summary>
    /// Paints from back to front, as later calls cover earlier ones: sky, shore, water, the dark
    /// patch under the wake, then the pier and what stands on it.
    /// </summary>
    static void PierEnd(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Places.Width, 350, 1010, 150, 50);
        scenery.Cloud(250, 130, 1.8f, .55f);
        scenery.Cloud(760, 96, 1.3f, .45f);
        scenery.Hill(352, -60, 480, 64, Hex("#4F7C8E"));
        scenery.Lighthouse(190, 330, 1, .4f);
        scenery.Row(1000, Places.Width + 20, 352, 46, 54, .66f);
        scenery.Water(0, Places.Width, 348, 330, 190, 330, 1010, 1120, 1250);
        scenery.Boat(340, 392, .55f, 1);
        scenery.Boat(1130, 440, .8f, 0);
        scenery.Gulls(470, 170, 130);
        brush.Dust(WakeX, WakeY + 16, 330, 56, Hex("#1F4A6B"), .7f);
        // Nine posts from 40 to 1296. They reach down to 680, and the floor, painted next from
        // 660, hides their feet.
        foreach (var x in Enumerable.Range(0, 9).Select(post => 40f + post * 157))
            brush.Band(Shape.Open((x, 628), (x, 680)), Hex("#6B4A5A"), 20);
        scenery.Floor("#A86E56", 660);
        // The line runs from the bollard to where the catch has its mouth.
        brush.Rod(Hex("#E9D3AE"), 6, (300, 664), (372, 540), (470, 418));
        scenery.Bollard(296, 706, 1.2f);
        scenery.Barrel(1090, 720, 1);
        scenery.LampPost(70, 716, 1.2f);
        scenery.LampPost(1264, 716, 1.2f);
        scenery.Lanterns(-20, 50, 667, 20, 56, 8, 1);
        scenery.Lanterns(667, 20, 1354, 50, 56, 8, 1);
    }

    static void Ripples(Gouache brush, float time)
    {
        const int Rings = 3;
        for (var ring = 0; ring < Rings; ring++)
        {
            // Each ring is a third of the way ahead of the one before. At time 1 a ring has the
            // size that the next one had at time 0, and the outermost has faded to nothing, as sin
            // π is 0, so the movie can repeat without a jump.
            var spread = (time + ring) / Rings;
            brush.Line(Shape.Oval(WakeX, WakeY + 16, 290 + spread * 210, 36 + spread * 62), Foam, 3, MathF.Sin(spread * MathF.PI) * .6f);
        }
    }

    /// <summary>Like every Stray it is made of what was lost: a quilt for scales, and somebody's lamp for a lure.</summary>
    static void BigOne(Gouache brush)
    {
        brush.LineWidth = 4.5f;
        brush.Fill(Shape.Closed((470, 250, 1), (500, 150), (560, 70, 1), (572, 150), (556, 200, 1), (606, 262, 1), (540, 290)), Fin);
        foreach (var tip in (Knot[])[(554, 104), (556, 160), (574, 254)])
            brush.Line(Shape.Open((500, 236), tip), Shade(Fin), 3, .8f);
        brush.Fill(Shape.Closed((380, 160, 1), (424, 112), (470, 106, 1), (458, 160), (466, 214, 1)), Fin);

        // The one outline serves as fill, clip and contour. Quilt and belly are kept inside it,
        // and since they cover the inner half of its edge, the contour is drawn again after them.
        var body = Shape.Closed(
            (34, 270), (74, 176), (190, 128), (330, 138), (440, 190), (520, 226, 1), (524, 272, 1), (440, 340), (300, 404), (150, 396),
            (62, 346));
        brush.Fill(body, Hide);
        using (brush.Within(body))
        {
            Quilt(brush);
            brush.Fill(Shape.Closed((10, 300, 1), (150, 322), (320, 330), (530, 270, 1), (480, 430, 1), (20, 430, 1)), Belly, .7f, .6f);
            for (var pleat = 0; pleat < 3; pleat++)
                brush.Line(Shape.Open((90, 342 + pleat * 16), (230, 352 + pleat * 17), (400, 328 + pleat * 16)), Shade(Belly), 3, .7f);
        }
        brush.Line(body, Contour(Hide), 4.5f);
        brush.Fill(Shape.Closed((256, 296, 1), (320, 290), (372, 336, 1), (318, 352), (274, 334)), Fin);
        brush.Line(Shape.Open((272, 304), (318, 318), (352, 334)), Shade(Fin), 3, .8f);
        Face(brush);

        brush.Rod(Shade(Hide), 6, (150, 140), (126, 66), (76, 40), (50, 70));
        new Scenery(brush, Air.Sea, 1).PaperLamp(50, 72, 1.05f, Lamplight);
    }

    static void Quilt(Gouache brush)
    {
        SKColor[] patches = [Hide, Lagoon, Hide, Hex("#6FA6C4"), Violet, Hide, Hex("#6FA6C4"), Gold, Hide, Lagoon, Rose];
        // Columns run from the tail towards the head, so each overlaps the one behind it. Circles
        // of radius 32 stand 40 apart, and odd columns drop by 22, half the row pitch of 44, which
        // staggers them like scales.
        for (var column = 6; column >= 0; column--)
        {
            for (var row = 0; row < 6; row++)
            {
                // Steps through the eleven colours: column 2, row 1 gives 11 % 11 = 0, the hide
                // itself. Mixing in the hide brings each patch closer to the body.
                var patch = Mix(patches[(column * 4 + row * 3) % patches.Length], Hide, .3f);
                brush.Fill(Shape.Circle(246 + column * 40, 120 + row * 44 + column % 2 * 22, 32), patch, .5f, .6f);
            }
        }
        // Covers the left edge of the quilt, which begins at 214, so that the head is plain for
        // Face to draw on.
        brush.Fill(Shape.Closed((0, 110, 1), (214, 110, 1), (250, 230), (222, 350, 1), (0, 350, 1)), Hide, .8f, .8f);
    }

    static void Face(Gouache brush)
    {
        brush.Dust(176, 282, 34, 20, Rose, .8f);
        brush.Fill(Shape.Oval(136, 226, 31, 34), Cream, .3f, .8f);
        brush.Dot(128, 231, 18, Plum);
        brush.Dot(121, 223, 6, Cream);
        brush.Ink(Contour(Hide), 6, (104, 184), (136, 174), (168, 186));
        brush.Fill(Shape.Closed((36, 286, 1), (92, 304), (150, 296, 1), (112, 332), (58, 326)), Hex("#7A2F4A"), .5f, .8f);
        foreach (var (x, y) in new[] { (58f, 295f), (88, 303), (118, 301) })
            brush.Fill(Shape.Polygon((x - 9, y - 1), (x + 9, y + 1), (x, y + 15)), Cream, .2f, .5f);
    }

    static void Wake(Gouache brush)
    {
        brush.LineWidth = 2.6f;
        // Crests run from x 66 to 614 and sink by 26 in the middle. The last term gives radii of
        // 27, 36, 33 and 30 in turn here, which keeps the row uneven. A count of 1 would divide
        // zero by zero.
        brush.Puffs(Hex("#5FA3A8"), [.. Crests(14, 74, 27)]);
        brush.Puffs(Foam, [.. Crests(17, 56, 17)]);
        foreach (var (x, y, radius) in new[] { (34f, 26f, 6f), (58, 12, 4), (628, 16, 5), (650, 32, 6) })
            brush.Fill(Shape.Drop(x, y, radius), Foam, .3f, .5f);

        // They lie along the near half of a ring.
        static IEnumerable<(float, float, float)> Crests(int count, float y, float radius) =>
            from crest in Enumerable.Range(0, count)
            let along = crest / (count - 1f)
            select (66 + along * 548, y + MathF.Sin(along * MathF.PI) * 26, radius + crest * 7 % 4 * 3);
    }

    static void Box(Gouache brush, int worth)
    {
        var (body, lid, strap) = (Hex(Boxes[worth].Body), Hex(Boxes[worth].Lid), Hex(Boxes[worth].Strap));
        using var centred = brush.At(64, 64, scale: 1.2f);
        brush.LineWidth = 3.8f;
        brush.Fill(Shape.Box(-40, -6, 80, 46, 5), body);
        // The paper box gets a flat lid and a bow, and returns before the shaped lid, the straps
        // and the clasp or star of the others.
        if (worth == 0)
        {
            brush.Fill(Shape.Box(-44, -24, 88, 20, 3), lid);
            brush.Line(Shape.Open((0, -24), (0, 40)), strap, 4);
            foreach (var side in (int[])[-1, 1])
                brush.Ink(strap, 4, (0, -25), (side * 14, -42), (side * 22, -32), (0, -25));
            return;
        }
        brush.Fill(Shape.Closed((-43, -4, 1), (-41, -25), (-25, -36), (25, -36), (41, -25), (43, -4, 1)), lid);
        foreach (var x in (int[])[-25, 25])
            brush.Band(Shape.Open((x, -35), (x, 39)), strap, 8, .7f);
        if (worth < FirstWithAStar)
            brush.Fill(Shape.Box(-9, -11, 18, 21, 4), Gold, .5f, .8f);
        else
            brush.Fill(Shape.Star(18), Cream, .5f, .8f);
    }
}
