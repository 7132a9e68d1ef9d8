/*
 * Paints one map by day and by night, and a small picture for each site on it. At turns a site's
 * number into a point, Ground lays squares and streets there, and Houses builds on what IsFree
 * leaves over, then hands its spots to Nightfall for the lit windows. Site numbers count from 1 in
 * Streets, At and the picture paths, but Landmark takes an index from 0. Both maps use the same
 * fixed seeds, so their houses stand in the same places.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The town from above as the Square Festival sees it, and its landmarks.</summary>
static class FestivalRecipes
{
    const float Width = 1300, Height = 900, Density = 1.7f;

    /// <summary>In the order of the table of sites, and where it puts them.</summary>
    static readonly (string Size, float X, float Y, string Sign)[] Sites =
    [
        ("Large", 0, 0, "oil"), ("Medium", -420, -120, "fish"), ("Medium", 420, -120, "anchorline"), ("Medium", 0, 330, "greatBell"),
        ("Small", -760, 120, "soup"), ("Small", -620, -420, "paint"), ("Small", 0, -420, "shell"), ("Small", 620, -420, "reel"),
        ("Small", 760, 120, "gem"), ("Small", 380, 520, "bun"), ("Small", -380, 520, "clock"),
    ];

    static readonly (int From, int To)[] Streets =
        [(1, 2), (1, 3), (1, 4), (2, 5), (2, 6), (2, 7), (3, 7), (3, 8), (3, 9), (4, 10), (4, 11), (5, 11), (9, 10), (6, 7), (7, 8)];

    public static IEnumerable<Recipe> All() =>
    [
        Of("Textures/FestivalMap/1", ["places"], null, () => Map(Air.Day)),
        Of("Textures/FestivalMap/1_night", ["places"], null, () => Map(Air.Night)),
        .. Sites.Select((site, index) => Drawn(
            $"Textures/GvgLandmark{site.Size}/1_{index + 1}", new(170, 170), ["places", "icons"], index, brush => Landmark(brush, index))),
    ];

    /// <summary>
    /// Halves the table's distances and turns Y over, since it grows upwards there and downwards in
    /// the picture. Site 2 at (-420, -120) lands at (650 - 210, 450 + 60) = (440, 510).
    /// </summary>
    static SKPoint At(int siteId) => new(Width / 2 + Sites[siteId - 1].X / 2, Height / 2 - Sites[siteId - 1].Y / 2);

    static Painting Map(Air air) => new(Sheet.ByHand(Width, Height, Density, Hand.Place, brush =>
    {
        brush.LineWidth = 1.6f;
        var scenery = new Scenery(brush, air, seed: 27);
        Ground(brush, scenery);
        var windows = Houses(scenery);
        scenery.Lighthouse(1210, 800, .4f, .1f);
        scenery.Boat(420, 850, .4f, 0);
        scenery.Boat(800, 866, .36f, 1);
        scenery.Boat(110, 820, .3f, 2);
        if (!air.IsDay)
            Nightfall(brush, windows);
    }), Density);

    static void Ground(Gouache brush, Scenery scenery)
    {
        scenery.Wall("#4A88A8", 0, 0, Width, Height);
        scenery.ChartLand(
            (-60, -60, 1), (1360, -60, 1), (1360, 800, 1), (1200, 830), (1080, 770), (900, 790), (760, 760), (650, 745), (520, 775),
            (330, 780), (200, 730), (60, 700), (-60, 720, 1));
        foreach (var (x, y) in new[] { (130f, 130f), (1170, 150), (650, 70), (470, 340), (840, 340), (90, 560), (1200, 600) })
            brush.Dust(x, y, 170, 100, Hex("#9DB884"), .8f);
        // All streets go down in the wide dark colour before the narrower light one follows. That
        // leaves a rim of 2 units at each side and lets crossings run together with no dark line
        // through them.
        foreach (var (colour, width) in new[] { ("#C4A37E", 21f), ("#F3E3C0", 17) })
        {
            foreach (var (from, to) in Streets)
                brush.Line(Shape.Open((At(from).X, At(from).Y), (At(to).X, At(to).Y)), Hex(colour), width, .95f, Gouache.Unbroken);
        }
        foreach (var (index, site) in Sites.Index())
        {
            var (middle, reach) = (At(index + 1), site.Size switch { "Large" => 74, "Medium" => 56, _ => 44 });
            brush.Fill(Shape.Oval(middle.X, middle.Y + 12, reach, reach * .68f), Hex("#EFD9B4"), .4f, .6f);
            brush.Line(Shape.Oval(middle.X, middle.Y + 12, reach - 9, reach * .68f - 7), Hex("#C9A27A"), 2, .7f);
        }
    }

    /// <summary>Fills what streets and squares leave free, and answers where the houses stand.</summary>
    static List<SKPoint> Houses(Scenery scenery)
    {
        // Each call to Next moves the seeded sequence on, so one more or one fewer shifts the
        // houses that come after it.
        var (dice, built) = (new Random(9), new List<SKPoint>());
        for (float y = 46; y < 720; y += 47)
        {
            for (float x = dice.Next(20); x < Width; x += 25)
            {
                var spot = new SKPoint(x + 11, y - 14);
                // A smooth wave between -2 and 2 that groups the town: houses above .05, below
                // -1.1 trees at about one free spot in three, and bare ground between.
                var quarter = MathF.Sin(x / 83 + y / 61) + MathF.Cos(x / 47 - y / 39);
                // The rows stand at 46, 93 and so on to 704, so y > 660 means only the last. At
                // the lower left the shore rises to about 700, and houses there would stand in the
                // water.
                if (!IsFree(spot) || (y > 660 && x < 220))
                    continue;
                if (quarter > .05f)
                {
                    scenery.House(x, y + dice.Next(5), 23, 17 + dice.Next(9), .3f);
                    built.Add(spot);
                }
                else if (quarter < -1.1f && dice.Next(3) == 0)
                    scenery.ChartTrees((x + 10, y + dice.Next(10)));
            }
        }
        return built;
    }

    /// <summary>
    /// Each street is tested at 21 points. On the longest, such as 6 to 7 with 310 units, they lie
    /// 15.5 apart, so circles of 30 overlap and leave no gap. The 82 around a site exceeds the
    /// largest square's reach of 74.
    /// </summary>
    static bool IsFree(SKPoint spot) =>
        Enumerable.Range(1, Sites.Length).All(id => SKPoint.Distance(spot, At(id) + new SKPoint(0, 14)) > 82)
        && Streets.All(street => Enumerable.Range(0, 21).All(step => SKPoint.Distance(spot, Along(street, step / 20f)) > 30));

    static SKPoint Along((int From, int To) street, float share) =>
        new(float.Lerp(At(street.From).X, At(street.To).X, share), float.Lerp(At(street.From).Y, At(street.To).Y, share));

    static void Nightfall(Gouache brush, List<SKPoint> windows)
    {
        // Darkens whatever is already painted, so the map must be complete by now, and the lights
        // must follow to keep their colour.
        brush.Canvas.DrawColor(Hex("#7776BE"), SKBlendMode.Multiply);
        foreach (var window in windows.Where((_, index) => index % 2 == 0))
        {
            brush.Glow(window.X, window.Y + 5, 17, Lamplight, .55f);
            brush.Dot(window.X, window.Y + 5, 1.8f, Lamplight);
        }
        for (int id = 1; id <= Sites.Length; id++)
            brush.Glow(At(id).X, At(id).Y + 10, 100, Amber, .6f);
    }

    static void Landmark(Gouache brush, int index)
    {
        var scenery = new Scenery(brush, Air.Gold, seed: 40 + index);
        brush.LineWidth = 2.2f;
        brush.Ground(85, 146, 80, 18);
        if (Sites[index].Size == "Large")
            scenery.House(64, 122, 42, 74, 0);
        if (Sites[index].Size == "Medium")
            scenery.House(60, 126, 50, 58, 0);
        // Larger sites have a house behind, so the front pair moves apart and leaves 62 to 108
        // open for it. Either pair is centred near 85, the middle of the picture.
        var (left, right) = Sites[index].Size == "Small" ? (30f, 86f) : (10f, 108f);
        scenery.House(left, 142, 52, 56, 0, door: true);
        scenery.House(right, 142, 52, 50, 0, door: true);
        Icons.Draw(brush, Sites[index].Sign, 85, 122, 58);
    }
}
