/*
 * Paints a night scene and a set of trees, three crowns at eight levels each. Tree hangs its lamps
 * on the first hooks of one fixed list, so a higher level keeps the lamps of the lower ones in
 * place, size and colour and adds three. Yard goes into a Place, through which Scene has it
 * painted.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The guild's yard, and its trees at every level.</summary>
static class GuildRecipes
{
    /// <summary>
    /// Eight levels of three lamps need 24 hooks, exactly as many as Hooks holds. Take stops
    /// silently at the end of the list, so further levels need further hooks to gain lamps.
    /// </summary>
    const int Levels = 8, LampsALevel = 3;
    const float TreeWidth = 560, TreeHeight = 580;

    static readonly string[] Crowns = ["#3C7468", "#3E6A8A", "#8A5A86"];
    static readonly string[] Lights = ["#FFC85C", "#FF9C5A", "#F8746A", "#FFE08A", "#8FD6C4"];

    /// <summary>In the order in which they are hung.</summary>
    static readonly (float X, float Y)[] Hooks =
    [
        (272, 200), (146, 266), (380, 214), (320, 272), (180, 166), (424, 268), (250, 104), (436, 150), (100, 200), (220, 252),
        (330, 140), (482, 208), (200, 336), (366, 338), (312, 66), (128, 134), (216, 60), (382, 96), (324, 204), (90, 268),
        (224, 150), (474, 276), (158, 212), (272, 300),
    ];

    /// <summary>
    /// The trees are numbered through: 1 to 8 for the first crown, 9 to 16 for the second, 17 to 24
    /// for the third.
    /// </summary>
    public static IEnumerable<Recipe> All() =>
    [
        Scene("Built-in/Places/guildYard", new(Yard, Air.Night, 29), []),
        ..
        from tree in Enumerable.Range(0, Crowns.Length)
        from level in Enumerable.Range(1, Levels)
        select Of($"Textures/FlowerStandThumbnail/{tree * Levels + level}", ["places"], (tree, level), () =>
            new(Sheet.Plain(TreeWidth, TreeHeight, Broad, brush => Tree(brush, Hex(Crowns[tree]), level * LampsALevel)), Broad)),
    ];

    static void Yard(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Places.Width, 400, 1080, 130, 42);
        scenery.Cloud(420, 120, 1.6f, .5f);
        scenery.Cloud(900, 170, 1.4f, .5f);
        brush.Glow(667, 330, 520, Hex("#FFB870"), .4f);
        scenery.Row(-10, Places.Width, 398, 56, 60, .72f);
        scenery.Water(0, Places.Width, 396, 190, 80, 330, 470, 560, 800, 900, 1060, 1290);
        scenery.Boat(190, 470, .9f, 0);
        scenery.Quay(0, Places.Width, 560, 200);
        scenery.LampPost(1270, 640, 1.15f);
        scenery.Motes(400, 940, 120, 600, 30);
    }

    static void Tree(Gouache brush, SKColor crown, int lamps)
    {
        var (wood, scenery) = (Hex("#7E5248"), new Scenery(brush, Air.Night, lamps));
        brush.Ground(284, 556, 190, 20, .6f);
        brush.Fill(
            Shape.Closed(
                (220, 560, 1), (256, 492), (248, 372), (180, 282), (208, 270), (266, 324), (272, 222), (300, 222), (308, 320), (366, 258),
                (394, 274), (324, 372), (312, 492), (350, 560, 1)),
            wood);
        foreach (float x in new[] { 264f, 286, 300 })
            brush.Line(Shape.Open((x - 6, 542), (x, 452), (x + 2, 352)), Contour(wood), 3, .6f);
        // Covers the tips of the branches, so it must follow the wood and come before the lamps.
        brush.Puffs(
            crown, (130, 252, 74), (430, 252, 74), (90, 184, 70), (470, 184, 72), (180, 142, 84), (380, 138, 86), (280, 102, 92),
            (220, 222, 78), (350, 220, 80), (280, 184, 80));
        // The remainders vary the lamps without dice: the first four get sizes .8, 1.01, .94 and
        // .87, and the colours come in the order 0, 3, 1, 4, 2.
        foreach (var (index, (x, y)) in Hooks.Take(lamps).Index())
            scenery.PaperLamp(x, y, .8f + index * 7 % 4 * .07f, Hex(Lights[index * 3 % Lights.Length]));
    }
}
