/*
 * Paints a doorway in layers that share one set of measures, and the light that falls from it. All
 * hands each layer to Drawn as a recipe of its own, whereas ShutDoor paints both leaves and the
 * frame on one brush to give the closed door. The right leaf is the left one mirrored, so the two
 * change together. Jamb and Lintel say where the opening begins inside the frame's picture, and
 * the layers fit only while they keep to these four constants.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The stage door in three pieces, so that it can open: what lies outside, a leaf, and the frame in front of both.</summary>
static class EntranceRecipes
{
    const float Width = 320,
        Height = 372,
        Jamb = 50,
        Lintel = 108;

    static readonly SKColor Wood = Hex("#9A5A44"),
        Brass = Hex("#F2BC48");

    /// <summary>
    /// Drawn adds this file and Easel.cs to the empty source lists. The frame's picture measures
    /// 320 + 2 * 50 = 420 by 372 + 108 + 14 = 494. Only the light is wider than 600 and so gets the
    /// Broad density.
    /// </summary>
    public static IEnumerable<Recipe> All() =>
    [
        Drawn("Built-in/Art/doorway", new(Width, Height), [], null, Doorway),
        Drawn("Built-in/Art/doorLeft", new(Width / 2, Height), [], null, Leaf),
        Drawn("Built-in/Art/doorRight", new(Width / 2, Height), [], null, RightLeaf),
        Drawn("Built-in/Art/doorFrame", new(Width + 2 * Jamb, Height + Lintel + 14), [], null, Frame),
        Drawn("Built-in/Art/doorLight", new(900, 230), [], null, LightOnTheFloor),
    ];

    public static void ShutDoor(Gouache brush)
    {
        using (brush.At(Jamb, Lintel))
            Leaf(brush);
        using (brush.At(Jamb + Width / 2, Lintel))
            RightLeaf(brush);
        // Goes last because it overlaps the opening: the posts by 2 units at each side, the beam,
        // from 82 to 112, by 4 at the top.
        Frame(brush);
    }

    static void Doorway(Gouache brush)
    {
        brush.Fill(Shape.Box(-10, -10, Width + 20, Height + 20), Hex("#FFD98E"), .3f, 0);
        foreach (var (x, top) in new[] { (-14f, 196f), (44, 168), (104, 214), (170, 222), (222, 160), (276, 190) })
        {
            var house = Shape.Polygon((x, 320), (x, top), (x + 30, top - 30), (x + 60, top), (x + 60, 320));
            brush.Fill(house, Hex("#F6B884"), .3f, .3f);
            brush.Flat(Shape.Box(x + 22, top + 14, 15, 20, 3), Hex("#FFF0C0"));
        }
        // Starts at 306, above the houses' feet at 320, and so covers their lower outlines.
        brush.Fill(Shape.Box(-10, 306, Width + 20, 80), Hex("#F8C98E"), .3f, .3f);
        brush.Glow(Width / 2, 170, 230, Hex("#FFFBE8"), .95f);
    }

    static void RightLeaf(Gouache brush)
    {
        // A point x of the leaf lands at 160 - x, so the handle at 136 to 147 comes to 13 to 24,
        // near the edge where the leaves meet.
        using var mirrored = brush.At(Width / 2, 0, mirror: true);
        Leaf(brush);
    }

    static void Leaf(Gouache brush)
    {
        const float Middle = Width / 4;
        brush.LineWidth = 3;
        brush.Fill(Shape.Box(1, -6, Width / 2 - 3, Height + 4, 3), Hex("#2F7580"));
        brush.Fill(Shape.Box(24, 196, 112, 112, 8), Hex("#28636F"), .7f, .8f, -.55f, -.85f);
        brush.Fill(Shape.Circle(Middle, 92, 47), Brass);
        brush.Fill(Shape.Circle(Middle, 92, 36), Hex("#FFE9B0"), .4f);
        brush.Glow(Middle, 92, 40, SKColors.White, .6f);
        using (brush.At(Middle, 252))
            brush.Fill(Shape.Star(34), Brass);
        brush.Fill(Shape.Box(6, 330, 148, 32, 4), Hex("#C9973E"), .8f, .8f);
        brush.Fill(Shape.Box(136, 140, 11, 56, 5), Brass);
        foreach (var y in new[] { 30f, 170 })
            brush.Fill(Shape.Polygon((0, y - 7), (24, y - 7), (34, y), (24, y + 7), (0, y + 7)), Hex("#4A3A5E"), .6f, .6f);
    }

    static void Frame(Gouache brush)
    {
        const float Middle = Jamb + Width / 2, Foot = Lintel + Height;
        brush.LineWidth = 3;
        brush.Fill(
            Shape.Closed((26, Lintel - 20, 1), (90, 40), (Middle, 12), (2 * Middle - 90, 40), (2 * Middle - 26, Lintel - 20, 1)),
            Hex("#A83A48"));
        foreach (var (x, y) in new[] { (74f, 68f), (116, 47), (162, 34), (258, 34), (304, 47), (346, 68) })
        {
            brush.Fill(Shape.Circle(x, y, 7), Hex("#FFE9B0"), .3f, .6f);
            brush.Glow(x, y, 18, Hex("#FFC85C"), .6f);
        }
        using (brush.At(Middle, 52))
            brush.Fill(Shape.Star(30), Brass);
        foreach (var x in new[] { Jamb - 30, Jamb + Width - 2 })
        {
            brush.Fill(Shape.Box(x, Lintel - 10, 32, Height + 12, 3), Wood);
            brush.Fill(Shape.Box(x - 6, Foot - 36, 44, 42, 4), Hex("#834A3E"));
        }
        brush.Fill(Shape.Box(6, Lintel - 26, 2 * Middle - 12, 30, 6), Wood);
        brush.Line(Shape.Open((22, Lintel - 11), (2 * Middle - 22, Lintel - 11)), Brass, 3, .9f);
    }

    static void LightOnTheFloor(Gouache brush)
    {
        using var light = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        light.Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(0, 230), [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        // As wide as the door at the top, 290 to 610, and 10 to 890 at the bottom. It starts 10
        // above the picture so that the blur does not soften the upper edge in view.
        brush.Canvas.DrawPath(Shape.Polygon((450 - Width / 2, -10), (450 + Width / 2, -10), (890, 230), (10, 230)), light);
    }
}
