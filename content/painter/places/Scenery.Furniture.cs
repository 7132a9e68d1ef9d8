/*
 * Draws things that stand in or above a room, from rows of spectators to a hearth, a table, a
 * chair and a bell tower. Apart from Audience, which spans the canvas, each method moves the brush
 * to (x, y) as the foot of the object and draws upwards in negative y until that scope ends. Parts
 * are laid from back to front, so the order inside a method decides what hides what.
 */
namespace Korvane.Painter;

sealed partial class Scenery
{
    /// <summary>A tier of seats that curves up by <paramref name="rise"/> towards both edges, with everybody who sits on it.</summary>
    public void Audience(float y, float rise, float scale, float far)
    {
        // A parabola: no lift in the middle and .7 of rise at both edges. With rise 40 the ends
        // sit 28 higher than the centre.
        float Tier(float x) => y - rise * MathF.Pow((x - Width / 2f) / (Width / 2f), 2) * .7f;
        string[] skins = ["#F3C9A0", "#D99B6C", "#B97A50", "#8A5238", "#F7D9C4"];
        for (float x = Between(0, 20); x < Width; x += Between(34, 48) * scale)
        {
            using var seated = brush.At(x, Tier(x) + Between(-2, 4), Between(-7, 7), scale);
            var hat = Far(Hex(Roofs[random.Next(Roofs.Length)]), far);
            brush.Fill(Shape.Oval(0, 0, 19, 20), Far(Hex(Walls[random.Next(Walls.Length)]), far), .6f, .5f);
            brush.Fill(Shape.Circle(0, -28, 14), Far(Hex(skins[random.Next(skins.Length)]), far), .4f, .5f);
            brush.Fill(Shape.Mirrored((0, Between(-54, -44)), (11, -42), (Between(15, 21), -30, 1), (0, -34)), hat, .6f, .5f);
            foreach (int side in Sides)
                brush.Dot(side * 5, -26, 1.6f, Far(Plum, far));
        }
        // The front of the tier is painted after the people and hides their lower halves. Its end
        // knots are replaced by ones 9 outside the canvas, and edge[0].Y serves for both because
        // the curve is symmetrical. The front reaches down to y 600, so the tier must lie above
        // that.
        Knot[] edge = [.. Enumerable.Range(0, 9).Select(i => new Knot(i * Width / 8f, Tier(i * Width / 8f)))];
        brush.Fill(
            Shape.Closed([(-9, edge[0].Y, 1), .. edge[1..^1], (Width + 9, edge[0].Y, 1), (Width + 9, 600, 1), (-9, 600, 1)]),
            Far(Hex("#7A3450"), far), .5f, 0);
        brush.Band(Shape.Open(edge), Far(Gold, far + .15f), 4 * scale, .5f);
    }

    /// <summary>A fireplace with the stew pot on, standing on (x, y).</summary>
    public void Hearth(float x, float y)
    {
        using var there = brush.At(x, y);
        var stone = Hex("#9A86A0");
        brush.Ground(0, 0, 170, 20);
        brush.Fill(Shape.Box(-124, -250, 248, 250, 6), stone);
        // Four stones to a course and six courses, with every second course moved 18 to the right
        // so the joints do not line up. Stone 5 is column 1 of course 1: x = 55 - 118 + 18 = -45,
        // y = -202.
        for (int i = 0; i < 24; i++)
            brush.Fill(
                Shape.Box(i % 4 * 55 - 118 + i / 4 % 2 * 18, i / 4 * 40 - 242, 52, 34, 9), Shift(stone, 0, 0, Between(-6, 6)), .5f, .5f);
        brush.Fill(Shape.Mirrored((0, -186), (66, -160), (86, -90), (86, 0, 1), (0, 0)), Hex("#4A2A45"));
        brush.Glow(0, -30, 190, Hex("#FF9C4A"), .8f);
        // Outer flames come first and the middle one last, in front. The remainder is 0 for -44,
        // 44 and 0, which become Amber; -20 and 22 become Lamplight.
        foreach (int flame in new[] { -44, 44, -20, 22, 0 })
            brush.Fill(Shape.Drop(flame, -20, 19), flame % 44 == 0 ? Amber : Lamplight, .5f, .4f);
        Icons.Draw(brush, "potForForty", 0, -94, 122);
        brush.Fill(Shape.Box(-140, -266, 280, 20, 4), Wood);
        Enliven(LifeKind.Lamp, 0, -24, 70, Amber);
        Enliven(LifeKind.Smoke, 0, -140, 14, Cream);
    }

    public void Table(float x, float y, string[] dishes)
    {
        using var there = brush.At(x, y);
        brush.Ground(0, 0, 210, 22);
        foreach (int side in Sides)
            brush.Rod(Hex("#7A4A3A"), 15, (side * 120, -90), (side * 138, -6));
        brush.Fill(Shape.Polygon((-150, -128), (150, -128), (178, -92), (-178, -92)), Light(Wood));
        brush.Fill(Shape.Box(-178, -94, 356, 18, 3), Wood);
        // Dishes are placed at -112, -38, 36 and 110, every second one 6 higher. A fifth would
        // land at 184, beyond the table's half width of 178. An empty array leaves the table bare.
        foreach (var (index, dish) in dishes.Index())
            Icons.Draw(brush, dish, index * 74 - 112, -130 - index % 2 * 6, 62);
    }

    public void Chair(float x, float y, bool facesLeft)
    {
        // Drawn with its back on the left, so it faces right unless mirrored.
        using var there = brush.At(x, y, mirror: facesLeft);
        brush.Ground(0, 0, 46, 8);
        brush.Rod(Wood, 7, (-22, 0), (-22, -46), (-30, -100));
        brush.Rod(Wood, 7, (22, 0), (20, -44));
        brush.Rod(Red, 11, (-22, -46), (22, -46));
    }

    /// <summary>The tower of Bell Hill. Its clock shows two minutes to twelve.</summary>
    public void BellTower(float x, float y, float scale, float far)
    {
        using var there = brush.At(x, y, 1.5f, scale);
        brush.Fill(Shape.Polygon((-54, 0), (-44, -300), (44, -300), (54, 0)), Far(Hex("#E9D3AE"), far));
        brush.Fill(Shape.Mirrored((0, -420, 1), (24, -344), (66, -294, 1), (0, -298)), Far(Hex("#3F6A86"), far));
        brush.Fill(Shape.Mirrored((0, -286), (26, -270), (28, -220, 1), (0, -220)), Hex("#4A3560"));
        brush.Fill(Shape.Mirrored((0, -270), (11, -262), (20, -232, 1), (0, -230)), Gold);
        brush.Glow(0, -166, 90, Lamplight, .6f);
        brush.Disc(0, -166, 34, Hex("#FFE9A8"));
        // One stroke runs from the tip of the minute hand through the centre to the hour hand. The
        // tip is 6 left and 27 up, about 12.5 degrees before twelve, where two minutes make 12.
        brush.Ink(Plum, 3.4f, (-6, -193, 1), (0, -166, 1), (0, -184, 1));
        Enliven(LifeKind.Lamp, 0, -166, 50, Lamplight);
    }
}
